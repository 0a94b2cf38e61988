using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.LocalServer;

// The branches of the players that roads are played with. One of them, with a raid beside it, is there already.
public sealed partial class WorldMaps
{
    const int LeaderLevel = 54;
    const int Ledgers = 1;
    const int Lamps = 2;
    const int Convoy = 3;
    const int Saltmouth = 1;
    const int Coldhearth = 2;
    const int Watchford = 3;
    const int Glasswick = 4;
    const int Fairwheel = 5;

    /// <summary>In both, somebody has just come back to Coldhearth. The hoarder also has a squad away, a dive to go on, and a new branch.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        var saltmouth = player.User.m_WorldmapData.GetCityData(Saltmouth)!;
        Appoint(saltmouth, Idle(player).First());
        saltmouth.worldMapMission.Reset([Ledgers, Lamps, Convoy]);

        var coldhearth = Settle(player, Coldhearth, 4, (1, 3), (6, 2));
        var errand = OfferOf(coldhearth, static mission => ZVMWorldMapManager.IsMissionLeaderOnly(mission.m_eMissionType));
        Send(player, coldhearth, errand, ZVMDeckIndex.None, ServiceTime.UtcNow.AddMinutes(-errand.m_MissionTimeInMinutes - 1));
        if (sample == SamplePlayer.Hoarder)
        {
            var watchford = Settle(player, Watchford, 9, (1, 5), (2, 2), (4, 1), (6, 1), (7, 1), (8, 1), (21, 1), (22, 1));
            var (squads, kind) = (player.User.m_ArmyData.GetDeckList(ZVM_DECK_TYPE.NDT_NORMAL).Count(), ZVM_DECK_TYPE.NDT_NORMAL);
            var free = Enumerable
                .Range(1, squads)
                .Select(i => new ZVMDeckIndex(kind, squads - i))
                .First(deck => ZVMWorldMapManager.IsValidDeckForWorldMapMission(player.User, deck, Watchford) == ZVM_ERROR_CODE.NEC_OK);
            var job = OfferOf(watchford, static mission => !ZVMWorldMapManager.IsMissionLeaderOnly(mission.m_eMissionType));
            Send(player, watchford, job, free, ServiceTime.UtcNow);

            var glasswick = Settle(player, Glasswick, 5, (1, 2), (9, 1), (22, 2));
            TurnUp(player, glasswick, ZVMTempletContainer<ZVMWorldMapEventTemplet>.Values.First(static found => found.eventType == WET_DIVE));
            Found(player.User, Fairwheel);
        }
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

    /// <summary>Running a city has taught them a lot.</summary>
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

    /// <summary>Puts one of that sort among what the city is offered.</summary>
    static ZVMWorldMapMissionTemplet OfferOf(ZVMWorldMapCityData city, Func<ZVMWorldMapMissionTemplet, bool> isWanted)
    {
        var found = ZVMTempletContainer<ZVMWorldMapMissionTemplet>.Values.First(mission =>
            isWanted(mission) && mission.m_MissionLevel <= city.level
        );
        if (!city.worldMapMission.ValidMissionID(found.m_ID))
        {
            city.worldMapMission.stMissionIDList[found.m_WorldmapMissionPoolID - 1] = found.m_ID;
        }

        return found;
    }
}
