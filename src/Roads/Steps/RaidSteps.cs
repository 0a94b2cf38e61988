using static Veltrane.Client.ZVCUISeasonPointSlot.SeasonPointSlotData;

namespace Veltrane.Roads;

// TODO(ZVC_SCEN_WORLDMAP): its cities lead to the raids, and its list of events shows the season
public static class RaidSteps
{
    [Step("goes to a raid near one of the player's cities: open raid 8001")]
    public static void OpenRaid(this Road road, int stage)
    {
        var city = road.User.m_WorldmapData.worldMapCityDataMap.Values.First(city =>
            ZVMWorldMapEventTemplet.Find(city.worldMapEventGroup.worldmapEventID)?.raidTemplet?.StageID == stage
        );
        if (road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_RAID)
        {
            road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
        }

        road.Game.Get_ZVC_SCEN_RAID()!.SetRaidUID(city.worldMapEventGroup.eventUid);
        road.GoToScene(ZVM_SCEN_ID.NSI_RAID);
    }

    [Step("shows the rewards for raid points; a click claims them")]
    public static void ShowRaidSeason(this Road road)
    {
        var season = ZVCRaidSeasonManager.GetNowSeasonTemplet()!;
        var (layer, own) = (ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontPopup), ZVCRaidSeasonManager.RaidSeason);
        if (layer!.GetComponentBelow<ZVCUISeasonPoint>() is not { } panel)
        {
            panel = ZVCAssetResourceManager
                .OpenResource<Layout>("ab_ui_zvm_ui_world_map_raid", "SEASON_POINT", false)!
                .GetAsset<Layout>()!
                .Create(layer)
                .GetComponent<ZVCUISeasonPoint>()!;
            panel.Init();
        }

        panel.Open(
            [MakeEmptyData(), .. season.RaidSeasonRewardTemplet.Select(MakeSeasonPointSlotData)],
            ZVCStringTable.GetString("SI_RAID_SEASON_POINTS"),
            own.monthlyPoint,
            own.recvRewardRaidPoint,
            season.IntervalTemplet,
            static step => ZVCPacketSender.Send_ZVMPacket_RAID_POINT_REWARD_REQ(step.SlotPoint)
        );
        road.Frame();
    }

    [Record]
    static object RaidSeason() => ZVCRaidSeasonManager.RaidSeason;
}
