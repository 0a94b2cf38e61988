/*
 * Handles the two random options of a piece: refining raises the precision of one, changing rolls
 * another stat that must then be confirmed. m_iSelectOptionIdx, counted from 1, says which option
 * the buttons act on. ShowOptions first makes sure the selection suits the current tab, then draws
 * the slots, locks and bill from it. The click handlers check payment or permission and send
 * requests; they do not alter the piece themselves.
 */
namespace Veltrane.Client;

// Refining an option, and changing it for another.
public sealed partial class ZVCUIForgeTuning
{
    public ZVCUIComStateButton m_btnZVM_UI_FACTORY_TUNING_BUTTON_PRECISION = null!;
    public ZVCUIComStateButton m_btnZVM_UI_FACTORY_TUNING_BUTTON_CHANGE = null!;
    public ZVCUIComStateButton m_btnZVM_UI_FACTORY_TUNING_BUTTON_OK = null!;
    public ZVCUIComStateButton m_ZVM_UI_FACTORY_TUNING_OPTION_CHANGE_LIST_BUTTON = null!;
    public SceneObject m_ZVM_UI_FACTORY_TUNING_OPTION_CHANGE_WARNING = null!;

    /// <summary>
    /// A rolled option waits to be confirmed for this very piece and option; the other option may
    /// have none.
    /// </summary>
    bool IsOptionChangePossible => User.RolledOption(m_LeftEquipUID, m_iSelectOptionIdx) is not null;

    /// <summary>
    /// Options count from 1 and slots from 0, so the selection must be at least 1 when this is
    /// read.
    /// </summary>
    ZVCUIForgeTuningOptionSlot SelectedSlot => m_ZVM_UI_FACTORY_TUNING_OPTION_SLOT[m_iSelectOptionIdx - 1];

    /// <param name="orgData">The piece as it was.</param>
    /// <param name="changedSlotNum">The option that has become perfect, or -1.</param>
    public void DoAfterRefine(ZVMEquipItemData orgData, int changedSlotNum)
    {
        // Hands the slot the precision from before the refinement, not the one the piece has now.
        SelectedSlot.SetPrecisionRate(orgData.PrecisionOf(m_iSelectOptionIdx));
        SetEffect(TuningEffect.Perfected, changedSlotNum);
    }

    /// <summary>
    /// A group with a single stat has nothing to change to, and a missing group counts as
    /// unchangeable too.
    /// </summary>
    static bool IsChangeable(ZVMEquipItemData piece, int option) => piece.GroupOf(option) is { Count: > 1 };

    void InitOptions()
    {
        foreach (var (i, slot) in m_ZVM_UI_FACTORY_TUNING_OPTION_SLOT.Index())
        {
            // The foreach variable is new in each round, so every toggle keeps its own number.
            ZVCUtil.SetToggleValueChangedDelegate(slot.m_tgl, _ => SelectTuningOption(i + 1));
        }

        Bind(m_btnZVM_UI_FACTORY_TUNING_BUTTON_PRECISION, OnClickRefine);
        Bind(m_btnZVM_UI_FACTORY_TUNING_BUTTON_CHANGE, OnClickOptionChange);
        Bind(m_btnZVM_UI_FACTORY_TUNING_BUTTON_OK, OnClickOptionConfirm);
        Bind(m_ZVM_UI_FACTORY_TUNING_OPTION_CHANGE_LIST_BUTTON, static (piece, _) => OpenOptionList(piece));
    }

    static void OpenOptionList(ZVMEquipItemData piece) =>
        ZVCPopupEquipOptionList.Instance?.Open(piece, GetOptionState(piece), ZVCUtilString.GET_STRING_SETOPTION_CHANGE_NOTICE);

    /// <summary>Bits: 1 where the first option can be changed, 2 where the second can.</summary>
    static int GetOptionState(ZVMEquipItemData piece) => (IsChangeable(piece, 1) ? 1 : 0) | (IsChangeable(piece, 2) ? 2 : 0);

    /// <summary>
    /// Refining keeps the stat and so needs just a group, while changing needs a second stat in it.
    /// </summary>
    bool Offers(ZVMEquipItemData piece, int option) =>
        m_ZVC_TUNING_TAB == ZVC_TUNING_TAB.NTT_PRECISION ? piece.GroupOf(option) is not null : IsChangeable(piece, option);

    void SelectTuningOption(int option)
    {
        m_iSelectOptionIdx = option;
        Redraw();
    }

    void ShowOptions(ZVMEquipItemData piece, ZVMEquipTemplet kind, bool bForce)
    {
        // A redraw keeps the player's selection as long as the tab offers it. Otherwise the first
        // option is preferred; option 2 is the fallback even if it is not offered, and hasWork
        // then locks the buttons.
        if (bForce || !Offers(piece, m_iSelectOptionIdx))
        {
            m_iSelectOptionIdx = Offers(piece, 1) ? 1 : 2;
        }

        foreach (var (i, slot) in m_ZVM_UI_FACTORY_TUNING_OPTION_SLOT.Index())
        {
            slot.SetData(m_ZVC_TUNING_TAB, i, piece, isOffered: Offers(piece, i + 1), isSelected: i + 1 == m_iSelectOptionIdx);
        }

        var refines = m_ZVC_TUNING_TAB == ZVC_TUNING_TAB.NTT_PRECISION;
        var isPerfect = piece.PrecisionOf(m_iSelectOptionIdx) >= ZVMEquipTuningManager.MAX_PRECISION;
        // Perfect precision blocks refining alone; such an option can still be changed for
        // another.
        var hasWork = Offers(piece, m_iSelectOptionIdx) && !(refines && isPerfect);
        m_ZVM_UI_FACTORY_TUNING_OPTION_CHANGE_WARNING.SetActive(hasWork);
        m_btnZVM_UI_FACTORY_TUNING_BUTTON_PRECISION.SetLock(!hasWork);
        m_btnZVM_UI_FACTORY_TUNING_BUTTON_CHANGE.SetLock(!hasWork);
        // Independent of hasWork, because confirming depends on a roll already made and not on
        // whether another is possible.
        m_btnZVM_UI_FACTORY_TUNING_BUTTON_OK.SetLock(!IsOptionChangePossible);
        ShowBill(
            !hasWork ? []
            : refines ? FactoryPrices.OfRefine(User, kind)
            : FactoryPrices.OfOptionChange(User, kind)
        );
    }

    void OnClickRefine(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        if (Bill.Check(FactoryPrices.OfRefine(User, kind)))
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_TUNING_REFINE_REQ(piece.m_ItemUid, m_iSelectOptionIdx);
        }
    }

    void OnClickOptionChange(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        // Payment is checked first, so MayChange is not asked when the bill fails.
        if (Bill.Check(FactoryPrices.OfOptionChange(User, kind)) && MayChange(piece))
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_TUNING_STAT_CHANGE_REQ(piece.m_ItemUid, m_iSelectOptionIdx);
        }
    }

    void OnClickOptionConfirm(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        var format = ZVCUtilString.GET_STRING_FORGE_TUNING_CONFIRM_DESC_TWO_PARAM;
        // Puts the present and the rolled stat side by side in the question, since confirming
        // replaces the one with the other.
        var question = string.Format(format, SelectedSlot.GetStatText(before: true), SelectedSlot.GetStatText(before: false));
        ZVCPopupOKCancel.OpenOKCancelBox(ZVCUtilString.GET_STRING_FORGE_TUNING_CONFIRM_TITLE, question, SendOptionConfirmPacket);

        void SendOptionConfirmPacket()
        {
            // Asked when the player agrees, not when the box opens, as the state of the piece may
            // have changed in between.
            if (MayChange(piece))
            {
                ZVCPacketSender.Send_ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_REQ(piece.m_ItemUid, m_iSelectOptionIdx);
            }
        }
    }
}
