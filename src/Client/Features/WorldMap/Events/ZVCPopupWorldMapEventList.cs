namespace Veltrane.Client;

/// <summary>What has turned up beside the own cities, who calls for help, what came of it, and the season of raids.</summary>
// TODO(ZVCPopupWorldMapEventList): all of it
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_RENEWAL_EVENT_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupWorldMapEventList : Popup<ZVCPopupWorldMapEventList>
{
    public void Open(ZVMWorldMapData worldmapData, ZVCUIWorldMapCityEventPin.OnClickEvent onSelectEvent, bool bHelpListReddot) =>
        LobbyDoor.SayComingSoon();

    public void RefreshUI() { }

    public void OnRecv(ZVMPacket_RAID_RESULT_ACCEPT_ACK sPacket, int cityID) { }

    public void OnRecv(ZVMPacket_RAID_RESULT_ACCEPT_ALL_ACK sPacket, List<int> lstCity) { }

    public void OnRecv(ZVMPacket_RAID_RESULT_LIST_ACK sPacket) { }

    public void OnRecv(ZVMPacket_RAID_COOP_LIST_ACK sPacket) { }

    public void OnRecv(ZVMPacket_RAID_SEASON_NOT sPacket) { }

    public void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket) { }

    public void OnRecv(ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_ACK sPacket) { }

    public void OnRecv(ZVMPacket_WORLDMAP_EVENT_CANCEL_ACK sPacket) { }
}
