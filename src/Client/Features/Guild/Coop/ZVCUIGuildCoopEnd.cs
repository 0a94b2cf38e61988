namespace Veltrane.Client;

/// <summary>Shown over the co-op between two sessions.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_END", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildCoopEnd : SingleScreen<ZVCUIGuildCoopEnd>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "";

    public void Open(bool bSeasonEnd) => UIOpened();
}
