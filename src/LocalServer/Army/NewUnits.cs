namespace Veltrane.LocalServer;

/// <summary>Units, ships and operators as they come into a player's hands.</summary>
static class NewUnits
{
    public static ZVMUnitData Unit(ZVMUnitTempletBase templet, long uid) =>
        new(templet.m_UnitID, uid, islock: false, isPermanentContract: false, isSeized: false, fromContract: false);

    public static ZVMOperator Operator(ZVMUnitTempletBase templet, long uid) => new()
    {
        id = templet.m_UnitID,
        uid = uid,
        level = 1,
        mainSkill = ZVMTempletContainer<ZVMOperatorSkillTemplet>.Find(skill => skill.m_OperSkillStrID == templet.GetSkillStrID(0)) is { } skill
            ? new() { id = skill.m_OperSkillID, level = 1 }
            : null,
    };
}
