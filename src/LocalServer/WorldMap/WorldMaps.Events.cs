using static Veltrane.Model.ZVM_CITY_BUILDING_STAT;
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.LocalServer;

// Now and then a squad comes home with news: something has turned up beside the city.
public sealed partial class WorldMaps
{
    static readonly TimeSpan diveStays = TimeSpan.FromHours(24);

    /// <summary>Only what the city has the buildings for, and one thing at a time.</summary>
    void SearchSurroundings(Player player, ZVMWorldMapCityData city, ZVMWorldMapMissionTemplet mission)
    {
        if (city.worldMapEventGroup.worldmapEventID != 0)
        {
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

    /// <summary>Nothing far above the company's level.</summary>
    static bool CanFind(Player player, ZVMWorldMapCityData city, ZVMWorldMapEventTemplet found) =>
        found.eventLevel <= player.User.m_UserLevel + 5
        && found.EventGroupKeys.TrueForAll(key => city.GetBuildingData(key.BuildingId)?.level >= key.BuildingLv);

    static ZVMWorldMapEventTemplet Draw(List<ZVMWorldMapEventTemplet> found)
    {
        var left = RandomGenerator.Next(Math.Max(found.Sum(static each => each.ratio), 1));
        return found.First(each => (left -= each.ratio) < 0 || each == found[^1]);
    }
}
