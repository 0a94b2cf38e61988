/*
 * Builds the ranking requests and sends each with the wait box type NOWBT_INVALID. The methods
 * return nothing: answers arrive later as the matching ACK packets in ZVCPacketHandlersLobby.
 * ZVCLeaderBoardManager.SendReq picks the request that fits a board, except for the boss group
 * ranking, which it does not ask for.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_LEADERBOARD_ACHIEVE_LIST_REQ(bool bAll) =>
        Send(new ZVMPacket_LEADERBOARD_ACHIEVE_LIST_REQ { isAll = bAll }, NOWBT_INVALID);

    public static void Send_ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_REQ(int actId, bool bAll) =>
        Send(new ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_REQ { actId = actId, isAll = bAll }, NOWBT_INVALID);

    public static void Send_ZVMPacket_LEADERBOARD_FIERCE_LIST_REQ(bool bIsAll) =>
        Send(new ZVMPacket_LEADERBOARD_FIERCE_LIST_REQ { isAll = bIsAll }, NOWBT_INVALID);

    public static void Send_ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_REQ(int bossGroupID, bool bIsAll) =>
        Send(new ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_REQ { fierceBossGroupId = bossGroupID, isAll = bIsAll }, NOWBT_INVALID);

    /// <summary>
    /// The guild requests have no isAll flag, since SaveGuilds treats their replies as whole
    /// rankings.
    /// </summary>
    public static void Send_ZVMPacket_LEADERBOARD_GUILD_LEVEL_RANK_LIST_REQ() =>
        Send(new ZVMPacket_LEADERBOARD_GUILD_LEVEL_RANK_LIST_REQ(), NOWBT_INVALID);

    public static void Send_ZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_REQ(int seasonId) =>
        Send(new ZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_REQ { seasonId = seasonId }, NOWBT_INVALID);

    public static void Send_ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_REQ(int stageId, bool bIsAll) =>
        Send(new ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_REQ { stageId = stageId, isAll = bIsAll }, NOWBT_INVALID);
}
