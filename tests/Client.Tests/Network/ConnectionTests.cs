/*
 * Exercises Connection against a LoopbackServer on this machine: framing, order of messages,
 * faulty input, loss and failed attempts. Connect opens a connection, registers Handlers and hands
 * back the server's end as a peer, through which a test sends whole messages or raw bytes.
 * Received messages reach the handlers only when ProcessResponses runs, which Drain repeats until
 * enough are handled. The handlers write to a static list that the constructor empties for each
 * test.
 */
using System.Net;
using System.Net.Sockets;

namespace Veltrane.Client.Tests;

public sealed class ConnectionTests : IDisposable
{
    static readonly TimeSpan patience = TimeSpan.FromMinutes(2);
    static readonly List<long> handled = [];

    readonly LoopbackServer server = new();
    int losses;

    public ConnectionTests() => handled.Clear();

    public void Dispose() => server.Dispose();

    [Fact]
    public void Messages_travel_both_ways_in_order_and_faulty_or_unknown_ones_hold_up_none()
    {
        using var connection = Connect(out var peer);
        Assert.False(connection.Send(null));
        Assert.False(connection.Send(new ZVMCommonProfile()));
        foreach (var length in new[] { 3, 30_000, 5 })
        {
            Assert.True(connection.Send(new ZVMPacket_UPDATE_RECONNECT_KEY_NOT { reconnectKey = new string('x', length) }));
        }

        // Three messages went out and the number stands at 4, so the two refused sends above used
        // up none.
        Assert.Equal(4, connection.SendSequence);
        Spin.Until(() => peer.Received.Count == 3, "three messages at the server");
        var received = peer.Received.Cast<ZVMPacket_UPDATE_RECONNECT_KEY_NOT>();
        Assert.Equal([3, 30_000, 5], received.Select(message => message.reconnectKey!.Length));

        peer.Send(Heartbeat(1));
        // Its only handler returns a value and is therefore not registered, and the heartbeat of
        // -1 makes its handler throw. Neither may keep the heartbeat of 2 from being handled.
        peer.Send(new ZVMPacket_SERVER_TIME_ACK());
        peer.Send(Heartbeat(-1));
        peer.Send(Heartbeat(2));
        Drain(connection, 2);
        Assert.Equal([1, 2], handled);
    }

    [Fact]
    public void A_peer_may_send_byte_by_byte_and_close_in_the_middle_of_a_frame()
    {
        using var connection = Connect(out var peer);
        var frame = Frame(Heartbeat(7));
        foreach (var value in frame)
        {
            peer.SendRaw([value]);
        }

        Drain(connection, 1);
        // Nine bytes are only the beginning of a frame, so the close that follows leaves it
        // unfinished. That must end as one loss.
        peer.SendRaw(frame.AsSpan(0, 9));
        peer.CloseConnection();
        Spin.Until(() => losses == 1, "the loss");
        Assert.False(connection.IsConnected);
        Assert.False(connection.Send(Heartbeat(1)));
    }

    [Fact]
    public void Nonsense_closes_once_and_the_next_connection_works()
    {
        using var connection = Connect(out var peer);
        // A valid frame followed by 100 zero bytes: the bytes end the connection, but the message
        // before them must still be delivered.
        peer.SendRaw([.. Frame(Heartbeat(8)), .. new byte[100]]);
        Spin.Until(() => losses == 1, "the loss");
        // Eight closes at the same time, after the connection has already ended, must not report
        // the loss again. The last assertion still expects one.
        Parallel.For(0, 8, _ => connection.CloseConnection());
        connection.ProcessResponses();
        Assert.Equal([8], handled);
        Spin.Until(() => peer.IsClosed, "the end at the server");

        using var next = Connect(out peer);
        peer.Send(Heartbeat(9));
        // The 8 from the first connection is still in the list, so the new message makes two.
        Drain(next, 2);
        Assert.Equal(1, losses);
    }

    [Fact]
    public void Whoever_asks_late_still_hears_of_the_loss()
    {
        using var connection = Connect(out _);
        connection.CloseConnection();
        var told = 0;
        // Subscribing after the close calls the handler at once, while the handler from Connect is
        // not called a second time.
        connection.OnDisconnected += _ => told++;
        Assert.Equal((1, 1), (told, losses));
    }

    [Fact]
    public void A_server_that_never_answers_ends_the_attempt()
    {
        // A full queue of connections that nobody accepts: the system leaves the next one unanswered.
        using var deaf = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        deaf.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        deaf.Listen(0);
        var port = ((IPEndPoint)deaf.LocalEndPoint!).Port;
        var outcomes = new System.Collections.Concurrent.ConcurrentQueue<Connection?>();
        for (var i = 0; i < 4; i++)
        {
            Connection.Create("127.0.0.1", port, "test", outcomes.Enqueue, TimeSpan.FromMilliseconds(300));
        }

        Spin.Until(() => outcomes.Count == 4, "the outcomes");
        // At least one attempt must end with null after its 300 milliseconds. Others may have
        // found a place in the queue, and those connections are disposed of below.
        Assert.Contains(null, outcomes);
        foreach (var connection in outcomes)
        {
            connection?.Dispose();
        }
    }

    [Fact]
    public void A_class_without_handlers_is_refused() =>
        Assert.Equal(
            "No packet handlers registered.",
            Assert.Throws<InvalidOperationException>(() => new HandlerMap().RegisterHandler(typeof(Spin))).Message
        );

    static ZVMPacket_HEART_BIT_ACK Heartbeat(long time) => new() { time = time };

    /// <summary>
    /// Gives the bytes of one packed message, so that a test can send them singly, cut them short
    /// or add to them.
    /// </summary>
    static byte[] Frame(ISerializable message)
    {
        var buffer = new SendBuffer();
        Packet.Pack(message, 1)!.Value.WriteTo(buffer);
        return buffer.Flush();
    }

    /// <summary>
    /// The count is the total handled since the test began, not the number of new messages. The
    /// handlers run on the test's own thread, inside ProcessResponses.
    /// </summary>
    static void Drain(Connection connection, int count) =>
        Spin.Until(
            () =>
            {
                connection.ProcessResponses();
                return handled.Count >= count;
            },
            $"{count} handled messages"
        );

    Connection Connect(out LoopbackServer.Peer peer)
    {
        // The number of peers beforehand tells a new server end from older ones: for a second
        // connection it is 1, so the wait lasts until there are two.
        var before = server.Peers.Count;
        Connection? connected = null;
        var connection = Connection.Create("127.0.0.1", server.Port, "test", result => connected = result, patience);
        connection.RegisterHandler(typeof(Handlers));
        // The loss can be reported from another thread than the test's, hence the interlocked
        // count.
        connection.OnDisconnected += _ => Interlocked.Increment(ref losses);
        Spin.Until(() => connected != null && server.Peers.Count > before, "the connection");
        peer = server.Peers.Last();
        return connection;
    }

    static class Handlers
    {
        public static void OnRecv(ZVMPacket_HEART_BIT_ACK message)
        {
            if (message.time < 0)
            {
                throw new InvalidOperationException("a handler with a fault");
            }

            handled.Add(message.time);
        }

        public static int OnRecv(ZVMPacket_SERVER_TIME_ACK message) =>
            throw new InvalidOperationException("no handler: it returns a value");
    }
}
