namespace Veltrane.LocalServer;

// The players that roads are played with, and what lays raids by hand.
public sealed partial class Raids
{
    const int SamplePoints = 340;
    const int CommandPost = 1;
    const int ShoreBattery = 4;
    const int Armoury = 5;

    /// <summary>The veteran has a raid half beaten, with help on the way; the hoarder has one to collect.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        var standing = player.State<RaidStanding>();
        standing.Season = new() { seasonId = RunningSeason()?.RaidSeasonId ?? 0, monthlyPoint = SamplePoints };
        FormSquad(player.User.m_ArmyData);
        var boss = LayAnywhere(player, StrongestFor(player));
        Fortify(player.User.m_WorldmapData.GetCityData(boss.CityId)!);
        boss.IsCalledOut = true;
        AwaitHelp(boss, ServiceTime.UtcNow);
        var share = sample == SamplePlayer.Hoarder ? 1f : 0.5f;
        boss.Hit(player.Uid, boss.FullHealth * share / 3);
        while (boss.Health > boss.FullHealth * (1 - share) && NextHelper(boss) is { } helper)
        {
            boss.Hit(helper.Uid, Blow(helper, boss));
        }

        if (sample == SamplePlayer.Hoarder)
        {
            boss.Hit(player.Uid, boss.Health);
        }
    }

    /// <summary>Lays a raid into one of the player's cities: raid 8001.</summary>
    [Command]
    static string Raid(Player player, GameServer server, int stageId) =>
        $"{server.Feature<Raids>().LayAnywhere(player, EventWith(stageId)).Uid}";

    static ZVMWorldMapEventTemplet EventWith(int stageId) =>
        ZVMTempletContainer<ZVMWorldMapEventTemplet>.Values.First(found => found.raidTemplet?.StageID == stageId);

    static ZVMWorldMapEventTemplet StrongestFor(Player player) =>
        ZVMTempletContainer<ZVMWorldMapEventTemplet>
            .Values.Where(found =>
                found.raidTemplet is { DungeonTempletBase.m_DungeonType: ZVM_DUNGEON_TYPE.NDT_RAID } stage
                && stage.RaidLevel <= player.User.m_UserLevel
            )
            .MaxBy(static found => found.eventLevel)!;

    RaidBoss LayAnywhere(Player player, ZVMWorldMapEventTemplet found)
    {
        var cities = player.User.m_WorldmapData.worldMapCityDataMap;
        if (cities.Values.FirstOrDefault(static city => city.worldMapEventGroup.worldmapEventID == 0) is not { } city)
        {
            var closed = ZVMWorldMapManager.m_dicCityTemplet.Values.First(row => !cities.ContainsKey(row.m_ID));
            city = WorldMaps.Found(player.User, closed.m_ID);
        }

        return Lay(player, city, found);
    }

    /// <summary>Gives a city the buildings that make support better and cheaper.</summary>
    static void Fortify(ZVMWorldMapCityData city)
    {
        (city.level, city.exp) = (7, 260);
        foreach (var (building, level) in new[] { (CommandPost, 2), (ShoreBattery, 2), (Armoury, 2) })
        {
            city.AddBuild(new() { id = building, level = level });
        }
    }

    /// <summary>Forms the squad from the strongest units, since nobody comes back in a raid.</summary>
    static void FormSquad(ZVMArmyData army)
    {
        var squad = army.GetDeckData(ZVM_DECK_TYPE.NDT_RAID, 0)!;
        squad.m_ShipUID = army.m_dicMyShip.Values.MaxBy(static ship => ship.m_UnitLevel)!.m_UnitUID;
        squad.m_OperatorUID = army.m_dicMyOperator.Values.MaxBy(static one => one.level)?.uid ?? 0;
        squad.m_LeaderIndex = 0;
        var crew = army
            .m_dicMyUnit.Values.OrderByDescending(static unit => unit.m_UnitLevel)
            .DistinctBy(static unit => ZVMUnitManager.GetUnitTempletBase(unit) is { BaseUnit: { } first } ? first.m_UnitID : unit.m_UnitID)
            .Take(squad.m_listDeckUnitUID.Count);
        foreach (var (place, unit) in crew.Index())
        {
            squad.m_listDeckUnitUID[place] = unit.m_UnitUID;
        }
    }
}
