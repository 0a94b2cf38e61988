using System.Net.Sockets;

namespace Veltrane.Client;

/// <summary>
/// One TCP connection to one server. It connects on a worker task, receives on worker threads, and hands its messages over
/// when the main thread asks for them. Once closed it stays closed.
/// </summary>
public sealed class Connection : FramedSocket
{
    readonly string host;
    readonly int port;
    readonly RecvController recvController = new();
    readonly Lock closing = new();
    ConnectionEventHandler? disconnected;
    bool closed;

    // Where the system has IPv6, such a socket reaches servers of both families.
    public Connection(string ip, int port, string serverType)
        : base(new Socket(SocketType.Stream, ProtocolType.Tcp), serverType)
    {
        host = ip;
        this.port = port;
    }

    /// <summary>For whoever watches the traffic of all connections. Raised on the thread that sends.</summary>
    public static event Action<Connection, ISerializable>? Sending;

    /// <summary>The same for what has arrived, on a worker thread, once it waits for the main thread.</summary>
    public static event Action<Connection, ISerializable>? Received;

    /// <summary>
    /// Raised once when an established connection is closed, on the thread that closes it. Whoever subscribes too late is told at once.
    /// </summary>
    public event ConnectionEventHandler OnDisconnected
    {
        add
        {
            lock (closing)
            {
                if (!closed)
                {
                    disconnected += value;
                    return;
                }
            }

            value(this);
        }
        remove
        {
            lock (closing)
            {
                disconnected -= value;
            }
        }
    }

    /// <summary>Returns at once. The callback gets the connection, or none when there was no connecting in time.</summary>
    public static Connection Create(string ip, int port, string serverType, Action<Connection?> onConnected, TimeSpan timeout)
    {
        var connection = new Connection(ip, port, serverType);
        connection.TryConnect(onConnected, timeout);
        return connection;
    }

    public void TryConnect(Action<Connection?> onConnected, TimeSpan timeout) => Task.Run(() => Connect(onConnected, timeout));

    public void RegisterHandler(Type containerType) => recvController.RegisterHandler(containerType);

    /// <summary>Runs the handlers of all messages that have arrived, those included that arrive meanwhile. Main thread.</summary>
    public void ProcessResponses()
    {
        while (ProcessResponse() is not null) { }
    }

    /// <inheritdoc cref="RecvController.ProcessResponse"/>
    public ISerializable? ProcessResponse() => recvController.ProcessResponse(this);

    public override void Enqueue(ISerializable message, ushort packetId)
    {
        recvController.Enqueue(message, packetId);
        Received?.Invoke(this, message);
    }

    public bool Request(ISerializable message)
    {
        Sending?.Invoke(this, message);
        return Send(message);
    }

    public override string ToString() => $"endpoint:{host}:{port} connected:{IsConnected} send_queue:{MessageCount}";

    protected override void OnClosed()
    {
        ConnectionEventHandler? subscribers;
        lock (closing)
        {
            closed = true;
            subscribers = disconnected;
        }

        subscribers?.Invoke(this);
    }

    async Task Connect(Action<Connection?> onConnected, TimeSpan timeout)
    {
        try
        {
            Log.Info($"{ServerType} socket.ConnectAsync {host}:{port}");
            if (await ConnectSocket(timeout))
            {
                BeginReceive();
                onConnected(this);
                return;
            }
        }
        catch (Exception exception)
        {
            Log.Error($"{ServerType} connection failed:{exception.Message}");
        }

        CloseConnection();
        onConnected(null);
    }

    async Task<bool> ConnectSocket(TimeSpan timeout)
    {
        using var limit = new CancellationTokenSource(timeout);
        try
        {
            await Socket.ConnectAsync(host, port, limit.Token);
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }
}
