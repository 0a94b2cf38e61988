namespace Veltrane.Client;

/// <summary>The running events, a tab each.</summary>
[ScreenLayout("ab_ui_zvm_ui_event", "ZVM_UI_EVENT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIEvent : SingleScreen<ZVCUIEvent>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_EVENT_MENU;

    public void Open() => UIOpened();
}
