using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Client;

/// <summary>A unit, ship or operator as it would join: its card, its stats at level 1 and its skills.</summary>
public sealed class CandidateSheet : Component
{
    static readonly ZVM_STAT_TYPE[] UnitStats = [NST_HP, NST_ATK, NST_DEF, NST_CRITICAL, NST_HIT, NST_EVADE];
    static readonly ZVM_STAT_TYPE[] OperatorStats = [NST_HP, NST_ATK, NST_DEF, NST_SKILL_COOL_TIME_REDUCE_RATE];

    public ZVCUIUnitSelectListSlot m_unitCard = null!;
    public ZVCUIShipSelectListSlot m_shipCard = null!;
    public ZVCUIOperatorSelectListSlot m_operatorCard = null!;
    public List<ZVCPopupEquipOptionListSlot> m_lstRow = [];
    public List<ZVCUISkillSlot> m_lstSkillSlot = [];
    public ZVCUIOperatorSkill m_skillMain = null!;

    public void Init()
    {
        m_unitCard.Init();
        m_shipCard.Init();
        m_operatorCard.Init();
    }

    /// <param name="candidate">None hides the sheet.</param>
    public void SetData(ZVMUnitTempletBase? candidate)
    {
        Object.SetActive(candidate is not null);
        if (candidate is null)
        {
            return;
        }

        var (isShip, isOperator) = (candidate.IsShip(), candidate.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR);
        m_unitCard.Object.SetActive(!isShip && !isOperator);
        m_shipCard.Object.SetActive(isShip);
        m_operatorCard.Object.SetActive(isOperator);
        m_skillMain.Object.SetActive(isOperator);
        m_lstSkillSlot.ForEach(static slot => slot.Object.Hide());
        Action<ZVMUnitTempletBase> show =
            isShip ? ShowShip
            : isOperator ? ShowOperator
            : ShowUnit;
        show(candidate);
    }

    static IEnumerable<(string, string)> BaseStats(ZVMUnitTempletBase candidate, IEnumerable<ZVM_STAT_TYPE> types)
    {
        var stats = new ZVMStatData();
        if (ZVMUnitManager.GetUnitStatTemplet(candidate.m_UnitID) is { } templet)
        {
            var unit = ZVMDungeonManager.MakeUnitDataFromID(candidate.m_UnitID, candidate.m_UnitID, 1, 0, 0);
            stats.MakeBaseStat(null, bPvP: false, unit, templet.m_StatData, bPure: false, 0, null);
        }

        return types.Select(type => (ZVCUtilString.GetStatShortName(type), $"{(int)stats.GetStatBase(type)}"));
    }

    static void ExplainOnPress(ZVCUISkillSlot slot, Action<PointerEventData> explain)
    {
        slot.Object.Show();
        slot.m_cbtnSlot?.PointerDown.RemoveAll();
        slot.m_cbtnSlot?.PointerDown.Add(explain);
    }

    void ShowUnit(ZVMUnitTempletBase unit)
    {
        m_unitCard.SetData(unit, 1, bEnableLayoutElement: false, null);
        ShowRows([
            .. BaseStats(unit, UnitStats),
            (ZVCUtilString.GetMoveTypeText(unit.m_bAirUnit), ZVCUtilString.GetAtkTypeText(unit.ShownTargetType)),
        ]);
        foreach (var (i, slot) in m_lstSkillSlot.Take(unit.GetSkillCount()).Index())
        {
            if (ZVMUnitSkillManager.GetUnitSkillTemplet(unit.GetSkillStrID(i), 1) is { } skill)
            {
                slot.SetData(skill, skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_HYPER);
                slot.LockSkill(ZVMUnitSkillManager.IsLockedSkill(skill.m_ID, 0));
                ExplainOnPress(slot, press => ZVCUITooltip.Instance?.Open(skill, press.Position, unit.m_StarGradeMax, 0));
            }
        }
    }

    /// <summary>With the skills of its last upgrade.</summary>
    void ShowShip(ZVMUnitTempletBase ship)
    {
        m_shipCard.SetData(ship, 1, bEnableLayoutElement: false, null);
        ShowRows([.. BaseStats(ship, UnitStats.Take(3))]);
        var best = ZVMShipManager.GetMaxGradeShipTemplet(ship) ?? ship;
        foreach (var (i, slot) in m_lstSkillSlot.Take(best.GetSkillCount()).Index())
        {
            if (ZVMShipSkillManager.GetShipSkillTempletByIndex(best, i) is { } skill)
            {
                slot.SetShipData(skill, bLock: false);
                ExplainOnPress(slot, press => ZVCUITooltip.Instance?.Open(skill, press.Position));
            }
        }
    }

    void ShowOperator(ZVMUnitTempletBase templet)
    {
        var id = templet.m_UnitID;
        m_operatorCard.SetOperatorData(templet, 1, bEnableLayoutElement: false, null);
        ShowRows([
            .. OperatorStats.Select(type => (ZVCUtilString.GetStatShortName(type), ZVCOperatorUtil.GetStatPercentageString(id, 1, type))),
        ]);
        m_skillMain.SetData(ZVCOperatorUtil.GetMainSkill(id), 1);
    }

    void ShowRows(List<(string Name, string Value)> facts)
    {
        foreach (var (i, row) in m_lstRow.Index())
        {
            row.Object.SetActive(i < facts.Count);
            if (i < facts.Count)
            {
                row.SetData(facts[i].Name, facts[i].Value);
            }
        }
    }
}
