using System.Collections.Concurrent;

namespace Veltrane.Client;

/// <summary>
/// A server that the client keeps a connection to for as long as it runs, with at most one connection at a time. What happens
/// on other threads reaches the game once a frame, from <see cref="Update"/>.
/// </summary>
public abstract class ZVCConnectBase(IConnectionHost host, Type handlerType) : IMessageConnection
{
    const float ReconnectNoticeSeconds = 4;

    static readonly TimeSpan RedialPause = TimeSpan.FromSeconds(0.5);

    /// <summary>With the attempt that each belongs to: what became of a connection that has been reset is no news.</summary>
    readonly ConcurrentQueue<(ZVC_CONNECT_MSG Happened, int OfAttempt)> connectionEvents = new();
    readonly OpenRequests openRequests = new();
    string remoteIp = "";
    int remotePort;
    readonly Lock changing = new();
    volatile Connection? connection;
    volatile int attempt;

    /// <summary>The last moment at which nobody waited to be let in. By the machine's ticks, as <see cref="FramedSocket.LastHeard"/>.</summary>
    long waitsSince;

    /// <summary>How long an attempt may take, a server that restarts is waited for, and one that is to let the player in may be silent.</summary>
    public static TimeSpan ConnectTimeout { get; set; } = TimeSpan.FromSeconds(10);

    enum ZVC_CONNECT_MSG
    {
        NCM_INVALID,
        NCM_ON_CONNECTED,
        NCM_ON_CONNECTED_FAILED,
        NCM_ON_DISCONNECTED,
    }

    public string TypeName => GetType().Name;

    public bool IsConnected => connection is { IsConnected: true };

    /// <summary>The number of the last message sent on the current connection.</summary>
    public long SendSequence => connection?.SendSequence ?? 0;

    protected IConnectionHost Host => host;

    /// <summary>The server has been asked to let the player in.</summary>
    protected virtual bool AwaitsAdmission => false;

    public void SetRemoteAddress(string ip, int port) => (remoteIp, remotePort) = (ip, port);

    /// <summary>Whoever reconnects resets first.</summary>
    /// <param name="patiently">A server that refuses is one that restarts: the time-out is for it to come back.</param>
    public void Connect(bool patiently = false)
    {
        Log.Info($"{TypeName} Connect");
        Dial(NextAttempt(), patiently ? Environment.TickCount64 + (long)ConnectTimeout.TotalMilliseconds : 0);
        host.OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL);
    }

    public bool Send(ISerializable packet, ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE, bool bSendFailBox = true)
    {
        if (eZVC_OPEN_WAIT_BOX_TYPE == ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID && openRequests.IsRepeat(packet))
        {
            // The answer to the first will do. One to the second would mostly be that it is done already.
            return true;
        }

        if (connection is { IsConnected: true } current && current.Request(packet))
        {
            host.OpenWaitBox(eZVC_OPEN_WAIT_BOX_TYPE);
            openRequests.Add(packet, eZVC_OPEN_WAIT_BOX_TYPE);
            return true;
        }

        if (bSendFailBox)
        {
            TellSendFailed();
        }

        return false;
    }

    /// <summary>Sends without a wait box. May be called from any thread.</summary>
    public void RawSend(ISerializable data) => connection?.Request(data);

    public virtual void ResetConnection()
    {
        Log.Info($"{TypeName} ResetConnection");
        var old = connection;
        // Makes the old connection outdated first, so that its end is not reported as a loss.
        NextAttempt();
        old?.CloseConnection();
    }

    /// <summary>Closes the connection as if the server had gone.</summary>
    public void SimulateDisconnect() => connection?.CloseConnection();

    public virtual void LoginComplete() => Log.Info($"{TypeName} LoginComplete");

    public virtual void Update()
    {
        // First the messages: what came before the loss still counts.
        if (connection is { } current)
        {
            ProcessResponses(current);
            LeaveSilentServer(current);
        }

        while (connectionEvents.TryDequeue(out var connectionEvent))
        {
            if (connectionEvent.OfAttempt == attempt)
            {
                Process(connectionEvent.Happened);
            }
        }
    }

    protected virtual void OnConnectedMainThread() => Log.Info($"{TypeName} OnConnectedMainThread");

    protected virtual void OnConnectFailedMainThread()
    {
        Log.Warn($"{TypeName} OnConnectFailedMainThread");
        host.CloseWaitBox();
    }

    protected virtual void OnDisconnectedMainThread()
    {
        Log.Warn($"{TypeName} OnDisconnectedMainThread");
        host.CloseWaitBox();
    }

    /// <summary>
    /// There is one wait box, and every reply closes it, also one that nobody has waited for. Whoever still waits for another gets it back.
    /// </summary>
    void ProcessResponses(Connection current)
    {
        for (var wasWaiting = host.IsWaitBoxOpen; current.ProcessResponse() is { } message; wasWaiting = host.IsWaitBoxOpen)
        {
            openRequests.Answer(message);
            if (wasWaiting && !host.IsWaitBoxOpen)
            {
                host.OpenWaitBox(openRequests.WaitBox);
            }
        }
    }

    /// <summary>A line that is lost without a word stays connected, and heartbeats watch over it only once the player is in.</summary>
    void LeaveSilentServer(Connection current)
    {
        // Without the box an answer is there, and is being read.
        if (!AwaitsAdmission || !host.IsWaitBoxOpen || !current.IsConnected)
        {
            waitsSince = Environment.TickCount64;
        }
        else if (Environment.TickCount64 - Math.Max(waitsSince, current.LastHeard) > ConnectTimeout.TotalMilliseconds)
        {
            Log.Warn($"{TypeName} has had no answer to the sign-in");
            current.CloseConnection();
        }
    }

    void Process(ZVC_CONNECT_MSG connectionEvent)
    {
        switch (connectionEvent)
        {
            case ZVC_CONNECT_MSG.NCM_ON_CONNECTED:
                OnConnectedMainThread();
                break;
            case ZVC_CONNECT_MSG.NCM_ON_CONNECTED_FAILED:
                OnConnectFailedMainThread();
                break;
            case ZVC_CONNECT_MSG.NCM_ON_DISCONNECTED:
                OnDisconnectedMainThread();
                break;
        }
    }

    void TellSendFailed()
    {
        if (!host.IsReconnectScen)
        {
            host.OpenOKBox("SI_DP_NOTICE", "SI_DP_ERROR_DECONNECT");
            return;
        }

        host.OpenOKBox("SI_DP_NOTICE", "SI_DP_ERROR_RECONNECT");
        host.SetAppEnableConnectCheckTime(ReconnectNoticeSeconds);
    }

    /// <summary>Drops the connection, and outdates an attempt that is still running.</summary>
    int NextAttempt()
    {
        lock (changing)
        {
            connection = null;
            openRequests.Clear();
            return ++attempt;
        }
    }

    void Dial(int ofAttempt, long lastTry) =>
        Connection.Create(remoteIp, remotePort, TypeName, connected => ConnectCompleted(connected, ofAttempt, lastTry), ConnectTimeout);

    // Runs on the connect task.
    void ConnectCompleted(Connection? connected, int ofAttempt, long lastTry)
    {
        if (connected == null)
        {
            _ = Task.Run(() => ConnectFailed(ofAttempt, lastTry));
            return;
        }

        connected.RegisterHandler(handlerType);
        if (!TryMakeCurrent(connected, ofAttempt))
        {
            connected.CloseConnection();
            return;
        }

        connectionEvents.Enqueue((ZVC_CONNECT_MSG.NCM_ON_CONNECTED, ofAttempt));
        connected.OnDisconnected += _ => connectionEvents.Enqueue((ZVC_CONNECT_MSG.NCM_ON_DISCONNECTED, ofAttempt));
    }

    async Task ConnectFailed(int ofAttempt, long lastTry)
    {
        if (Environment.TickCount64 < lastTry)
        {
            await Task.Delay(RedialPause);
            if (ofAttempt == attempt)
            {
                Dial(ofAttempt, lastTry);
            }
        }
        else
        {
            connectionEvents.Enqueue((ZVC_CONNECT_MSG.NCM_ON_CONNECTED_FAILED, ofAttempt));
        }
    }

    bool TryMakeCurrent(Connection connected, int ofAttempt)
    {
        lock (changing)
        {
            if (ofAttempt != attempt)
            {
                return false;
            }

            connection = connected;
            return true;
        }
    }
}
