/*
 * Wraps each request about the boss season in its packet and hands it to Send. Nothing changes
 * locally at this point: the effects follow when the answer reaches the matching OnRecv in
 * ZVCPacketHandlersLobby.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    /// <summary>
    /// The one request here whose caller may choose the wait box; the others use Send's default.
    /// </summary>
    public static void Send_ZVMPacket_FIERCE_DATA_REQ(ZVC_OPEN_WAIT_BOX_TYPE waitBoxType = ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL) =>
        Send(new ZVMPacket_FIERCE_DATA_REQ(), waitBoxType);

    public static void Send_ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_REQ() => Send(new ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_REQ());

    public static void Send_ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_REQ(int pointRewardID) =>
        Send(new ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_REQ { fiercePointRewardId = pointRewardID });

    public static void Send_ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_REQ() => Send(new ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_REQ());

    public static void Send_ZVMPacket_FIERCE_BOSS_RESET_REQ(int bossID) =>
        Send(new ZVMPacket_FIERCE_BOSS_RESET_REQ { fierceBossId = bossID });

    public static void Send_ZVMPacket_FIERCE_PROFILE_REQ(long userUID, bool bForce) =>
        Send(new ZVMPacket_FIERCE_PROFILE_REQ { userUid = userUID, isForce = bForce });

    public static void Send_ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ() => Send(new ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ());

    /// <summary>
    /// The list goes into the packet without a copy, and the answer to this request is merely
    /// logged.
    /// </summary>
    public static void Send_ZVMPacket_FIERCE_PENALTY_REQ(int fierceBossID, List<int> lstPenaltys) =>
        Send(new ZVMPacket_FIERCE_PENALTY_REQ { fierceBossId = fierceBossID, penaltyIds = lstPenaltys });
}
