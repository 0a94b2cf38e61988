using System.Diagnostics;

namespace Veltrane.Roads;

/// <summary>Knows which requests still wait for their replies, holds the next frame back for them, and tells of those that got none.</summary>
sealed class RequestWatch : IDisposable
{
    /// <summary>On a loaded machine the server may not get to run for seconds.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(30);

    readonly List<Pending> pending = [];

    /// <summary>Whether anything has been sent since the last heartbeat.</summary>
    volatile bool isUnderWay;

    public RequestWatch()
    {
        Connection.Sending += NoteRequest;
        Connection.Received += NoteReply;
    }

    public void AwaitReplies() => Await(static _ => true);

    /// <summary>
    /// Until the server has what was sent in the last frame. Its steps come by another way, and would at times overtake a request: a unit
    /// would arrive in the frame after, and the whole battle go differently.
    /// </summary>
    public void AwaitArrival()
    {
        if (isUnderWay)
        {
            AwaitNotices();
        }
    }

    /// <summary>What the server has sent by itself is here once a heartbeat has come back behind it.</summary>
    public void AwaitNotices()
    {
        if (ZVCScenManager.GetScenManager()?.GetConnectGame() is { HasLoggedIn: true } game)
        {
            isUnderWay = false;
            game.RawSend(new ZVMPacket_HEART_BIT_REQ { time = DateTime.Now.Ticks });
        }

        // A battle may answer in one of its next frames, which waiting would only put off.
        Await(static one => one.Reply == typeof(ZVMPacket_HEART_BIT_ACK) || !ZVCScenManager.IsSceneRunning() || !ZVCScenManager.IsInBattle);
    }

    public void CheckAllAnswered()
    {
        AwaitReplies();
        lock (pending)
        {
            if (pending.Where(static one => one.Connection.IsConnected).Select(static one => one.Request).ToArray() is [_, ..] names)
            {
                throw new RoadFailure($"no reply came to {string.Join(", ", names)}");
            }
        }
    }

    public void Dispose()
    {
        Connection.Sending -= NoteRequest;
        Connection.Received -= NoteReply;
    }

    void Await(Func<Pending, bool> counts)
    {
        lock (pending)
        {
            while (pending.Exists(one => one.Connection.IsConnected && Stopwatch.GetElapsedTime(one.Since) < LongestWait && counts(one)))
            {
                Monitor.Wait(pending, 20);
            }
        }
    }

    /// <summary>Only those that have a reply of their own name: others are answered by notices, or not at all.</summary>
    void NoteRequest(Connection connection, ISerializable message)
    {
        var type = message.GetType();
        isUnderWay |= message is not ZVMPacket_HEART_BIT_REQ;
        if (PacketController.FindReply(type) is { } reply)
        {
            lock (pending)
            {
                pending.Add(new Pending(connection, type.Name, reply, Stopwatch.GetTimestamp()));
            }
        }
    }

    void NoteReply(Connection connection, ISerializable message)
    {
        lock (pending)
        {
            var index = pending.FindIndex(one =>
                one.Connection == connection && (one.Reply == message.GetType() || message is ZVMPacket_COMMON_FAIL_ACK)
            );
            if (index >= 0)
            {
                pending.RemoveAt(index);
                Monitor.PulseAll(pending);
            }
        }
    }

    sealed record Pending(Connection Connection, string Request, Type Reply, long Since);
}
