using static Veltrane.Model.ZVM_CITY_BUILDING_STAT;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.LocalServer;

// Now and then a squad comes home with news: something has turned up beside the city.
public sealed partial class WorldMaps
{
    static readonly TimeSpan diveStays = TimeSpan.FromHours(24);

    /// <summary>What the next squad is certain to find, as set by the command below.</summary>
    ZVMWorldMapEventTemplet? promised;

    /// <summary>Has the next squad that comes home find a raid or a dive, by its event: promise 2.</summary>
    [Command]
    static string Promise(GameServer server, int eventId) =>
        (server.Feature<WorldMaps>().promised = ZVMWorldMapEventTemplet.Find(eventId)) is null ? "no such event" : "promised";

    /// <summary>Only what the city has the buildings for, and one thing at a time.</summary>
    void SearchSurroundings(Player player, ZVMWorldMapCityData city, ZVMWorldMapMissionTemplet mission)
    {
        if (city.worldMapEventGroup.worldmapEventID != 0)
        {
            return;
        }

        if (promised is not null)
        {
            TurnUp(player, city, promised);
            promised = null;
            return;
        }

        var found = ZVMTempletContainer<ZVMWorldMapEventTemplet>
            .Values.Where(each => each.groupID == mission.m_WorldmapEventGroup && CanFind(player, city, each))
            .ToList();
        var kinds = found.Select(static each => each.eventType).Distinct().ToList();
        if (kinds.Count == 0)
        {
            return;
        }

        var kind = kinds[RandomGenerator.Next(kinds.Count)];
        var chance = city.CalcBuildStat(kind == WET_RAID ? CBS_RAID_SEARCH_RATE : CBS_DIVE_SEARCH_RATE, mission.m_WorldmapEventRatio);
        if (RandomGenerator.Next(Certain) < chance)
        {
            TurnUp(player, city, Draw([.. found.Where(each => each.eventType == kind)]));
        }
    }

    void TurnUp(Player player, ZVMWorldMapCityData city, ZVMWorldMapEventTemplet found)
    {
        if (found.eventType == WET_RAID)
        {
            Server.Feature<Raids>().Lay(player, city, found);
        }
        else
        {
            city.worldMapEventGroup = new() { worldmapEventID = found.worldmapEventID, eventGroupEndDate = ServiceTime.UtcNow + diveStays };
        }
    }

    /// <summary>The raid or the dive itself goes with it, and pays nothing.</summary>
    ZVMPacket_WORLDMAP_EVENT_CANCEL_ACK GiveUpEvent(Player player, ZVMPacket_WORLDMAP_EVENT_CANCEL_REQ request)
    {
        var (lost, type) = EventOf(player, request.cityID);
        Server.Feature<Battles>().RefuseWhileFighting(player);
        if (type == WET_RAID)
        {
            Server.Feature<Raids>().GiveUp(player, lost.eventUid);
        }
        else if (lost.IsDiveUnderWay(player.User))
        {
            Server.Feature<Dives>().End(player);
        }

        lost.Clear();
        return new() { cityID = request.cityID };
    }

    static ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_ACK ClearAwayDive(Player player, ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_REQ request)
    {
        var (dive, type) = EventOf(player, request.cityID);
        RefusedException.Unless(
            type == WET_DIVE && dive.IsDiveOver(player.User, ServiceTime.UtcNow),
            NEC_FAIL_WORLDMAP_INVALID_EVENT_GROUP_ID
        );
        dive.Clear();
        return new() { cityID = request.cityID };
    }

    static (ZVMWorldMapEventGroup Event, ZVM_WORLDMAP_EVENT_TYPE Type) EventOf(Player player, int cityID)
    {
        var group = CityOf(player, cityID).worldMapEventGroup;
        var found = ZVMWorldMapEventTemplet.Find(group.worldmapEventID) ?? throw new RefusedException(NEC_FAIL_WORLDMAP_CANNOT_FOUND_EVENT);
        return (group, found.eventType);
    }

    /// <summary>Whether the city can find it: nothing above whoever would fight it, or for which buildings are missing.</summary>
    static bool CanFind(Player player, ZVMWorldMapCityData city, ZVMWorldMapEventTemplet found) =>
        found.eventLevel <= (found.eventType == WET_RAID ? HighestUnit(player) : player.User.m_UserLevel + 5)
        && found.EventGroupKeys.TrueForAll(key => city.GetBuildingData(key.BuildingId)?.level >= key.BuildingLv);

    /// <summary>Units are soon at nearly twice the company's level.</summary>
    static int HighestUnit(Player player) => player.User.m_ArmyData.m_dicMyUnit.Values.Max(static unit => unit.m_UnitLevel);

    static ZVMWorldMapEventTemplet Draw(List<ZVMWorldMapEventTemplet> found)
    {
        var left = RandomGenerator.Next(Math.Max(found.Sum(static each => each.ratio), 1));
        return found.First(each => (left -= each.ratio) < 0 || each == found[^1]);
    }
}
