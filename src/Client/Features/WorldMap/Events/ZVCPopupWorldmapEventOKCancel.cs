namespace Veltrane.Client;

/// <summary>Asks before a raid or dive is given up.</summary>
// TODO(ZVCPopupWorldmapEventOKCancel): all of it
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_POPUP_EventOKCancel", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupWorldmapEventOKCancel : Popup<ZVCPopupWorldmapEventOKCancel>;
