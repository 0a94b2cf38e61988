/*
 * Takes the player from choosing duplicates to confirming a limit break. OnSlotClicked opens the
 * picker, and OnConsumeUnitSelected stores the choice and redraws the costs. OnClickLimitBreak
 * checks the conditions and either explains what is missing or goes on to RunLimitBreak, with a
 * question in between if a chosen unit has limit breaks of its own. RunLimitBreak lists the whole
 * price and calls the owner's callback once the player agrees.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// Choosing the duplicates, and the questions before they are used up.
public sealed partial class ZVCUILabLimitBreak
{
    /// <summary>Whether the unit has limit breaks of its own, which would be lost.</summary>
    static bool CheckConsumedUnit(long unitUID) => User?.m_ArmyData.GetUnitFromUID(unitUID)?.m_LimitBreakLevel is null or > 0;

    static bool CheckSelectedUnitWarning(long selectUID, List<long> selectedList, out string msg)
    {
        // The picker warns when this text isn't empty. A unit at limit break level 0 gives no
        // text; level 1 does, and so does a unit that can't be found, because CheckConsumedUnit
        // counts null as a yes.
        msg = CheckConsumedUnit(selectUID) ? GetString("SI_DP_LIMITBREAK_SELECT_HIGH_GRADE") : "";
        return msg.Length > 0;
    }

    void OnSlotClicked()
    {
        if (m_targetUnitData is not { } target || m_targetLBTemplet is null)
        {
            return;
        }

        // The present choice is passed along, so the picker opens with it.
        var options = SparePicker.MakeMaterialOptions(Duplicates, m_lstSelectedUnit);
        options.m_SortOptions.bHideDeckedUnit = m_bHideDeckedUnit;
        // The target can't be used up for its own limit break.
        options.m_SortOptions.setExcludeUnitUID = [target.m_UnitUID];
        options.m_SortOptions.AdditionalExcludeFilterFunc = unit => target.IsSameBaseUnit(unit.m_UnitID);
        options.strEmptyMessage = GetString("SI_DP_LIMITBREAK_NO_EXIST_CONSUME_UNIT");
        options.dOnSelectedUnitWarning = CheckSelectedUnitWarning;
        options.dOnSlotSetData = static (slot, unit, _) =>
            (slot as ZVCUIUnitSelectListSlot)?.SetContractedUnitMark(unit?.fromContract == true);
        SparePicker.Open(options, OnConsumeUnitSelected);
    }

    void OnConsumeUnitSelected(List<long> selectedList)
    {
        SparePicker.Close();
        m_lstSelectedUnit = selectedList;
        // Redraws slots and costs without SetData, which would empty the choice just made.
        UpdateResource();
    }

    void OnClickLimitBreak()
    {
        if (Cost is not { } cost)
        {
            return;
        }

        var code = CanLimitBreak();
        switch (code)
        {
            // Must stand before the plain NEC_OK case, which would otherwise take these units
            // without asking.
            case NEC_OK when m_lstSelectedUnit.Exists(CheckConsumedUnit):
                Prompts.AskForGood("SI_DP_LIMITBREAK_INCLUDE_HIGH_GRADE", RunLimitBreak, CancelChoice);
                break;
            case NEC_OK:
                RunLimitBreak();
                break;
            case NEC_FAIL_INSUFFICIENT_CREDIT:
                Bill.OfferMissing((ZVMMain.IMI_CREDIT, cost.m_CreditReq));
                break;
            case NEC_FAIL_INSUFFICIENT_ITEM:
                // Offers the items for the duplicates still missing, not for the full requirement.
                Bill.OfferMissing(Substitutes);
                break;
            case NEC_FAIL_WARFARE_DOING or NEC_FAIL_DIVE_DOING:
                ZVCPopupMessageManager.AddPopupMessage(code);
                break;
            default:
                ZVCPopupOKCancel.OpenOKBox(code);
                break;
        }
    }

    void CancelChoice()
    {
        // Declining drops the whole choice, so items stand in for all duplicates again.
        m_lstSelectedUnit = [];
        UpdateResource();
        Prompts.Tell("SI_DP_LIMITBREAK_CANCELED");
    }

    void RunLimitBreak()
    {
        // Checked again because this may run later, as the answer to the question about valuable
        // duplicates.
        if (m_targetUnitData is not { } target || Cost is not { } cost)
        {
            return;
        }

        var transcends = ZVMUnitLimitBreakManager.GetUnitLimitbreakStatus(target) == UnitLimitBreakStatus.CanTranscendence;
        ZVCPopupResourceConfirmBox.Instance?.OpenItemSlotList(
            GetString("SI_DP_NOTICE"),
            GetString(transcends ? "SI_DP_LIMITBREAK_CONFIRM_AWAKEN" : "SI_DP_LIMITBREAK_CONFIRM"),
            MakeSlotData(cost),
            () => dOnTryLimitBreak?.Invoke(target.m_UnitUID, m_lstSelectedUnit),
            null,
            true
        );
    }

    /// <summary>
    /// Lists units first, then credits, then items. If two duplicates are needed and one is chosen,
    /// that is one unit, the credits and the items for one missing duplicate.
    /// </summary>
    List<ZVCUISlot.SlotData> MakeSlotData(ZVMLimitBreakItemTemplet cost) =>
        [
            .. m_lstSelectedUnit.Select(static uid => ZVCUISlot.SlotData.MakeUnitData(User?.m_ArmyData.GetUnitFromUID(uid))),
            ZVCUISlot.SlotData.MakeMiscItemData(ZVMMain.IMI_CREDIT, cost.m_CreditReq),
            .. Substitutes.Select(static item => ZVCUISlot.SlotData.MakeMiscItemData(item.ItemID, item.Count)),
        ];
}
