/*
 * Shows what a level-up, upgrade or limit break changes and costs, and asks for a last
 * confirmation. Open fills the sections from the record's ship and a preview of its step, switches
 * them on or off by repair state, and keeps the caller's action. InitUI binds the OK button to
 * hand that action to CloseThen. The popup sends nothing itself; the request is up to the action
 * it was given.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUIShipInfoRepair;
using SkillStatus = Veltrane.Client.ZVCUIShipSkillSlot.eShipSkillSlotStatus;

namespace Veltrane.Client;

/// <summary>The last look at a step of a ship's growth and its price.</summary>
[ScreenLayout("AB_UI_ZVM_UI_HANGAR", "ZVM_UI_POPUP_HANGAR_SHIPYARD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIHangarShipyardPopup : Popup<ZVCUIHangarShipyardPopup>
{
    Action? dOnConfirm;

    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public GrowthRow m_Level = null!;
    public SceneObject m_objStats = null!;
    public List<GrowthRow> m_lstStat = [];
    public ZVCUIHangarShipyardUpgrade m_Upgrade = null!;
    public SceneObject m_objSkills = null!;
    public List<ZVCUIShipSkillSlot> m_PrevSkillSlot = [];
    public List<ZVCUIShipSkillSlot> m_NextSkillSlot = [];
    public SceneObject m_objLimitBreak = null!;
    public Label m_lbGradeBefore = null!;
    public Label m_lbGradeAfter = null!;
    public Label m_lbNewModule = null!;
    public ModuleSteps m_ModulesBefore = null!;
    public ModuleSteps m_ModulesAfter = null!;
    public Label m_lbMaterials = null!;
    public ZVCUISlot m_CostShipSlot = null!;
    public List<ZVCUIItemCostSlot> m_lstCost = [];
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    public override string MenuName => GetString("SI_DP_POPUP_MENU_NAME_SHIPYARD_CONFIRM");

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;

    /// <summary>
    /// Does not test whether the step is allowed: the shipyard tab calls it only after the step's
    /// Check has returned NEC_OK.
    /// </summary>
    public void Open(ShipRepairInfo info, Action onConfirm)
    {
        // The preview is taken once, so that level, stats and skills all compare the same two
        // ships.
        var (before, after, state) = (info.ShipData, info.Step.Preview(), info.eRepairState);
        var name = ZVMUnitTempletBase.Find(before.m_UnitID)?.GetUnitName();
        dOnConfirm = onConfirm;
        m_lbTitle.Text = GetString(TitleKeyOf(state));
        m_lbDesc.Text = state switch
        {
            RepairState.LimitBreak => GetString("SI_DP_SHIP_LIMITBREAK_POPUP_DESC"),
            RepairState.Upgrade => name + GetString("SI_DP_HANGAR_SHIPYARD_POPUP_DESC_UPGRADE"),
            _ => name + GetString("SI_DP_HANGAR_SHIPYARD_POPUP_DESC_LEVEL_UP"),
        };
        // Sections are filled even when they stay hidden, so the calls below must cope with a step
        // of another kind; a level-up passes through CompareModules too.
        m_Level.Object.SetActive(state == RepairState.LevelUp);
        m_Level.SetData(before.m_UnitLevel, after.m_UnitLevel);
        m_objStats.SetActive(state == RepairState.LevelUp);
        ShipStats.Compare(m_lstStat, before, after);
        m_Upgrade.UpdateShipData(info);
        m_objSkills.SetActive(state == RepairState.Upgrade);
        CompareSkills(before, after);
        m_objLimitBreak.SetActive(state == RepairState.LimitBreak);
        CompareModules(before.m_LimitBreakLevel);
        ShowCosts(info);
        UIOpened();
    }

    protected override void InitUI()
    {
        foreach (var slot in m_PrevSkillSlot.Concat(m_NextSkillSlot))
        {
            slot.Init(null, bCallToolTip: true);
        }

        m_CostShipSlot.Init();
        // The lambda reads dOnConfirm at the press, not now, so this one binding serves each later
        // Open with the action given there.
        Bind(m_btnOk, () => CloseThen(dOnConfirm), HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
    }

    void CompareSkills(ZVMUnitData before, ZVMUnitData after)
    {
        // Zip pairs the slots by position and ends with the shorter list; a slot beyond that keeps
        // its state.
        foreach (var (index, (previous, next)) in m_PrevSkillSlot.Zip(m_NextSkillSlot).Index())
        {
            var (old, skill) = (before.GetShipSkillTempletByIndex(index), after.GetShipSkillTempletByIndex(index));
            previous.Object.SetActive(old is not null);
            previous.SetData(old);
            next.Object.SetActive(skill is not null);
            // A skill without a predecessor is NEW, the same templet in both forms is NONE, and a
            // different one is ENHANCE. A slot without a next skill still gets a status, but is
            // hidden by the line above.
            next.SetData(
                skill,
                old is null ? SkillStatus.NEW
                    : old == skill ? SkillStatus.NONE
                    : SkillStatus.ENHANCE
            );
        }
    }

    /// <summary>
    /// Takes the count before the step: with 1 limit break, the grades read 1 and 2, and module 2
    /// is announced as unlocked.
    /// </summary>
    void CompareModules(int limitBreaks)
    {
        m_lbGradeBefore.Text = GetString("SI_DP_SHIP_LIMITBREAK_GRADE", limitBreaks);
        m_lbGradeAfter.Text = GetString("SI_DP_SHIP_LIMITBREAK_GRADE", limitBreaks + 1);
        m_lbNewModule.Text = GetString("SI_DP_SHIP_LIMITBREAK_GRADE_COMMANDMODULE_UNLOCK", limitBreaks + 1);
        m_ModulesBefore.SetData(limitBreaks);
        m_ModulesAfter.SetData(limitBreaks + 1);
    }

    void ShowCosts(ShipRepairInfo info)
    {
        m_lbMaterials.Text = GetString(
            info.eRepairState == RepairState.LevelUp
                ? "SI_DP_HANGAR_SHIPYARD_POPUP_LEVEL_UP_MISC_TEXT"
                : "SI_DP_HANGAR_SHIPYARD_POPUP_UPGRADE_MISC_TEXT"
        );
        // Hides the slot when the army has no ship under the chosen UID, so steps that use up no
        // ship need no case of their own.
        ShowCostShip(m_CostShipSlot, info.m_SelectedCostShipUID);
        m_CostShipSlot.SetOnClickAction(ZVCUISlot.SlotClickType.Tooltip);
        // The record's material list leaves credits out, so they are put back here, in first place
        // and only if there are any: 500 credits and two materials make three entries.
        List<(int, int)> credits = info.iNeedCredit > 0 ? [(ZVMMain.IMI_CREDIT, info.iNeedCredit)] : [];
        Bill.Show(m_lstCost, [.. credits, .. info.dicMaterialList]);
    }
}
