using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.LocalServer;

/// <summary>
/// How the sample players stand in the arena. The veteran is one victory short of the league, has last week's reward to come and two
/// revenges to take; the hoarder leads everywhere, with full records and all votes cast.
/// </summary>
public sealed class ArenaSamples(GameServer server) : Feature(server)
{
    const int VeteranStrategyScore = 1240;
    const int BestScore = 4980;
    const int BestLeagueScore = 2100;

    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        GiveSquads(player.User.m_ArmyData);
        GiveShip(player.User.m_ArmyData, player.Level);
        var isFirst = sample == SamplePlayer.Hoarder;
        Give(player, NGT_ASYNC_PVP, isFirst ? BestScore : VeteranStrategyScore);
        Give(player, NGT_PVP_RANK, isFirst ? BestScore : ZVMPvpCommonConst.Instance.LEAGUE_PVP_OPEN_POINT - 10);
        if (isFirst)
        {
            Give(player, NGT_PVP_LEAGUE, BestLeagueScore);
            Server.Feature<ArenaBans>().CastAll(player);
        }
        else if (player.User.m_PvpData.WeekID > 1)
        {
            player.User.m_PvpData.WeekID--;
        }

        Standings.Open(player.User);
        var (defence, near) = (Server.Feature<Defence>(), Server.Feature<Defence>().Near(player));
        for (var hour = isFirst ? ZVMPvpCommonConst.Instance.MaxHistoryCount : 2; hour > 0; hour--)
        {
            defence.BeAttacked(player, near[hour % near.Count], ServiceTime.UtcNow.AddHours(-4 * hour), luck: hour % 2);
        }
    }

    /// <summary>The first squad also fights and defends here.</summary>
    public static void GiveSquads(ZVMArmyData army)
    {
        var first = army.GetDeckData(new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, 0))!;
        foreach (var type in (ZVM_DECK_TYPE[])[ZVM_DECK_TYPE.NDT_PVP, ZVM_DECK_TYPE.NDT_PVP_DEFENCE])
        {
            var squad = army.GetDeckData(new ZVMDeckIndex(type, 0))!;
            (squad.m_ShipUID, squad.m_OperatorUID, squad.m_LeaderIndex) = (first.m_ShipUID, first.m_OperatorUID, first.m_LeaderIndex);
            squad.m_listDeckUnitUID = [.. first.m_listDeckUnitUID];
        }
    }

    /// <summary>The first squad still sails what it began with; nobody would get this far in that.</summary>
    static void GiveShip(ZVMArmyData army, int level)
    {
        var squads = new[] { ZVM_DECK_TYPE.NDT_PVP, ZVM_DECK_TYPE.NDT_PVP_DEFENCE }
            .Select(type => army.GetDeckData(new ZVMDeckIndex(type, 0))!)
            .ToList();
        var first = army.GetShipFromUID(squads[0].m_ShipUID)!;
        var rebuilt = army
            .m_dicMyShip.Values.Where(ship =>
                ZVMShipManager.IsSameKindShip(ship.m_UnitID, first.m_UnitID) && ZVMShipManager.GetShipMaxLevel(ship) >= level
            )
            .MinBy(static ship => ship.m_UnitID);
        if (rebuilt is not null)
        {
            rebuilt.m_UnitLevel = level;
            squads.ForEach(squad => squad.m_ShipUID = rebuilt.m_UnitUID);
        }
    }

    void Give(Player player, ZVM_GAME_TYPE type, int score)
    {
        if (Standings.Season(type) is not { } season)
        {
            return;
        }

        var (state, tier) = (Standings.Enter(player, type), season.GetTierByScore(score)?.LeagueTier ?? 0);
        (state.Score, state.MaxScore, state.LeagueTierID, state.MaxLeagueTierID) = (score, score, tier, tier);
        (state.WinCount, state.LoseCount, state.WinStreak, state.MaxWinStreak) = (48, 31, 2, 9);
        state.Rank = Server.Feature<Standings>().RankOf(player, type);
    }
}
