/*
 * Listens on the loopback address and wraps each accepted socket in a Peer, which decodes frames
 * through FramedSocket. Each message is noted in Received and then passed to the answer given by
 * the test, which may reply or close. Accepting and receiving go on in the background, so the
 * shared collections are concurrent queues and tests wait on them.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Veltrane.Client.Tests;

/// <summary>A server on this machine that answers as a test tells it to.</summary>
sealed class LoopbackServer : IDisposable
{
    readonly TcpListener listener;

    /// <param name="port">0: any free one.</param>
    public LoopbackServer(Action<Peer, ISerializable>? answer = null, int port = 0)
    {
        listener = new(IPAddress.Loopback, port);
        // Done before the listener starts, so that no peer can receive a message earlier.
        PacketController.Instance.Initialize();
        listener.Start();
        _ = Accept(answer ?? ((_, _) => { }));
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    public ConcurrentQueue<Peer> Peers { get; } = new();

    public void Dispose()
    {
        // Stopping the listener makes the pending accept throw, and Accept takes that exception as
        // its normal end.
        listener.Dispose();
        foreach (var peer in Peers)
        {
            peer.Dispose();
        }
    }

    async Task Accept(Action<Peer, ISerializable> answer)
    {
        try
        {
            while (true)
            {
                Peers.Enqueue(new Peer(await listener.AcceptSocketAsync(), answer));
            }
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException) { }
    }

    public sealed class Peer : FramedSocket
    {
        readonly Action<Peer, ISerializable> answer;

        public Peer(Socket socket, Action<Peer, ISerializable> answer)
            : base(socket, "test server")
        {
            // Must be set before receiving begins, since Enqueue calls it for the first message,
            // which may arrive at once.
            this.answer = answer;
            BeginReceive();
        }

        public ConcurrentQueue<ISerializable> Received { get; } = new();

        public bool IsClosed { get; private set; }

        public void SendRaw(ReadOnlySpan<byte> bytes) => Socket.Send(bytes);

        public override void Enqueue(ISerializable message, ushort packetId)
        {
            Received.Enqueue(message);
            answer(this, message);
        }

        protected override void OnClosed() => IsClosed = true;
    }
}
