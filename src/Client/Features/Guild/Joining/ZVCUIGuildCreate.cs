namespace Veltrane.Client;

/// <summary>A new guild gets its name, rules and badge.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_FOUNDATION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildCreate : SingleScreen<ZVCUIGuildCreate>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "";

    public void Open() => UIOpened();
}
