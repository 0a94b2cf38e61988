/*
 * Shows the next limit break of a unit and works out whether the player can pay for it. SetData
 * finds the next step and clears the choice; UpdateResource then draws the duplicate slots, and
 * UpdateCosts the items, credits and button. Cost, Duplicates and Substitutes are derived from the
 * target, its step and the choice at each reading, so those fields must be set before a redraw.
 * The other part of the class changes the choice and sends the request through the callback given
 * to Init.
 */
using static Veltrane.Model.ZVMUnitLimitBreakManager;

namespace Veltrane.Client;

/// <summary>
/// A unit's next limit break or transcendence: what it brings and what it takes. Items stand in for each duplicate that is not chosen.
/// The unit's file embeds the same panel.
/// </summary>
public sealed partial class ZVCUILabLimitBreak : Component
{
    ZVMUnitData? m_targetUnitData;
    /// <summary>
    /// Null when the unit has no further step; Cost is then null, and Duplicates is 0.
    /// </summary>
    ZVMLimitBreakTemplet? m_targetLBTemplet;
    List<long> m_lstSelectedUnit = [];
    OnTryLimitBreak? dOnTryLimitBreak;

    public LimitBreakPreview m_Preview = null!;
    public SceneObject m_objLimitBreakCost = null!;
    public ZVCUIItemCostSlot m_lbRequiredLevel = null!;
    public List<ZVCUIUnitSelectListSlot> m_lstUISelectSlot = [];
    public List<ZVCUIItemCostSlot> m_lstSubstituteItemUI = [];
    public SceneObject m_objSubstitutes = null!;
    public Label m_lbCreditRequired = null!;
    public ZVCUIComStateButton m_csbtnLimitBreak = null!;
    public Label m_lbLimitBreak = null!;
    public ZVCUIComStateButton m_csbtnInformation = null!;

    /// <summary>Duplicates who serve in a squad are left out of the list, in place of being shown as taken.</summary>
    public bool m_bHideDeckedUnit;

    public delegate void OnTryLimitBreak(long targetUnitUID, List<long> lstConsumedUnit);

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    ZVMLimitBreakItemTemplet? Cost => m_targetLBTemplet is null ? null : GetLBSubstituteItemInfo(m_targetUnitData);

    int Duplicates => m_targetLBTemplet?.m_iUnitRequirement ?? 0;

    /// <summary>
    /// Each item's count is multiplied by the number of missing duplicates: with 3 needed, 1 chosen
    /// and a count of 20, the price is 40. Once enough duplicates are chosen, the list is empty.
    /// </summary>
    List<(int ItemID, int Count)> Substitutes =>
        Duplicates > m_lstSelectedUnit.Count && Cost is { } cost
            ? [.. cost.m_lstRequiredItem.Select(item => (item.itemID, item.count * (Duplicates - m_lstSelectedUnit.Count)))]
            : [];

    public void Init(OnTryLimitBreak onTryLimitBreak)
    {
        dOnTryLimitBreak = onTryLimitBreak;
        m_lstUISelectSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_csbtnLimitBreak, OnClickLimitBreak);
        ZVCUtil.SetBindFunction(
            m_csbtnInformation,
            static () => ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_INFORMATION", "SI_DP_LIMITBTEAK_INFO")
        );
    }

    /// <summary>The choice of duplicates begins anew.</summary>
    public void SetData(ZVMUnitData? unitData)
    {
        var status = GetUnitLimitbreakStatus(unitData);
        // Cleanup passes null, so a missing unit has to give a status without a step; the lookup
        // below reads the unit's level whenever there is one.
        var hasStep =
            status is not (UnitLimitBreakStatus.Invalid or UnitLimitBreakStatus.LimitBreakMax or UnitLimitBreakStatus.TranscendenceMax);
        (m_targetUnitData, m_lstSelectedUnit) = (unitData, []);
        m_targetLBTemplet = hasStep ? GetLBInfo(unitData!.m_LimitBreakLevel + 1) : null;
        m_Preview.SetData(unitData, m_targetLBTemplet);
        m_objLimitBreakCost.SetActive(hasStep);
        m_lbLimitBreak.Text = ZVCStringTable.GetString(
            status >= UnitLimitBreakStatus.CanTranscendence ? "SI_PF_TRANSCEND" : "SI_PF_BREAK_LIMIT"
        );
        if (m_targetLBTemplet is { } next)
        {
            m_lbRequiredLevel.SetData(ZVMMain.IMI_UNIT_LEVEL, next.m_iRequiredLevel, unitData!.m_UnitLevel);
        }

        // Comes last because slots and costs are read from the fields set above.
        UpdateResource();
    }

    /// <summary>
    /// Leaves the slots and the chosen duplicates as they are, and works out afresh what the player
    /// can afford.
    /// </summary>
    public void OnInventoryChange() => UpdateCosts();

    public void Cleanup() => SetData(null);

    void UpdateResource()
    {
        foreach (var (place, slot) in m_lstUISelectSlot.Index())
        {
            slot.Object.SetActive(place < Duplicates);
            // A place beyond the choice gives UID 0, which is expected to match no unit, so the
            // slot invites a pick. With 2 duplicates needed and 1 chosen, the first slot shows the
            // unit, the second is open and a third is hidden.
            if (User?.m_ArmyData.GetUnitFromUID(m_lstSelectedUnit.ElementAtOrDefault(place)) is { } unit)
            {
                slot.SetData(unit, ZVMDeckIndex.None, false, (_, _, _, _, _) => OnSlotClicked());
                slot.SetSlotState(ZVCUnitSortSystem.eUnitState.NONE);
            }
            else
            {
                slot.SetSelectResource(false, (_, _, _, _, _) => OnSlotClicked());
            }
        }

        UpdateCosts();
    }

    void UpdateCosts()
    {
        Bill.Show(m_lstSubstituteItemUI, Substitutes);
        m_objSubstitutes.SetActive(Substitutes.Count > 0);
        Bill.ShowPrice(m_lbCreditRequired, Cost?.m_CreditReq ?? 0);
        // The same check runs again on the click, where its code decides what the player is told.
        m_csbtnLimitBreak.SetLock(CanLimitBreak() != ZVM_ERROR_CODE.NEC_OK);
    }

    ZVM_ERROR_CODE CanLimitBreak()
    {
        // The general check comes first, and the limit break check runs if it passes; the latter
        // takes the user as not null on the strength of that.
        var code = ZVMUnitManager.CanGrowUnit(m_targetUnitData, User);
        return code == ZVM_ERROR_CODE.NEC_OK
            ? ZVMUnitLimitBreakManager.CanLimitBreak(User!, m_targetUnitData, m_lstSelectedUnit, out _)
            : code;
    }
}
