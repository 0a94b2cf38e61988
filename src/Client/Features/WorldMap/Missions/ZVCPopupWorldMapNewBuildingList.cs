namespace Veltrane.Client;

/// <summary>What a city can still build.</summary>
// TODO(ZVCPopupWorldMapNewBuildingList): all of it
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_RENEWAL_BUILDING_LIST_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupWorldMapNewBuildingList : Popup<ZVCPopupWorldMapNewBuildingList>;
