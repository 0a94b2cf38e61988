using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

/// <summary>
/// What a connection has asked and not been told yet, in the order of asking. Requests that only a notice answers are left out: nobody
/// could tell when they are done.
/// </summary>
sealed class OpenRequests
{
    readonly List<Asked> asked = [];

    /// <summary>The wait box of the last one that has one; <see cref="NOWBT_INVALID"/> when the player waits for nothing.</summary>
    public ZVC_OPEN_WAIT_BOX_TYPE WaitBox =>
        asked.FindLast(static one => one.WaitBox is NOWBT_NORMAL or NOWBT_SMALL)?.WaitBox ?? NOWBT_INVALID;

    public void Add(ISerializable request, ZVC_OPEN_WAIT_BOX_TYPE waitBox)
    {
        if (PacketController.FindReply(request.GetType()) is { } reply)
        {
            asked.Add(new Asked(request.GetType(), request.ToBytes(), reply, waitBox));
        }
    }

    /// <summary>The very same was the last that was asked: a button without a wait box has been pressed twice.</summary>
    public bool IsRepeat(ISerializable request) =>
        asked is [.., var last] && last.Request == request.GetType() && last.Content.AsSpan().SequenceEqual(request.ToBytes());

    public void Answer(ISerializable reply)
    {
        if (reply is ZVMPacket_COMMON_FAIL_ACK)
        {
            // It does not say which request has failed, and a wait box must not stay for ever.
            asked.Clear();
        }
        else if (asked.FindIndex(one => one.Reply == reply.GetType()) is >= 0 and var index)
        {
            asked.RemoveAt(index);
        }
    }

    public void Clear() => asked.Clear();

    sealed record Asked(Type Request, byte[] Content, Type Reply, ZVC_OPEN_WAIT_BOX_TYPE WaitBox);
}
