namespace Veltrane.Client;

/// <summary>Any guild, with its members.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildInfo : SingleScreen<ZVCPopupGuildInfo>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open(ZVMGuildData guildData) => UIOpened();
}
