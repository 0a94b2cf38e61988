/*
 * Takes the player to the raid of a given stage by finding a city whose event leads to it, handing
 * that event's UID to the raid scene and going there; First throws if no city has such a raid.
 */
namespace Veltrane.Roads;

public static class RaidSteps
{
    [Step("goes to a raid near one of the player's cities: open raid 8001")]
    public static void OpenRaid(this Road road, int stage)
    {
        var city = road.User.m_WorldmapData.worldMapCityDataMap.Values.First(city =>
            ZVMWorldMapEventTemplet.Find(city.worldMapEventGroup.worldmapEventID)?.raidTemplet?.StageID == stage
        );
        // From an open raid the way goes through home, so that the raid scene is entered anew with
        // the UID set below.
        if (road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_RAID)
        {
            road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
        }

        road.Game.Get_ZVC_SCEN_RAID()!.SetRaidUID(city.worldMapEventGroup.eventUid);
        road.GoToScene(ZVM_SCEN_ID.NSI_RAID);
    }

    [Record]
    static object RaidSeason() => ZVCRaidSeasonManager.RaidSeason;
}
