namespace Veltrane.Model;

public static partial class ZVMWorldMapDataEx
{
    public static int GetUnlockedCityCount(ZVMWorldMapData data) => data.worldMapCityDataMap.Count;

    /// <summary>-1 when no city has the event.</summary>
    public static int GetCityIDByEventData(ZVMWorldMapData data, ZVM_WORLDMAP_EVENT_TYPE eventType, long eventUID) =>
        data.worldMapCityDataMap.Values.FirstOrDefault(city =>
            city.worldMapEventGroup is { } group
            && group.eventUid == eventUID
            && ZVMWorldMapEventTemplet.Find(group.worldmapEventID)?.eventType == eventType
        )?.cityID
        ?? -1;
}
