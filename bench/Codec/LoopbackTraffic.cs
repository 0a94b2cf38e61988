using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Veltrane.Bench;

/// <summary>One connection over the loopback: how many small messages pass from one end to the handlers' queue of the other.</summary>
static class LoopbackTraffic
{
    const int WarmUp = 50_000;
    const int Messages = 500_000;

    // A sender that is far ahead would measure the memory, not the connection.
    const int MostWaiting = 2_000;

    public static double FramesPerSecond()
    {
        // Every message has its line in the log; here nobody reads them.
        ModelCallbacks.Log = (_, _, _) => { };
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        using var sender = new Peer(Connect(((IPEndPoint)listener.LocalEndpoint).Port));
        using var receiver = new Peer(listener.AcceptSocket());
        Pass(sender, receiver, WarmUp);
        var watch = Stopwatch.StartNew();
        Pass(sender, receiver, Messages);
        return Messages / watch.Elapsed.TotalSeconds;
    }

    static Socket Connect(int port)
    {
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp);
        socket.Connect(IPAddress.Loopback, port);
        return socket;
    }

    static void Pass(Peer sender, Peer receiver, int count)
    {
        var awaited = receiver.Received + count;
        var message = new ZVMPacket_SERVER_TIME_ACK { utcServerTimeTicks = DateTime.UtcNow.Ticks };
        for (var i = 0; i < count; i++)
        {
            if (sender.MessageCount > MostWaiting)
            {
                SpinWait.SpinUntil(() => sender.MessageCount < MostWaiting / 2);
            }

            sender.Send(message);
        }

        SpinWait.SpinUntil(() => receiver.Received == awaited);
    }

    sealed class Peer : FramedSocket
    {
        long received;

        public Peer(Socket socket)
            : base(socket, "bench") => BeginReceive();

        public long Received => Volatile.Read(ref received);

        public override void Enqueue(ISerializable message, ushort packetId)
        {
            ZVCPacketObjectPool.CloseObject(message);
            Volatile.Write(ref received, received + 1);
        }

        protected override void OnClosed() { }
    }
}
