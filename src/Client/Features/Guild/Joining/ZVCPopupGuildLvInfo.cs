namespace Veltrane.Client;

/// <summary>What each level brings a guild.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_LV_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildLvInfo : SingleScreen<ZVCPopupGuildLvInfo>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open() => UIOpened();
}
