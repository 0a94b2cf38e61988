namespace Veltrane.Client;

/// <summary>The trim runs of the running interval.</summary>
[ScreenLayout("ab_ui_trim", "AB_UI_TRIM", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUITrimMain : SingleScreen<ZVCUITrimMain>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "TRIM";

    public void Open() => UIOpened();
}
