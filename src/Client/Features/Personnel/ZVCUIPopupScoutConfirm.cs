/*
 * Asks the player to confirm an exchange of pieces for a unit, showing both. Open stores the
 * caller's action and fills the popup; OK closes it and runs that action, while cancel, close and
 * a press on the background only close it.
 */
namespace Veltrane.Client;

[ScreenLayout(ZVCUIPersonnel.ASSET_BUNDLE_NAME, "ZVM_UI_POPUP_UNIT_SCOUT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPopupScoutConfirm : Popup<ZVCUIPopupScoutConfirm>
{
    /// <summary>
    /// Replaced by each Open, so a confirmation belongs to the latest question.
    /// </summary>
    Action? dOnConfirm;

    public Label m_lbTarget = null!;
    public ZVCUIScoutUnitPiece m_Piece = null!;
    public ZVCUIUnitSelectListSlot m_UnitSlot = null!;
    public ZVCUIComStateButton m_btnOK = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public PointerTriggers m_evtBackground = null!;

    public void Open(ZVMPieceTemplet piece, Action onConfirm)
    {
        var unit = ZVMUnitManager.GetUnitTempletBase(piece.m_PieceGetUintId);
        dOnConfirm = onConfirm;
        Object.Show();
        m_Piece.SetData(piece);
        m_UnitSlot.SetData(unit, 1, bEnableLayoutElement: false, null);
        // The templet may be null, in which case the text is built without a name.
        m_lbTarget.Text = ZVCStringTable.GetString("SI_PF_PERSONNEL_SCOUT_CONFIRM_TEXT", unit?.GetUnitName());
        UIOpened();
    }

    protected override void InitUI()
    {
        m_UnitSlot.Init();
        // The lambda reads dOnConfirm at the press. Handing over the field's value here would bind
        // whatever it held when InitUI ran.
        Bind(m_btnOK, () => CloseThen(dOnConfirm), HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
        Bind(m_btnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_evtBackground, Close);
    }
}
