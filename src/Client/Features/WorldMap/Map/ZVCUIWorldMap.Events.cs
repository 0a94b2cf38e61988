/*
 * Handles the events beside the cities: the event list, its red dots, and what selecting a raid or
 * dive does. OnSelectEvent checks city and templet, then SelectDive removes a dive that is over or
 * enters it, and SelectRaid opens the raid or asks for its details. Those details come back
 * through OnRecv, which opens the ranking only if m_bWaitingRaidTopPlayer was set. The other
 * answers update the kept lists or the city first and are then passed to the event list if it is
 * open.
 */
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.Client;

// Raids and dives beside the cities, and the list of them.
public sealed partial class ZVCUIWorldMap
{
    /// <summary>The raids of others who call for help.</summary>
    List<ZVMCoopRaidData> m_coopRaidDataList = [];

    /// <summary>The raids that the player has taken up and not collected.</summary>
    List<ZVMRaidResultData> m_raidResultDataList = [];

    /// <summary>The best of a raid are shown as soon as its details are there.</summary>
    bool m_bWaitingRaidTopPlayer;

    /// <summary>
    /// Kept between raids and used again, unless it has been destroyed, in which case a new one is
    /// opened.
    /// </summary>
    ZVCPopupTopPlayer? topPlayers;

    static ZVCRaidDataMgr Raids => Manager.GetZVCRaidDataMgr();

    static ZVCPopupWorldMapEventList? EventList => ZVCPopupWorldMapEventList.OpenedInstance;

    public void OpenEventList()
    {
        if (Cities is { } cities)
        {
            // The list has to open first, because ShowEventListReddot reaches its dot through
            // OpenedInstance.
            ZVCPopupWorldMapEventList.Instance?.Open(cities, OnSelectEvent, m_coopRaidDataList.Count > 0);
            ShowEventListReddot();
        }
    }

    public void CityEventSpawned(int cityID) => m_UIWorldmapBack.CityEventSpawned(cityID);

    public void CleanUpEventPinSpineSD(int cityID) => m_UIWorldmapBack.CleanUpEventPinSpineSD(cityID);

    public void OpenTopPlayerPopup(ZVMRaidTemplet raidTemplet, List<ZVMRaidJoinData> raidJoinDataList, long raidUID)
    {
        if (Raids.Find(raidUID) is not { } raid)
        {
            return;
        }

        // Out of time with health left means that the raid failed, so there is no ranking to show
        // and its own scene opens instead. With 0 health the ranking opens even after the end.
        if (ZVCSynchronizedTime.IsFinished(raid.expireDate) && raid.curHP > 0)
        {
            OpenRaid(raidUID);
            return;
        }

        var dungeon = raidTemplet.DungeonTempletBase;
        topPlayers = topPlayers is { IsDestroyed: false }
            ? topPlayers
            : ZVCPopupTopPlayer.OpenInstance("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_POPUP_WORLD_MAP_RENEWAL_RANKING");
        topPlayers?.Open(
            ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", raidTemplet.RaidLevel),
            dungeon?.GetDungeonName() ?? "",
            ZVCStringTable.GetString("SI_PF_WORLD_MAP_RENEWAL_RANKING_TITLE"),
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UNIT_FACE_CARD", raidTemplet.FaceCardName),
            LeaderBoardSlotData.MakeSlotDataList(raidJoinDataList, raidTemplet.RaidTryCount),
            [],
            raidUID,
            ZVCPacketSender.Send_ZVMPacket_RAID_RESULT_ACCEPT_REQ
        );
    }

    public void OnRecv(ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_ACK sPacket)
    {
        RefreshCity(sPacket.cityID);
        EventList?.OnRecv(sPacket);
    }

    public void OnRecv(ZVMPacket_WORLDMAP_EVENT_CANCEL_ACK sPacket)
    {
        RefreshCity(sPacket.cityID);
        EventList?.OnRecv(sPacket);
    }

    public void OnRecv(ZVMPacket_RAID_RESULT_LIST_ACK sPacket)
    {
        // Copied into a list of its own because OnCollected removes entries from it; a missing
        // list counts as empty.
        m_raidResultDataList = [.. sPacket.raidResultDataList ?? []];
        ShowEventListReddot();
        EventList?.OnRecv(sPacket);
    }

    public void OnCollected(List<long> raidUIDs)
    {
        // Dropping the collected raids at once lets the red dot go out without waiting for the
        // next result list.
        m_raidResultDataList.RemoveAll(raid => raidUIDs.Contains(raid.raidUID));
        ShowEventListReddot();
    }

    public void OnRecv(ZVMPacket_RAID_COOP_LIST_ACK sPacket)
    {
        m_coopRaidDataList = sPacket.coopRaidDataList;
        ShowEventListReddot();
        EventList?.OnRecv(sPacket);
    }

    public void OnRecv(ZVMPacket_RAID_SEASON_NOT sPacket)
    {
        ShowEventListReddot();
        EventList?.OnRecv(sPacket);
    }

    public void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket)
    {
        // The running out of a dive also affects the dive button below the map, which is drawn by
        // ShowDive.
        ShowDive();
        EventList?.OnRecv(sPacket);
    }

    public void OnRecv(ZVMRaidDetailData raidDetailData)
    {
        m_UIWorldmapBack.UpdateCityRaidData(raidDetailData);
        if (m_bWaitingRaidTopPlayer && ZVMRaidTemplet.Find(raidDetailData.stageID) is { } raidTemplet)
        {
            OpenTopPlayerPopup(raidTemplet, raidDetailData.raidJoinDataList, raidDetailData.raidUID);
        }

        // Cleared after any details, even when no ranking could be opened, so that the next click
        // on a beaten raid sends a request again.
        m_bWaitingRaidTopPlayer = false;
    }

    /// <summary>The server refused the raid's details: the next click asks again.</summary>
    public void OnRaidDetailRefused() => m_bWaitingRaidTopPlayer = false;

    static void OpenRaid(long raidUID)
    {
        Manager.Get_ZVC_SCEN_RAID()?.SetRaidUID(raidUID);
        Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_RAID);
    }

    void ShowEventListReddot()
    {
        // Three things light the dot on the map: loot to collect, calls for help and season
        // rewards. The dot inside the list is for loot alone.
        var hasLoot = m_raidResultDataList.Exists(static raid => Raids.CheckCompletableRaid(raid.raidUID));
        m_objEventListReddot.SetActive(hasLoot || m_coopRaidDataList.Count > 0 || ZVCAlarmManager.CheckRaidSeasonRewardNotify());
        EventList?.m_objJoinListReddot.SetActive(hasLoot);
    }

    void RefreshCity(int cityID)
    {
        // The city is read from the player's data, so that must be updated before the packet is
        // handed in. A closed map is skipped.
        if (IsOpen && Cities?.GetCityData(cityID) is { } city)
        {
            CityDataUpdated(city);
        }
    }

    void OnSelectEvent(int cityID, int eventID, long eventUID)
    {
        if (Cities?.GetCityData(cityID) is not { } city)
        {
            Log.Error($"City not found. ID : {cityID}");
        }
        else if (ZVMWorldMapEventTemplet.Find(eventID) is not { } found)
        {
            Log.Error($"EventTemplet Null! ID : {eventID}");
        }
        else if (found.eventType == WET_DIVE)
        {
            SelectDive(city, found);
        }
        else if (found.eventType == WET_RAID)
        {
            SelectRaid(eventUID);
        }
    }

    /// <summary>Selects a dive. One that has been left, or has run out, is cleared away.</summary>
    void SelectDive(ZVMWorldMapCityData city, ZVMWorldMapEventTemplet found)
    {
        // The same test as the pin uses for its expired mark, so a dive shown as expired is the
        // one that is removed on selection.
        if (city.worldMapEventGroup.IsDiveOver(User, ZVCSynchronizedTime.GetServerUTCTime()))
        {
            ZVCPacketSender.Send_ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_REQ(city.cityID);
        }
        else
        {
            EventList?.Close();
            ChangeSceneAfterDiveEffect(ContentsType.DIVE, city.cityID, found.stageID);
        }
    }

    /// <summary>One that has fallen shows who hit it hardest, and pays.</summary>
    public void SelectRaid(long raidUID)
    {
        // The pattern also matches a raid without a record. An unknown raid and one with 10 health
        // both open the raid scene; only a known one at 0 or below goes on to the details.
        if (Raids.Find(raidUID) is not { curHP: <= 0 })
        {
            OpenRaid(raidUID);
        }
        else if (!m_bWaitingRaidTopPlayer)
        {
            m_bWaitingRaidTopPlayer = true;
            ZVCPacketSender.Send_ZVMPacket_RAID_DETAIL_INFO_REQ(raidUID);
        }
    }
}
