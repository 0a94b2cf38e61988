namespace Veltrane.Client;

/// <summary>The guilds that one may join.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_JOIN", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildJoin : SingleScreen<ZVCUIGuildJoin>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "";

    public void Open() => UIOpened();

    // TODO(ZVCUIGuildJoin): the list is filled anew
    public void RefreshUI() { }
}
