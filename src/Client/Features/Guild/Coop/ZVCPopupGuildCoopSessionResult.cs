namespace Veltrane.Client;

/// <summary>What the last session has brought.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_RESULT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopSessionResult : SingleScreen<ZVCPopupGuildCoopSessionResult>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open(ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK sPacket) => UIOpened();
}
