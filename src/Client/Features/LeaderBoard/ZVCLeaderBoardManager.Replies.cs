/*
 * Takes the server's ranking replies into the board store and redraws the rankings that are open.
 * Each OnRecv turns its packet into slot rows plus the player's own rank and score and hands them
 * to Save, the guild replies by way of SaveGuilds. Save finds the board by type and criteria,
 * stores through SaveLeaderBoardData and only then calls Redraw, so that the screens find the new
 * data. A reply that matches no board is logged and dropped.
 */
using static Veltrane.Client.LeaderBoardSlotData;
using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.Client;

public static partial class ZVCLeaderBoardManager
{
    public static void OnRecv(ZVMPacket_LEADERBOARD_ACHIEVE_LIST_ACK sPacket)
    {
        var points = ZVCScenManager.CurrentUserData()?.GetMissionAchievePoint() ?? 0;
        Save(BT_ACHIEVE, 0, sPacket.userRank, points, sPacket.isAll, Ranked(sPacket.leaderBoardAchieveData?.achieveData, MakeSlotData));
    }

    public static void OnRecv(ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_ACK sPacket)
    {
        var rows = Ranked(sPacket.leaderBoardShadowPalaceData?.shadowPalaceData, MakeSlotData);
        Save(BT_SHADOW, sPacket.actId, sPacket.userRank, GetMyShadowPalaceTime(sPacket.actId), sPacket.isAll, rows);
    }

    public static void OnRecv(ZVMPacket_LEADERBOARD_FIERCE_LIST_ACK sPacket)
    {
        // A userRank of 0 or beyond LastNumberedRank is swapped for the percentage that the fierce
        // manager holds: userRank 0 with a totalRankPercent of 12 saves rank 12 with isPercent
        // true.
        var isPercent = sPacket.userRank is 0 or > ZVCFierceBattleSupportDataMgr.LastNumberedRank;
        var rank = isPercent ? Fierce?.totalRankPercent ?? 0 : sPacket.userRank;
        var rows = MakeSlotDataList(sPacket.leaderBoardfierceData);
        Save(BT_FIERCE, 0, rank, Fierce?.GetTotalPoint() ?? 0, sPacket.isAll, rows, isPercent);
    }

    public static void OnRecv(ZVMPacket_LEADERBOARD_GUILD_LEVEL_RANK_LIST_ACK sPacket) =>
        SaveGuilds(GUILD_LEVEL_RANK_CRITERIA, sPacket.leaderBoard, sPacket.myRankData);

    public static void OnRecv(ZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_ACK sPacket) =>
        SaveGuilds(sPacket.seasonId, sPacket.leaderBoard, sPacket.myRankData);

    public static void OnRecv(ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_ACK sPacket)
    {
        var seconds = ZVCScenManager.CurrentUserData()?.GetStageBestClearSec(sPacket.stageId) ?? 0;
        var rows = Ranked(sPacket.leaderBoardTimeAttackData?.timeAttackData, MakeSlotData);
        Save(BT_TIMEATTACK, sPacket.stageId, sPacket.userRank, seconds, sPacket.isAll, rows);
    }

    static void SaveGuilds(int criteria, ZVMLeaderBoardGuildData? guilds, ZVMRankData? mine)
    {
        Save(BT_GUILD, criteria, mine?.rank ?? 0, mine?.score ?? 0, isAll: true, MakeSlotDataList(guilds));
        // Comes after Save, so that the lobby can read the new ranking; it also runs when Save
        // found no board.
        ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
    }

    static void Save(
        LeaderBoardType type,
        int criteria,
        int myRank,
        long myScore,
        bool isAll,
        List<LeaderBoardSlotData> rows,
        bool isPercent = false
    )
    {
        if (ZVMLeaderBoardTemplet.Find(type, criteria) is not { } board)
        {
            Log.Error($"ZVMLeaderBoardTemplet is null - tab : {type}, criteria : {criteria}");
            return;
        }

        SaveLeaderBoardData(type, board.m_BoardID, myRank, myScore, isAll, rows);
        // Must follow the save, which puts a new own row into the store; set earlier, the flag
        // would land on the row that is about to be replaced.
        GetMyRankSlotData(board.m_BoardID).IsPercent = isPercent;
        // Guilds always come whole, so that their list is a new one.
        Redraw(bResetScroll: !isAll || type == BT_GUILD);
    }

    /// <summary>A single ranking may lie over the others.</summary>
    static void Redraw(bool bResetScroll)
    {
        var single = ZVCPopupLeaderBoardSingle.OpenedInstance;
        // While a single ranking is open, only that one is told to reset its scroll; the screen
        // beneath is refreshed without it.
        ZVCUILeaderBoard.OpenedInstance?.RefreshUI(bResetScroll && single is null);
        single?.RefreshUI(bResetScroll);
    }
}
