using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Veltrane.Bench;

/// <summary>Asks the local server, and passes over what it has not asked for.</summary>
sealed class BenchClient : FramedSocket
{
    public const int Protocol = 819;

    readonly BlockingCollection<ISerializable> received = [];

    public BenchClient(int port)
        : base(new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true }, "bench client")
    {
        Socket.Connect(IPAddress.Loopback, port);
        BeginReceive();
    }

    public override void Enqueue(ISerializable message, ushort packetId) => received.Add(message);

    public T Ask<T>(ISerializable request)
    {
        Send(request);
        return Hear<T>();
    }

    /// <summary>The reply that belongs to the request by its name, whether granted or refused.</summary>
    public ISerializable Answer(ISerializable request)
    {
        Send(request);
        var reply = request.GetType().Name.Replace("_REQ", "_ACK");
        return received.GetConsumingEnumerable().First(message => message is ZVMPacket_COMMON_FAIL_ACK || message.GetType().Name == reply);
    }

    /// <summary>Passes over whatever comes before it.</summary>
    public T Hear<T>() => received.GetConsumingEnumerable().OfType<T>().First();

    public bool TryTake<T>() => received.TryTake(out var message) && message is T;

    public ZVMUserData Join(string accountId)
    {
        var login = Ask<ZVMPacket_LOGIN_ACK>(new ZVMPacket_LOGIN_REQ { protocolVersion = Protocol, accountID = accountId });
        var join = new ZVMPacket_JOIN_LOBBY_REQ { protocolVersion = Protocol, accessToken = login.accessToken };
        return Ask<ZVMPacket_JOIN_LOBBY_ACK>(join).userData!;
    }

    protected override void OnClosed() { }
}
