namespace Veltrane.Client;

/// <summary>The game's age rating, where the law wants it shown.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX", "ZVM_UI_POPUP_GAME_GRADE_CHECK", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGameGradeCheck : Popup<ZVCPopupGameGradeCheck>
{
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnBG = null!;

    public override string MenuName => "PopupGameGradeCheck";

    public void Open() => UIOpened();

    protected override void InitUI()
    {
        Bind(m_csbtnClose, Close, HotkeyEventType.Confirm);
        Bind(m_csbtnBG, Close);
    }
}
