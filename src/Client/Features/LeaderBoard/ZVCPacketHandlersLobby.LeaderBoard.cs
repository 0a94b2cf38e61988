/*
 * Receives the ranking replies from the server and passes them on. Those that carry a checked
 * error code go no further when Check refuses it, so the board store keeps its earlier data; the
 * two guild replies are handed over directly. Most end in ZVCLeaderBoardManager, but a boss group
 * ranking goes to the fierce manager and the fierce scene instead.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_LEADERBOARD_ACHIEVE_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCLeaderBoardManager.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCLeaderBoardManager.OnRecv(sPacket);
            // Runs after the save, so that the palace screen can read the new ranking, and only
            // while its scene is the current one.
            if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_SHADOW_PALACE)
            {
                ZVCUIShadowPalace.OpenedInstance?.OnRankingReceived(sPacket.actId);
            }
        }
    }

    public static void OnRecv(ZVMPacket_LEADERBOARD_FIERCE_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCLeaderBoardManager.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // The manager is updated before the scene is told, so the scene can rely on the new
            // data.
            ScenManager.GetZVCFierceBattleSupportDataMgr()?.UpdateFierceData(sPacket);
            FierceScene?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCLeaderBoardManager.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_LEADERBOARD_GUILD_LEVEL_RANK_LIST_ACK sPacket) => ZVCLeaderBoardManager.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_ACK sPacket) => ZVCLeaderBoardManager.OnRecv(sPacket);
}
