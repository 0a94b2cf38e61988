using System.Net;
using System.Net.Sockets;

namespace Veltrane.LocalServer;

/// <summary>Sign-in and game for the clients of this machine, on one port.</summary>
public sealed class GameServer : IDisposable
{
    readonly TcpListener listener;
    readonly HashSet<Session> sessions = [];

    /// <summary>Reads the tables, so the thread that makes it must be the one that runs it, or hand it over.</summary>
    public GameServer(ServerOptions options)
    {
        PacketController.Instance.Initialize();
        ZVCPacketObjectPool.Init();
        Contents = ServerContents.Load(options.PackedFolder);
        Players = new PlayerStore(Path.Combine(options.StateFolder, "players"));
        AddFeatures();
        listener = new TcpListener(IPAddress.Loopback, options.GamePort);
        listener.Start();
        _ = Accept();
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    public ServerLoop Loop { get; } = new();

    public ServerContents Contents { get; }

    public PlayerStore Players { get; }

    /// <summary>Who answers what, by the class of the request.</summary>
    internal Dictionary<Type, Func<Session, ISerializable, ISerializable?>> Requests { get; } = [];

    /// <summary>Serves until it is stopped.</summary>
    public void Run() => Loop.Run();

    /// <summary>Any thread may ask for it.</summary>
    public void Stop() => Loop.Stop();

    public void Dispose()
    {
        listener.Dispose();
        foreach (var session in sessions)
        {
            session.CloseConnection();
        }
    }

    internal void Receive(Session session, ISerializable request)
    {
        if (session.IsConnected && Answer(session, request) is { } reply)
        {
            session.Send(reply);
        }
    }

    internal void Forget(Session session)
    {
        sessions.Remove(session);
        if (session.Player?.Session == session)
        {
            session.Player.Session = null;
        }
    }

    ISerializable? Answer(Session session, ISerializable request)
    {
        try
        {
            if (Requests.TryGetValue(request.GetType(), out var answer))
            {
                return answer(session, request);
            }

            Log.Warn($"nobody answers {request.GetType().Name}");
            return Refusals.Make(request, ZVM_ERROR_CODE.NEC_FAIL_UNKNOWN_REQUEST);
        }
        catch (RefusedException refused)
        {
            return Refusals.Make(request, refused.ErrorCode);
        }
        catch (Exception exception)
        {
            Log.Error($"{request.GetType().Name} failed. {exception}");
            return Refusals.Make(request, ZVM_ERROR_CODE.NEC_DB_FAIL_USER_DATA);
        }
    }

    void AddFeatures()
    {
        foreach (var type in typeof(Feature).Assembly.GetTypes())
        {
            if (type.IsSubclassOf(typeof(Feature)) && !type.IsAbstract)
            {
                Activator.CreateInstance(type, this);
            }
        }
    }

    async Task Accept()
    {
        try
        {
            while (true)
            {
                var socket = await listener.AcceptSocketAsync();
                socket.NoDelay = true;
                Loop.Post(() => sessions.Add(new Session(socket, this)));
            }
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            Log.Info($"no more clients are accepted. {exception.Message}");
        }
    }
}
