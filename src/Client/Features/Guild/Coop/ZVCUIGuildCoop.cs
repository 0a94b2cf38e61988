namespace Veltrane.Client;

/// <summary>The session that a guild fights together.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_CONSORTIUM_COOP_FRONT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildCoop : SingleScreen<ZVCUIGuildCoop>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCStringTable.GetString("SI_PF_CONSORTIUM_LOBBY_BATTLE");

    public void Open() => UIOpened();

    // TODO(ZVCUIGuildCoop): the place shows them, and goes back from the one that was looked at
    public void RefreshArenaSlot(int arenaIdx) { }

    public void RefreshBossSlot() { }

    public void OnCloseInfoPopup() { }
}
