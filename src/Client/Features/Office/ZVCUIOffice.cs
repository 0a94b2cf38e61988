namespace Veltrane.Client;

/// <summary>One room, seen from within.</summary>
[ScreenLayout("ab_ui_office", "AB_UI_OFFICE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIOffice : SingleScreen<ZVCUIOffice>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "사옥";

    public void Open() => UIOpened();
}
