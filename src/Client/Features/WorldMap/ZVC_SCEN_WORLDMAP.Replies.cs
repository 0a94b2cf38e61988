namespace Veltrane.Client;

// The replies' news for the map. The player's record has them already; a map that is not open reads them there later.
public sealed partial class ZVC_SCEN_WORLDMAP
{
    static ZVCUIWorldMap? Map => ZVCUIWorldMap.OpenedInstance;

    static ZVCPopupWorldMapEventList? EventList => ZVCPopupWorldMapEventList.OpenedInstance;

    public static void OnWorldManCitySet(int cityID, ZVMWorldMapCityData cityData) => Map?.OnWorldManCitySet(cityID, cityData);

    public static void OnCityLeaderChanged(ZVMWorldMapCityData cityData) => Map?.CityLeaderChanged(cityData);

    public static void CityDataUpdated(ZVMWorldMapCityData cityData) => Map?.CityDataUpdated(cityData);

    public static void CityEventSpawned(int cityID) => Map?.CityEventSpawned(cityID);

    /// <summary>The map tells of it when it is next opened, or when asked to.</summary>
    public static void SetReservedWarning(ZVC_WORLD_MAP_WARNING_TYPE type, int cityID) => ZVCUIWorldMap.SetReservedWarning(type, cityID);

    public static void ShowReservedWarningUI() => Map?.ShowReservedWarning();

    public static void CloseCityManageUI() => Map?.CloseCityManagementUI();

    /// <summary>The next mission can be finished: also after a refusal, and where no result could be shown.</summary>
    public void OnWorldmapMissionCompleteAck()
    {
        m_bWaitingCompleteAck = false;
        Map?.m_UICityManagement.m_UICityMission.ForgetCompletion();
    }

    /// <param name="changedBuildingID">0 when it was pulled down.</param>
    public static void CityBuildingChanged(ZVMWorldMapCityData cityData, int changedBuildingID)
    {
        Map?.SetFXBuildingID(changedBuildingID);
        CityDataUpdated(cityData);
        ZVCPopupWorldMapBuildingInfo.CheckInstanceAndClose();
        ZVCPopupWorldMapNewBuildingList.CheckInstanceAndClose();
    }

    /// <summary>
    /// A scene that waits for the raids goes on. Later they refresh their cities; while the map loads, a list that was asked for elsewhere
    /// must not use up what is reserved for its opening.
    /// </summary>
    public void OnRecv(ZVMPacket_MY_RAID_LIST_ACK sPacket)
    {
        if (Get_ZVC_SCEN_STATE() == ZVC_SCEN_STATE.NSS_DATA_REQ_WAIT)
        {
            base.ScenDataReqWaitUpdate();
        }
        else if (Map is not null)
        {
            UpdateCities(sPacket.myRaidDataList.Select(static raid => raid.cityID));
        }
        else if (User is not null && Get_ZVC_SCEN_STATE() == ZVC_SCEN_STATE.NSS_START)
        {
            OpenWorldMap();
        }
    }

    public static void OnRecv(ZVMPacket_RAID_RESULT_ACCEPT_ACK sPacket, int cityID)
    {
        UpdateCities([cityID]);
        Map?.OnCollected([sPacket.raidUID]);
        EventList?.OnRecv(sPacket, cityID);
    }

    public static void OnRecv(ZVMPacket_RAID_RESULT_ACCEPT_ALL_ACK sPacket, List<int> lstCity)
    {
        UpdateCities(lstCity);
        Map?.OnCollected(sPacket.raidUids);
        EventList?.OnRecv(sPacket, lstCity);
    }

    public static void OnRecv(ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_ACK sPacket) => ZVCUIWorldMap.LoadedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_WORLDMAP_EVENT_CANCEL_ACK sPacket) => ZVCUIWorldMap.LoadedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_RAID_RESULT_LIST_ACK sPacket) => ZVCUIWorldMap.LoadedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_RAID_COOP_LIST_ACK sPacket) => ZVCUIWorldMap.LoadedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket) => ZVCUIWorldMap.LoadedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_RAID_SEASON_NOT sPacket) => ZVCUIWorldMap.LoadedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_RAID_DETAIL_INFO_ACK sPacket) => ZVCUIWorldMap.LoadedInstance?.OnRecv(sPacket.raidDetailData);

    public static void RefreshEventList() => EventList?.RefreshUI();

    public static void OpenTopPlayerPopup(ZVMRaidTemplet raidTemplet, List<ZVMRaidJoinData> raidJoinDataList, long raidUID) =>
        Map?.OpenTopPlayerPopup(raidTemplet, raidJoinDataList, raidUID);

    /// <summary>Raids of others have no city here.</summary>
    static void UpdateCities(IEnumerable<int> cityIDs)
    {
        foreach (var city in cityIDs.Select(id => User?.m_WorldmapData.GetCityData(id)).OfType<ZVMWorldMapCityData>())
        {
            CityDataUpdated(city);
        }
    }
}
