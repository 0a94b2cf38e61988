namespace Veltrane.LocalServer;

/// <summary>Units, ships and operators as they come into a player's hands.</summary>
static class NewUnits
{
    /// <summary>Units, ships and operators that a player may come to own.</summary>
    public static bool IsPlayable(ZVMUnitTempletBase unit) =>
        unit is { m_bMonster: false, CollectionEnableByTag: true }
        && !unit.IsEnv()
        && unit.m_ZVM_UNIT_TYPE is (ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_SHIP or ZVM_UNIT_TYPE.NUT_OPERATOR);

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
