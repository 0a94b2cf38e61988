namespace Veltrane.Client;

/// <summary>Who has a place and who would take it, side by side.</summary>
[ScreenLayout("ab_ui_zvm_ui_unit_change_popup", "ZVM_UI_UNIT_CHANGE_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIUnitSelectListChangePopup : Popup<ZVCUIUnitSelectListChangePopup>
{
    Action? dOnOK;

    public ZVCUIComStateButton m_cbtnOK = null!;
    public ZVCUIComStateButton m_cbtnCancel = null!;
    public ZVCUIUnitSelectListSlot m_slotBefore = null!;
    public ZVCUIUnitSelectListSlot m_slotAfter = null!;

    /// <summary>The first of each side is the leader skill's.</summary>
    public List<ZVCUISkillSlot> m_listSkillInfoBefore = [];
    public List<ZVCUISkillSlot> m_listSkillInfoAfter = [];
    public StatComparison m_statCount = null!;
    public StatComparison m_statHP = null!;
    public StatComparison m_statATK = null!;
    public StatComparison m_statDEF = null!;

    public override string MenuName => "유닛 변경 확인";

    public void Open(
        ZVMUnitData? beforeUnit,
        ZVMDeckIndex beforeUnitDeckIndex,
        ZVMUnitData? afterUnit,
        ZVMDeckIndex afterUnitDeckIndex,
        Action? onOK,
        bool bEnableShowBan = false,
        bool bEnableShowUpUnit = false
    )
    {
        if (beforeUnit is null || afterUnit is null)
        {
            Log.Error("[UnitSelectListChangePopup] UnitData is null");
            return;
        }

        dOnOK = onOK;
        var (before, after) = (GetUnitStat(beforeUnit), GetUnitStat(afterUnit));
        m_statCount.Show(before.Count, after.Count);
        m_statHP.Show(before.HP, after.HP);
        m_statATK.Show(before.Attack, after.Attack);
        m_statDEF.Show(before.Defence, after.Defence);
        SetSkillInfo(beforeUnit, m_listSkillInfoBefore);
        SetSkillInfo(afterUnit, m_listSkillInfoAfter);
        Fill(m_slotBefore, beforeUnit, beforeUnitDeckIndex);
        Fill(m_slotAfter, afterUnit, afterUnitDeckIndex);
        UIOpened();

        void Fill(ZVCUIUnitSelectListSlot card, ZVMUnitData unit, ZVMDeckIndex deck)
        {
            card.SetEnableShowBan(bEnableShowBan);
            card.SetEnableShowUpUnit(bEnableShowUpUnit);
            card.SetData(unit, deck, false, null);
        }
    }

    protected override void InitUI()
    {
        Bind(m_cbtnOK, () => CloseThen(Confirm), HotkeyEventType.Confirm);
        Bind(m_cbtnCancel, Close);
    }

    static (int Count, int HP, int Attack, int Defence) GetUnitStat(ZVMUnitData unit)
    {
        if (ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is not { } row)
        {
            return default;
        }

        var stats = new ZVMStatData();
        stats.MakeBaseStat(null, bPvP: false, unit, row.m_StatData, bPure: false, buffUnitLevel: 0, null);
        stats.MakeBaseBonusFactor(unit, ZVCScenManager.CurrentUserData()?.m_InventoryData.EquipItems, null, null);
        return (row.m_RespawnCount, Whole(ZVM_STAT_TYPE.NST_HP), Whole(ZVM_STAT_TYPE.NST_ATK), Whole(ZVM_STAT_TYPE.NST_DEF));

        int Whole(ZVM_STAT_TYPE type) => (int)stats.GetStatBase(type) + (int)stats.GetBaseBonusStat(type);
    }

    static void SetSkillInfo(ZVMUnitData unit, List<ZVCUISkillSlot> cells)
    {
        cells.ForEach(static cell => cell.Object.Hide());
        var (next, stars) = (1, ZVMUnitTempletBase.Find(unit.m_UnitID)?.m_StarGradeMax ?? 0);
        var skills = ZVMUnitSkillManager.GetUnitAllSkillTemplets(unit);
        foreach (var skill in skills.Where(skill => !ZVMUnitSkillManager.IsLockedSkill(skill.m_ID, unit.m_LimitBreakLevel)))
        {
            if (cells.ElementAtOrDefault(skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_LEADER ? 0 : next++) is { } cell)
            {
                cell.Object.Show();
                cell.SetData(skill, skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_HYPER);
                cell.m_cbtnSlot?.PointerDown.RemoveAll();
                cell.m_cbtnSlot?.PointerDown.Add(press =>
                    ZVCUITooltip.Instance?.Open(skill, press.Position, stars, unit.m_LimitBreakLevel)
                );
            }
        }
    }

    void Confirm()
    {
        ZVCSoundManager.PlaySound("FX_UI_DECK_UNIIT_SELECT", 1, 0, 0);
        dOnOK?.Invoke();
    }
}
