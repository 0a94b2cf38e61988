/*
 * Opens a legend that its button closes again; it holds no game state, so Open needs nothing but
 * the popup itself.
 */
namespace Veltrane.Client;

/// <summary>What the marks on the map mean.</summary>
[ScreenLayout("ab_ui_zvm_ui_warfare", "ZVM_UI_POPUP_WARFARE_INFOPOPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupWarfareInfo : Popup<ZVCPopupWarfareInfo>
{
    public ZVCUIComStateButton m_BtnClose = null!;

    public override string MenuName => "WarfareInfo";

    public void Open() => UIOpened();

    protected override void InitUI() => ZVCUtil.SetBindFunction(m_BtnClose, Close);
}
