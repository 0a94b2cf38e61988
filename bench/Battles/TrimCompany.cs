using Veltrane.LocalServer;

namespace Veltrane.Bench;

/// <summary>One of the three squads into which a company that has played the story spreads its best people.</summary>
sealed class TrimCompany(int power, byte[] team)
{
    public int Power => power;

    public static List<TrimCompany> Read(string folder)
    {
        List<TrimCompany> squads = [];
        BenchServer.Measure(
            (server, _) =>
            {
                var user = server.Players.All.First().User;
                squads.AddRange(Enumerable.Range(0, ZVMTrimTemplet.TrimDungeonCount).Select(number => Gather(user, number)));
            },
            Path.Combine(folder, "state")
        );
        return squads;
    }

    public void Enter(ZVMGameData game)
    {
        game.m_ZVMGameTeamDataA.Init();
        game.m_ZVMGameTeamDataA.FromBytes(team);
    }

    /// <summary>They choose in turn.</summary>
    static TrimCompany Gather(ZVMUserData user, int number)
    {
        var army = user.m_ArmyData;
        var people = army
            .m_dicMyUnit.Values.Where(static unit => !ZVMUnitManager.GetUnitTempletBase(unit)!.IsTrophy())
            .OrderByDescending(unit => unit.CalculateOperationPower(user.m_InventoryData))
            .DistinctBy(static unit => ZVMUnitManager.GetUnitTempletBase(unit)!.BaseUnit?.m_UnitID ?? unit.m_UnitID)
            .Where((_, place) => place % ZVMTrimTemplet.TrimDungeonCount == number)
            .Take(ZVMMain.DECK_UNIT_COUNT)
            .Select(static (unit, place) => (place, unit.m_UnitUID))
            .ToDictionary();
        var ships = army.m_dicMyShip.Values.OrderByDescending(static ship => ship.m_UnitLevel).ToList();
        var squad = new ZVMEventDeckData(
            people,
            ships[number % ships.Count].m_UnitUID,
            army.m_dicMyOperator.Keys.ElementAtOrDefault(number),
            0
        );
        var team = new ZVMGameTeamData { m_eZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_A1 };
        Teams.FromOwn(team, user, squad, ZVM_GAME_TYPE.NGT_TRIM);
        return new(army.GetArmyAvarageOperationPower(squad), team.ToBytes());
    }
}
