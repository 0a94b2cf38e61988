namespace Veltrane.Model;

public sealed partial class ZVMUnitTempletBase
{
    public bool IsRearmUnit => BaseUnit is not null && m_RearmGrade > 0 && !IsTrophy();

    public bool ContractEnableByTag => ZVMOpenTagManager.IsOpened(m_BasicOpenTag);

    public bool PickupEnableByTag => ZVMOpenTagManager.IsOpened(m_FirstOpenTag);

    public bool CollectionEnableByTag => ContractEnableByTag || PickupEnableByTag;

    public bool CanBeDraftPickCandidate => IsUnitStyleType()
        && CollectionEnableByTag
        && m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL
        && !m_bMonster
        && CollectionUnitTemplet is not null;

    public bool IsTrophy() => m_ZVM_UNIT_STYLE_TYPE == ZVM_UNIT_STYLE_TYPE.NUST_TRAINER;

    /// <summary>One of the three character styles.</summary>
    public bool IsUnitStyleType() => m_ZVM_UNIT_STYLE_TYPE
        is ZVM_UNIT_STYLE_TYPE.NUST_COUNTER or ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER or ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC;

    public int GetSkillCount() => m_lstSkillStrID.Count;

    /// <summary>The empty text past the last slot.</summary>
    public string GetSkillStrID(int index) => m_lstSkillStrID.ElementAtOrDefault(index) ?? "";

    public int GetSkillIndex(string skillStrID) => m_lstSkillStrID.IndexOf(skillStrID);

    public int GetSkillIndex(int skillID) => GetSkillIndex(ZVMUnitSkillManager.GetSkillStrID(skillID));

    public int GetShipSkillIndex(int skillID) => GetSkillIndex(ZVMShipSkillManager.GetSkillStrID(skillID));

    /// <summary>Whether both are forms of one rearmament line. A trophy is only the same as itself.</summary>
    public bool IsSameBaseUnit(int targetUnit)
    {
        if (targetUnit == m_UnitID)
            return true;

        if (IsTrophy() || Find(targetUnit) is not { } target || target.IsTrophy())
            return false;

        return (m_BaseUnitID != 0 && (m_BaseUnitID == targetUnit || m_BaseUnitID == target.m_BaseUnitID))
            || (target.m_BaseUnitID != 0 && target.m_BaseUnitID == m_UnitID);
    }
}
