namespace Veltrane.Client;

/// <summary>One arena, and the way into it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_ARENA_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopArenaInfo : SingleScreen<ZVCPopupGuildCoopArenaInfo>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open(GuildDungeonInfoTemplet templet, Action<GuildDungeonInfoTemplet> onClickStart) => UIOpened();

    // TODO(ZVCPopupGuildCoopArenaInfo): medals and the start button are shown anew
    public void Refresh() { }
}
