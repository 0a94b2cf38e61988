namespace Veltrane.Roads;

public static class RaidSteps
{
    // TODO(ZVC_SCEN_WORLDMAP): its cities are the way there
    [Step("goes to the raid near one of the player's cities")]
    public static void OpenRaid(this Road road)
    {
        var city = road.User.m_WorldmapData.worldMapCityDataMap.Values.First(static city =>
            ZVMWorldMapEventTemplet.Find(city.worldMapEventGroup.worldmapEventID)?.eventType == ZVM_WORLDMAP_EVENT_TYPE.WET_RAID
        );
        road.Game.Get_ZVC_SCEN_RAID()!.SetRaidUID(city.worldMapEventGroup.eventUid);
        road.GoToScene(ZVM_SCEN_ID.NSI_RAID);
    }

    [Record]
    static object RaidSeason() => ZVCRaidSeasonManager.RaidSeason;
}
