using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

/// <summary>
/// One operation for every request to the game server, for the main thread. The answers go to the message handlers.
/// A request that cannot go out is dropped and the player told; nothing is queued or tried again.
/// </summary>
public static partial class ZVCPacketSender
{
    static readonly ZVMPacket_CONNECT_CHECK_REQ m_ZVMPacket_CONNECT_CHECK_REQ = new();

    /// <summary>Set once at start, before anything is sent.</summary>
    public static IRequestHost Host { get; set; } = null!;

    public static RequestRules Rules { get; set; } = new();

    static void Send(ISerializable packet, ZVC_OPEN_WAIT_BOX_TYPE waitBoxType = NOWBT_NORMAL) =>
        Host.GameConnection.Send(packet, waitBoxType);

    static void SendToLocalServer(ISerializable packet)
    {
        Host.SendToLocalServer(packet);
        Host.OpenWaitBox(NOWBT_NORMAL);
    }

    static void Send(ISerializable packet, bool bLocal)
    {
        if (bLocal)
        {
            SendToLocalServer(packet);
        }
        else
        {
            Send(packet);
        }
    }

    /// <summary>Sends what the rules allow, and shows the player any other answer.</summary>
    internal static void SendIf(ZVM_ERROR_CODE answer, ISerializable packet, string titleKey = "SI_DP_ERROR")
    {
        if (answer == ZVM_ERROR_CODE.NEC_OK)
        {
            Send(packet);
        }
        else
        {
            Host.OpenOKBox(answer, titleKey);
        }
    }
}
