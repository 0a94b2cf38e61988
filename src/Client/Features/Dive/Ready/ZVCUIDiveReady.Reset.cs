/*
 * Lets the player pay an item to reset the dives, and shows the time left until the next ticket
 * charge. A click asks for confirmation, Reset sends the request, and the OnRecv for the answer
 * selects the first dive. The charge date comes from Open or from the server's notice.
 * UpdateDiveResetUI redraws everything, while OnFrame has just the time redrawn, about once a
 * second.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// With new coordinates the descent begins anew.
public sealed partial class ZVCUIDiveReady
{
    double m_fPrevUpdateTime;

    /// <summary>UTC.</summary>
    DateTime m_DiveResetTicketChargeDate;

    public SceneObject m_objDiveReset = null!;
    public ZVCUIComStateButton m_csbtnReset = null!;
    public Label m_lbRemainTimeToReset = null!;
    public Image m_imgResetCostIcon = null!;
    public Label m_lbResetCost = null!;

    public void OnRecv(ZVMPacket_DIVE_RESET_TICKET_CHARGE_NOT sPacket)
    {
        m_DiveResetTicketChargeDate = sPacket.nextResetTicketChargeDate;
        UpdateDiveResetUI();
    }

    /// <summary>The item that pays for a reset; the common ones go first.</summary>
    static int GetCurrDiveResetItemID() =>
        Holdings.Count(ZVMMain.IMI_ITEM_MISC_DIVE_COORD_INITIALIZE) == 0
        && Holdings.Count(ZVMMain.IMI_ITEM_MISC_DIVE_COORD_INITIALIZE_FORCE) > 0
            ? ZVMMain.IMI_ITEM_MISC_DIVE_COORD_INITIALIZE_FORCE
            : ZVMMain.IMI_ITEM_MISC_DIVE_COORD_INITIALIZE;

    static void OnClickDiveReset() =>
        ZVCPopupResourceConfirmBox.Instance?.Open(
            GetString("SI_DP_DIVE_RESET"),
            GetString("SI_DP_DIVE_RESET_CONFIRM"),
            GetCurrDiveResetItemID(),
            1,
            Reset
        );

    static void Reset()
    {
        // This is asked on confirmation, not at the click, so it goes by the state at that moment.
        // While a run exists nothing is sent.
        if (User?.m_DiveGameData is not null)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_DIVE_ALREADY_STARTED);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_DIVE_RESET_REQ();
        }
    }

    void UpdateDiveResetUI()
    {
        // An event dive has no reset. UpdateDiveResetUIOnlyTime goes by this visibility, so it is
        // set first.
        m_objDiveReset.SetActive(m_eventDiveTemplet is null);
        // With 0 of the common item and 2 of the FORCE one, the count shows 2 and the icon
        // follows. With none of either, the common item shows 0.
        m_lbResetCost.Text = $"{Holdings.Count(GetCurrDiveResetItemID())}";
        m_imgResetCostIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(GetCurrDiveResetItemID());
        UpdateDiveResetUIOnlyTime();
    }

    void UpdateDiveResetUIOnlyTime()
    {
        if (m_objDiveReset.ActiveSelf)
        {
            // The server may not have told the next date yet.
            m_lbRemainTimeToReset.Text = ZVCSynchronizedTime.IsFinished(m_DiveResetTicketChargeDate)
                ? ""
                : GetString("SI_DP_DIVE_REMAIN_TIME_TO_RESET", ZVCUtilString.GetRemainTimeString(m_DiveResetTicketChargeDate, 2));
        }
    }
}
