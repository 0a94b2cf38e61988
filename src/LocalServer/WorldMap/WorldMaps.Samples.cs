using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.LocalServer;

// The branches of the players that roads are played with. One of them, with a raid beside it, is there already.
public sealed partial class WorldMaps
{
    const int LeaderLevel = 54;
    const int Ledgers = 1;
    const int Lamps = 2;
    const int Convoy = 3;
    const int LostProperty = 4;
    const int Saltmouth = 1;
    const int Coldhearth = 2;
    const int Watchford = 3;
    const int Glasswick = 4;
    const int Fairwheel = 5;

    /// <summary>
    /// In both, somebody has just come back to Coldhearth. The hoarder also has a squad away, a dive to go on, a new branch, and no room for
    /// what somebody found in Glasswick.
    /// </summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        var saltmouth = player.User.m_WorldmapData.GetCityData(Saltmouth)!;
        Appoint(saltmouth, Idle(player).First());
        saltmouth.worldMapMission.Reset([Ledgers, Lamps, Convoy]);

        Return(player, Settle(player, Coldhearth, 4, (1, 3), (6, 2)), Ledgers);
        if (sample == SamplePlayer.Hoarder)
        {
            var watchford = Settle(player, Watchford, 9, (1, 5), (2, 2), (4, 1), (6, 1), (7, 1), (8, 1), (21, 1), (22, 1));
            Send(player, watchford, Offer(watchford, Lamps), FreeSquad(player, Watchford), ServiceTime.UtcNow);

            var glasswick = Settle(player, Glasswick, 5, (1, 2), (9, 1), (22, 2));
            TurnUp(
                player,
                glasswick,
                ZVMTempletContainer<ZVMWorldMapEventTemplet>.Values.First(static found => found.eventType == WET_DIVE)
            );
            Return(player, glasswick, LostProperty);
            Found(player.User, Fairwheel);
        }
    }

    /// <summary>Sends the leader alone on a mission that has just ended.</summary>
    static void Return(Player player, ZVMWorldMapCityData city, int missionID)
    {
        var mission = Offer(city, missionID);
        Send(player, city, mission, ZVMDeckIndex.None, ServiceTime.UtcNow.AddMinutes(-mission.m_MissionTimeInMinutes - 1));
    }

    /// <summary>The last free squad, since other samples begin with the first.</summary>
    static ZVMDeckIndex FreeSquad(Player player, int cityID)
    {
        var count = player.User.m_ArmyData.GetDeckList(ZVM_DECK_TYPE.NDT_NORMAL).Count();
        return Enumerable
            .Range(1, count)
            .Select(i => new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, count - i))
            .First(squad => ZVMWorldMapManager.IsValidDeckForWorldMapMission(player.User, squad, cityID) == ZVM_ERROR_CODE.NEC_OK);
    }

    static ZVMWorldMapCityData Settle(Player player, int cityID, int level, params ReadOnlySpan<(int Building, int Level)> buildings)
    {
        var city = player.User.m_WorldmapData.GetCityData(cityID) ?? Found(player.User, cityID);
        (city.level, city.exp) = (level, ZVMWorldMapManager.GetCityExpTable(level)!.m_ExpRequired / 3);
        foreach (var (building, height) in buildings)
        {
            city.AddBuild(new() { id = building, level = height });
        }

        Appoint(city, Idle(player).Last());
        city.worldMapMission.Reset(MissionOffers.Draw(city));
        return city;
    }

    /// <summary>Makes a unit the city's leader, at the level that this work would have brought.</summary>
    static void Appoint(ZVMWorldMapCityData city, ZVMUnitData leader)
    {
        (leader.m_UnitLevel, leader.m_iUnitLevelEXP) = (LeaderLevel, 0);
        city.leaderUnitUID = leader.m_UnitUID;
    }

    /// <summary>Who serves in no squad and no city.</summary>
    static IEnumerable<ZVMUnitData> Idle(Player player)
    {
        var army = player.User.m_ArmyData;
        var busy = army.GetAllDecks().Values.SelectMany(static deck => deck.m_listDeckUnitUID).ToHashSet();
        return army.m_dicMyUnit.Values.Where(unit =>
            !busy.Contains(unit.m_UnitUID) && ZVMWorldMapManager.CanSetLeader(player.User, unit.m_UnitUID) == ZVM_ERROR_CODE.NEC_OK
        );
    }

    /// <summary>Puts a mission among those that the city has to offer.</summary>
    static ZVMWorldMapMissionTemplet Offer(ZVMWorldMapCityData city, int missionID)
    {
        var mission = ZVMWorldMapManager.GetMissionTemplet(missionID)!;
        if (!city.worldMapMission.ValidMissionID(missionID))
        {
            city.worldMapMission.stMissionIDList[mission.m_WorldmapMissionPoolID - 1] = missionID;
        }

        return mission;
    }
}
