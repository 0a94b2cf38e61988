using System.Collections.Concurrent;
using System.Net.Sockets;

namespace Veltrane.LocalServer;

/// <summary>A client's connection. Until it joins with an access token it has no player, and may cost the server very little.</summary>
public sealed class Session(Socket socket, GameServer server) : FramedSocket(socket, "game server")
{
    static readonly TimeSpan TimeForLastWords = TimeSpan.FromSeconds(1);

    readonly ConcurrentQueue<ISerializable> requests = new();
    int awaitsTurn;

    public Player? Player { get; set; }

    public override int MaxMessageLength => Player is null ? 16 << 10 : 256 << 10;

    /// <summary>A request is being answered; the next ones wait.</summary>
    internal bool IsBusy { get; set; }

    /// <summary>Requests not yet answered and messages not yet read, together.</summary>
    int MostPending => Player is null ? 64 : 2048;

    public override void Enqueue(ISerializable message, ushort packetId)
    {
        if (KeepsUp())
        {
            requests.Enqueue(message);
            AwaitTurn();
        }
    }

    /// <summary>Within a change the message leaves when that is saved, as it is now.</summary>
    public void Tell(ISerializable message)
    {
        var packet = Pack(message);
        if (server.Changes.IsOpen)
        {
            server.Changes.WhenSaved(() => SendPacked(packet));
        }
        else
        {
            SendPacked(packet);
        }
    }

    /// <summary>Closes when what was sent has had time to arrive: a socket closed at once may take it along.</summary>
    public void CloseSoon() => _ = Task.Delay(TimeForLastWords).ContinueWith(_ => CloseConnection(), TaskScheduler.Default);

    /// <summary>From any thread. A session stands in the loop's queue once, however much it has sent.</summary>
    internal void AwaitTurn()
    {
        if (!requests.IsEmpty && Interlocked.Exchange(ref awaitsTurn, 1) == 0)
        {
            server.Loop.Post(() =>
            {
                // A full fence: a request that comes now either finds the turn given back or is in the queue that is looked into next.
                Interlocked.Exchange(ref awaitsTurn, 0);
                server.Requests.ServeNext(this);
            });
        }
    }

    internal static Packet? Pack(ISerializable? message) => message is null ? null : Packet.Pack(message, sequence: 0);

    internal void Begin() => BeginReceive();

    internal ISerializable? TakeRequest() => !IsBusy && IsConnected && requests.TryDequeue(out var request) ? request : null;

    internal void SendPacked(Packet? packet)
    {
        if (packet is not null && server.Requests.TryLose(packet.Value))
        {
            CloseConnection();
        }
        else if (packet is not null && KeepsUp())
        {
            Send(packet.Value);
        }
    }

    protected override void OnClosed() => server.Loop.Post(() => server.Forget(this));

    bool KeepsUp()
    {
        if (IsConnected && requests.Count + MessageCount >= MostPending)
        {
            Log.Warn("a client that sends without reading is cut off");
            CloseConnection();
        }

        return IsConnected;
    }
}
