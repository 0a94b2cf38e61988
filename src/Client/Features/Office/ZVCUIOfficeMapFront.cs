namespace Veltrane.Client;

/// <summary>The floors of the headquarters.</summary>
[ScreenLayout("ab_ui_office", "AB_UI_OFFICE_MAP_UI_FRONT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIOfficeMapFront : SingleScreen<ZVCUIOfficeMapFront>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "사옥 미니맵";

    public void Open() => UIOpened();
}
