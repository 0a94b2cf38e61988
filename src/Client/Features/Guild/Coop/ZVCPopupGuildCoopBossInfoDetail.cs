namespace Veltrane.Client;

/// <summary>All stages of the boss.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_RAID_BOSS_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopBossInfoDetail : SingleScreen<ZVCPopupGuildCoopBossInfoDetail>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open() => UIOpened();
}
