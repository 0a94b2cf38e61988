using Boss = Veltrane.Model.ZVMFierceBossGroupTemplet;

namespace Veltrane.LocalServer;

// The players that roads are played with.
public sealed partial class Fierce
{
    const int VeteranPoints = 3480;
    const int HoarderPoints = 14_200;

    /// <summary>
    /// The veteran has beaten one boss once. The hoarder stands before all three nightmares, and has taken none of the rewards.
    /// </summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Veteran)
        {
            Fight(player, place: 0, level: 1, VeteranPoints, hasWon: true);
        }
        else if (sample == SamplePlayer.Hoarder)
        {
            Nightmares(player);
        }
    }

    /// <summary>Puts a player before the last level of all three bosses of the season.</summary>
    [Command]
    static void Nightmares(Player player)
    {
        for (var place = 0; place < Season.FierceBossGroupIdList.Count; place++)
        {
            Fight(player, place, Boss.MaxBossLevel, HoarderPoints - (600 * place), hasWon: false);
        }
    }

    static void Fight(Player player, int place, int level, int points, bool hasWon)
    {
        var (season, squad) = (Season, SpareSquad(player.User.m_ArmyData, place));
        var fighters = new ZVMFierceObjectHistory
        {
            unitUids = [.. squad.m_dicUnit.Values, squad.m_ShipUID],
            operatorUids = squad.m_OperatorUID == 0 ? [] : [squad.m_OperatorUID],
        };
        var boss = Boss.GetBossGroupTemplet(season.FierceBossGroupIdList[place], level)!;
        BossSeason.Of(player, season).Forget(boss);
        Keep(new(season, boss, [], squad, fighters), player, points, hasWon);
    }

    /// <summary>People who are in nobody's way: the first squad stays free.</summary>
    static ZVMEventDeckData SpareSquad(ZVMArmyData army, int number)
    {
        var first = army.GetDeckData(ZVM_DECK_TYPE.NDT_NORMAL, 0)!;
        var units = army
            .m_dicMyUnit.Values.Where(unit => !first.m_listDeckUnitUID.Contains(unit.m_UnitUID))
            .OrderByDescending(static unit => unit.m_UnitLevel)
            .DistinctBy(static unit =>
                ZVMUnitManager.GetUnitTempletBase(unit) is { BaseUnit: { } origin } ? origin.m_UnitID : unit.m_UnitID
            )
            .Skip(number * ZVMMain.DECK_UNIT_COUNT)
            .Take(ZVMMain.DECK_UNIT_COUNT);
        return new(
            units.Index().ToDictionary(static unit => unit.Index, static unit => unit.Item.m_UnitUID),
            army.m_dicMyShip.Keys.Where(uid => uid != first.m_ShipUID).ElementAtOrDefault(number),
            army.m_dicMyOperator.Keys.Where(uid => uid != first.m_OperatorUID).ElementAtOrDefault(number),
            leaderIndex: 0
        );
    }
}
