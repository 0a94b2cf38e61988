namespace Veltrane.Client;

/// <summary>The boss, and the way to it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_BOSS_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopBossInfo : SingleScreen<ZVCPopupGuildCoopBossInfo>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open(GuildRaidTemplet templet, Action onStartBoss) => UIOpened();

    // TODO(ZVCPopupGuildCoopBossInfo): artifacts, boss and the start button are shown anew
    public void Refresh() { }
}
