using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Reflection;

namespace Veltrane.LocalServer;

/// <summary>
/// Sign-in and game for the clients of this machine, on one port. Tables and the clock are static: one server to a process.
/// </summary>
public sealed class GameServer : IDisposable
{
    /// <summary>Connections without a player. A process that runs out of descriptors cannot even start a thread, and dies of it.</summary>
    const int MostStrangers = 128;

    static readonly TimeSpan timeForDescriptors = TimeSpan.FromMilliseconds(100);

    readonly StateFolder folder;
    readonly TcpListener listener;

    /// <summary>The oldest first.</summary>
    readonly List<Session> sessions = [];
    readonly Dictionary<string, SavedFile> stores = [];

    /// <summary>Disposed in reverse order, together with the server.</summary>
    readonly Stack<IDisposable> owned = [];
    volatile bool isDisposed;

    /// <summary>Reads the tables, so the thread that makes it must be the one that runs it, or hand it over.</summary>
    public GameServer(ServerOptions options)
    {
        try
        {
            folder = Own(new StateFolder(options.StateFolder));
            if (options.WritesLog)
            {
                Own(new ServerLog(folder.Path));
            }

            folder.CheckWorld();
            PacketController.Instance.Initialize();
            ZVCPacketObjectPool.Init();
            ServiceTime.Clock = Clock = new(this, folder, options.Now);
            Changes = Own(new Changes(folder, Loop, Clock));
            Timetable = new(this);
            Contents = ServerContents.Load(options.Scripts ?? ContentScripts.Open(options.PackedFolder));
            Players = new(this, folder);
            People = new(Players);
            Requests = new(this);
            ModelCallbacks.CurrentUser = Nobody;
            AddFeatures();
            Loop.CatchUp = Timetable.CatchUp;
            listener = Own(Listen(options.GamePort == 0 ? FreePort.Find() : options.GamePort));
        }
        catch
        {
            Dispose();
            throw;
        }

        _ = Accept();
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    public ServerLoop Loop { get; } = new();

    public ServerContents Contents { get; }

    public PlayerStore Players { get; }

    public People People { get; }

    public Changes Changes { get; }

    public MovableClock Clock { get; }

    public ServerControl Control => new(this);

    internal Requests Requests { get; }

    internal Timetable Timetable { get; }

    internal List<Feature> Features { get; } = [];

    /// <summary>Not in the constructor of a feature: the other one may not be there yet.</summary>
    public T Feature<T>()
        where T : Feature => Features.OfType<T>().First();

    /// <summary>What the whole server keeps of one matter: a class of public properties or fields, saved under its name.</summary>
    public T State<T>()
        where T : class, new() => StateIn<T>(typeof(T).Name);

    /// <summary>
    /// One for each of many things, in a file of its own, so that a change saves only those that it looks at:
    /// <c>State&lt;Conversation&gt;(lowerUid, higherUid)</c>.
    /// </summary>
    public T State<T>(params ReadOnlySpan<long> uids)
        where T : class, new() => StateIn<T>($"{typeof(T).Name}/{string.Join('-', uids.ToArray())}");

    /// <summary>Deletes those of many things that nobody needs any more: for the constructor of a feature, before anybody has looked at one.</summary>
    internal void Discard<T>(Func<T, bool> isUnneeded)
        where T : class, new() => folder.Discard(typeof(T).Name, isUnneeded);

    /// <summary>Serves until it is stopped.</summary>
    public void Run()
    {
        Loop.Run();
        foreach (var session in sessions.ToList())
        {
            ServerLoop.Do(() => Forget(session));
        }
    }

    /// <summary>Any thread may ask for it.</summary>
    public void Stop() => Loop.Stop();

    public void Dispose()
    {
        isDisposed = true;
        foreach (var session in sessions)
        {
            session.CloseConnection();
        }

        while (owned.TryPop(out var one))
        {
            one.Dispose();
        }
    }

    /// <summary>Takes a thing that is disposed together with the server.</summary>
    internal T Own<T>(T thing)
        where T : IDisposable
    {
        owned.Push(thing);
        return thing;
    }

    internal void Forget(Session session)
    {
        sessions.Remove(session);
        if (session.Player is { } player && player.Session == session)
        {
            player.Session = null;
            Changes.Make(() => Features.ForEach(feature => feature.OnLeft(player)));
        }
    }

    static TcpListener Listen(int port)
    {
        var listener = new TcpListener(IPAddress.Loopback, port);
        try
        {
            listener.Start();
            return listener;
        }
        catch (SocketException exception)
        {
            listener.Dispose();
            throw new IOException($"Port {port} cannot be had; --game-port names another. {exception.Message}", exception);
        }
    }

    /// <summary>Reports a rule that asks for the signed-in player: a server has several, so the rule has to be given one.</summary>
    static ZVMUserData? Nobody()
    {
        Log.Error($"A rule asks for the signed-in player. {new StackTrace(skipFrames: 1)}");
        return null;
    }

    T StateIn<T>(string name)
        where T : class, new()
    {
        if (!stores.TryGetValue(name, out var store))
        {
            stores[name] = store = new Store<T>(Changes, folder, name);
        }

        return ((Store<T>)store).Value;
    }

    void AddFeatures()
    {
        var types = typeof(Feature).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Feature)) && !type.IsAbstract);
        foreach (var type in types.OrderBy(static type => type.Name, StringComparer.Ordinal))
        {
            Activator.CreateInstance(type, BindingFlags.DoNotWrapExceptions, binder: null, [this], culture: null);
        }
    }

    async Task Accept()
    {
        while (!isDisposed)
        {
            try
            {
                var socket = await listener.AcceptSocketAsync();
                var admitted = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
                Loop.Post(() =>
                {
                    admitted.SetResult();
                    Admit(socket);
                });
                await admitted.Task;
            }
            // Out of descriptors, most likely: there will be some again when clients have gone.
            catch (Exception exception) when (exception is SocketException or InvalidOperationException)
            {
                await Task.Delay(timeForDescriptors);
            }
        }
    }

    void Admit(Socket socket)
    {
        var session = new Session(socket, this);
        sessions.Add(session);
        socket.NoDelay = true;
        session.Begin();
        if (sessions.FindAll(static one => one.Player is null) is { Count: > MostStrangers } strangers)
        {
            sessions.Remove(strangers[0]);
            strangers[0].CloseConnection();
        }
    }
}
