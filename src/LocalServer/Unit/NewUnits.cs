namespace Veltrane.LocalServer;

/// <summary>Units, ships and operators as they come into a player's hands.</summary>
static class NewUnits
{
    public static ZVMUnitData Unit(ZVMUnitTempletBase templet, long uid) =>
        new(templet.m_UnitID, uid, islock: false, isPermanentContract: false, isSeized: false, fromContract: false);

    public static ZVMOperator Operator(ZVMUnitTempletBase templet, long uid) =>
        new()
        {
            id = templet.m_UnitID,
            uid = uid,
            level = 1,
            mainSkill = First(ZVCOperatorUtil.GetMainSkill(templet.m_UnitID)?.m_OperSkillID),
            subSkill = First(ZVMOperatorRandomPassiveGroupTemplet.Find(templet.m_OprPassiveGroupID)?.Decide().operSkillId),
        };

    static ZVMOperatorSkill? First(int? skillID) => skillID is { } id ? new() { id = id, level = 1 } : null;
}
