namespace Veltrane.Client;

/// <summary>One building, to be built, raised or pulled down.</summary>
// TODO(ZVCPopupWorldMapBuildingInfo): all of it
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_RENEWAL_BUILDING_INFO_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupWorldMapBuildingInfo : Popup<ZVCPopupWorldMapBuildingInfo>;
