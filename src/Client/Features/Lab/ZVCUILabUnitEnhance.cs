/*
 * Runs the panel on which a target unit is fed with others. Init binds the buttons and must come
 * first; SetData then sets the target, draws its bars and power, and empties the selection. Every
 * change of the materials goes through UpdateUnitSlots, which stores the new list and redraws
 * slots, price and locks from it. Enhance checks the selection and sends the request. Bars and
 * power are drawn in SetData alone, so a changed unit needs another call to it.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>Feeds other units to a unit, for experience in its six main stats.</summary>
public sealed partial class ZVCUILabUnitEnhance : Component
{
    /// <summary>
    /// Null before SetData and after Cleanup, so each action that needs a target tests it.
    /// </summary>
    ZVMUnitData? m_targetUnitData;
    /// <summary>
    /// Uids in slot order. The list is replaced as a whole and not edited in place here, since the
    /// slots' click handlers hold on to the list they were drawn from.
    /// </summary>
    List<long> m_currentSlotUIDList = [];
    Action? dOnAutoSelectPlayVoice;

    /// <summary>By stat type.</summary>
    public List<ZVCUIComStatEnhanceBar> m_lstExpBar = [];
    public List<ZVCUISlot> m_lstObjUnitSlot = [];

    /// <summary>Covers the materials of a unit that they could not help.</summary>
    public SceneObject m_objFull = null!;
    public Label m_txtPower = null!;
    public Label m_lbCost = null!;
    public ZVCUIComStateButton m_csbtnDetail = null!;
    public ZVCUIComStateButton m_sbtnAutoSelect = null!;
    public ZVCUIComStateButton m_sbtnClear = null!;
    public ZVCUIComStateButton m_sbtnEnhance = null!;

    /// <summary>The unit's power when the last request left.</summary>
    public int PowerBefore { get; private set; }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public void Init(Action onAutoSelected)
    {
        dOnAutoSelectPlayVoice = onAutoSelected;
        m_lstObjUnitSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_sbtnAutoSelect, OnBtnAutoSelect);
        ZVCUtil.SetBindFunction(m_sbtnClear, ClearAllFeedUnitSlots);
        ZVCUtil.SetBindFunction(m_sbtnEnhance, Enhance);
        ZVCUtil.SetBindFunction(m_csbtnDetail, OnBtnDetail);
    }

    /// <summary>The choice of materials begins anew.</summary>
    public void SetData(ZVMUnitData? unitData)
    {
        // Set before the slots are redrawn below, because the role notices and the lock on the
        // enhance button read it.
        m_targetUnitData = unitData;
        ZVCPopupUnitInfoDetail.CheckInstanceAndClose();
        foreach (var (stat, bar) in m_lstExpBar.Index())
        {
            // A bar's position is its stat's enum value: bar 2 shows the stat numbered 2, so the
            // bars must stand in enum order.
            bar.SetData(unitData, (ZVM_STAT_TYPE)stat);
        }

        // No unit counts as not full, which takes the cover off and shows the buttons.
        var isFull = unitData is not null && ZVMEnhanceManager.CheckUnitFullEnhance(unitData);
        m_objFull.SetActive(isFull);
        m_sbtnAutoSelect.Object.SetActive(!isFull);
        m_sbtnClear.Object.SetActive(!isFull);
        m_txtPower.Text = unitData is null ? "" : $"{GrowthFigures.PowerOf(unitData):N0}";
        ClearAllFeedUnitSlots();
    }

    public void Cleanup() => SetData(null);

    public void ClearAllFeedUnitSlots() => UpdateUnitSlots([]);

    public void UpdateRequiredCredit() => Bill.ShowPrice(m_lbCost, ZVMEnhanceManager.CalculateCreditCost(m_currentSlotUIDList));

    void UpdateUnitSlots(List<long> materials)
    {
        // Stored first, because UpdateRequiredCredit reads the field and not the parameter.
        m_currentSlotUIDList = materials;
        foreach (var (place, slot) in m_lstObjUnitSlot.Index())
        {
            // Places past the end of the list ask for uid 0. A slot whose uid finds no unit is
            // drawn empty and opens the list when clicked.
            var unit = Material(materials.ElementAtOrDefault(place));
            if (unit is null)
            {
                slot.SetEmptyMaterial((_, _) => OpenMaterialList());
            }
            else
            {
                // A click takes this unit out and redraws everything, so later units move up:
                // clicking b in [a, b, c] leaves [a, c].
                slot.SetUnitData(unit, false, true, false, (_, _) => UpdateUnitSlots(materials.FindAll(uid => uid != unit.m_UnitUID)));
            }

            // Set for empty slots as well, where HasTargetRole(null) is false; otherwise the
            // notice of a removed unit would stay.
            slot.SetTopNotice(ZVCStringTable.GetString("SI_PF_LAB_SAME_ROLE"), HasTargetRole(unit));
        }

        UpdateRequiredCredit();
        m_sbtnClear.SetLock(materials.Count == 0);
        m_sbtnEnhance.SetLock(materials.Count == 0 || GrowthCandidates.CanSelectUnit(m_targetUnitData) != NEC_OK);
    }

    void OnBtnDetail()
    {
        if (ZVCPopupUnitInfoDetail.IsInstanceOpen)
        {
            ZVCPopupUnitInfoDetail.CheckInstanceAndClose();
        }
        else if (m_targetUnitData is { } unit)
        {
            ZVCPopupUnitInfoDetail.InstanceOpen(unit, ZVCPopupUnitInfoDetail.UnitInfoDetailType.lab, null);
        }
    }

    /// <summary>
    /// Only the first obstacle is reported, in the order target, permission to grow, credit,
    /// materials.
    /// </summary>
    void Enhance()
    {
        var cost = ZVMEnhanceManager.CalculateCreditCost(m_currentSlotUIDList);
        if (m_targetUnitData is null)
        {
            Prompts.Tell("SI_DP_ENHANCE_NEED_SET_TARGET_UNIT");
        }
        else if (ZVMUnitManager.CanGrowUnit(m_targetUnitData, User) is not NEC_OK and var refusal)
        {
            ZVCPopupMessageManager.AddPopupMessage(refusal);
        }
        else if (!Bill.CanPay((ZVMMain.IMI_CREDIT, cost)))
        {
            Bill.OfferMissing((ZVMMain.IMI_CREDIT, cost));
        }
        else if (m_currentSlotUIDList.Count == 0)
        {
            Prompts.Tell("SI_DP_ENHANCE_NEED_SET_CONSUME_UNIT");
        }
        else if (m_currentSlotUIDList.TrueForAll(IsDismissibleUnit))
        {
            Send_ENHANCE_UNIT_REQ();
        }
        else
        {
            Prompts.AskForGood("SI_DP_ENHANCE_INCLUDE_HIGH_RARITY_AND_LEVEL", Send_ENHANCE_UNIT_REQ, Cancel);
        }
    }

    /// <summary>
    /// Declining costs the player the whole selection, not just the valuable units.
    /// </summary>
    void Cancel()
    {
        ClearAllFeedUnitSlots();
        Prompts.Tell("SI_DP_ENHANCE_CANCELED");
    }

    void Send_ENHANCE_UNIT_REQ()
    {
        // Tested again because the player's answer to the prompt comes later than the checks in
        // Enhance. The uids, too, are those selected at that moment.
        if (m_targetUnitData is { } unit)
        {
            PowerBefore = GrowthFigures.PowerOf(unit);
            ZVCPacketSender.Send_ZVMPacket_ENHANCE_UNIT_REQ(unit.m_UnitUID, m_currentSlotUIDList);
        }
    }
}
