/*
 * Shows the present emblem beside the wanted one and runs the caller's action when the player
 * agrees. Open stores the action and fills both panels, with 0 standing for no emblem on either
 * side. The popup changes nothing itself; what OK does is up to the caller.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Asks before an emblem is put on, exchanged or taken off.</summary>
[ScreenLayout("AB_UI_ZVM_UI_FRIEND", "ZVM_UI_POPUP_EMBLEM_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEmblemChangeConfirm : Popup<ZVCPopupEmblemChangeConfirm>
{
    Action? m_dOnClickOK;

    public Label m_lbTitle = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public PointerTriggers m_etBG = null!;
    public ZVCPopupEmblemBigSlot m_ZVCPopupEmblemBigSlotSrc = null!;
    public ZVCPopupEmblemBigSlot m_ZVCPopupEmblemBigSlotDest = null!;
    public SceneObject m_objArrow = null!;

    /// <param name="current">0 for an empty place.</param>
    /// <param name="wanted">0 to empty it.</param>
    public void Open(int current, int wanted, Action onOK)
    {
        m_dOnClickOK = onOK;
        // Wanted is tested first, so taking off wins whatever the current emblem is. With current
        // 5, wanted 0 asks to unequip and wanted 7 to change; with current 0, wanted 7 asks to
        // equip.
        m_lbTitle.Text = GetString(
            wanted == 0 ? "SI_DP_EMBLEM_EQUIPPED_EMBLEM_UNEQUIP_CONFIRM"
            : current == 0 ? "SI_DP_EMBLEM_EQUIP_CONFIRM"
            : "SI_DP_EMBLEM_EQUIPPED_EMBLEM_CHANGE_CONFIRM"
        );
        m_ZVCPopupEmblemBigSlotSrc.Object.SetActive(current != 0);
        m_objArrow.SetActive(current != 0);
        // For an id without an item this leaves the old contents in place, which does not show for
        // 0 because the panel is hidden above.
        m_ZVCPopupEmblemBigSlotSrc.SetData(current);
        if (wanted == 0)
        {
            m_ZVCPopupEmblemBigSlotDest.SetEmpty(GetString("SI_DP_EMBLEM_EQUIPPED_EMBLEM_UNEQUIP"));
        }
        else
        {
            m_ZVCPopupEmblemBigSlotDest.SetData(wanted);
        }

        UIOpened();
    }

    protected override void InitUI()
    {
        m_ZVCPopupEmblemBigSlotSrc.m_ZVCUISlot.Init();
        m_ZVCPopupEmblemBigSlotDest.m_ZVCUISlot.Init();
        // The lambda reads the field when clicked. Passing the field itself would bind the value
        // it had in InitUI and miss the action given to Open.
        Bind(m_csbtnOK, () => CloseThen(m_dOnClickOK), HotkeyEventType.Confirm);
        Bind(m_csbtnCancel, Close);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
    }
}
