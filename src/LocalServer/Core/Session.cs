using System.Net.Sockets;

namespace Veltrane.LocalServer;

/// <summary>A client's connection. Until it joins with an access token it has no player.</summary>
public sealed class Session : FramedSocket
{
    static readonly TimeSpan TimeForLastWords = TimeSpan.FromSeconds(1);

    readonly GameServer server;

    public Session(Socket socket, GameServer server)
        : base(socket, "game server")
    {
        this.server = server;
        BeginReceive();
    }

    public Player? Player { get; set; }

    public override void Enqueue(ISerializable message, ushort packetId) => server.Loop.Post(() => server.Receive(this, message));

    /// <summary>Closes when what was sent has had time to arrive: a socket closed at once may take it along.</summary>
    public void CloseSoon() => _ = Task.Delay(TimeForLastWords).ContinueWith(_ => CloseConnection(), TaskScheduler.Default);

    protected override void OnClosed() => server.Loop.Post(() => server.Forget(this));
}
