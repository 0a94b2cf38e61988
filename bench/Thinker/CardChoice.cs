namespace Veltrane.Bench;

/// <summary>Whom to send against those who stand there, and how near to them.</summary>
sealed class CardChoice(BattleSight sight)
{
    const float BesideThem = 150;
    const float BehindTheOthers = 450;

    /// <summary>Who helps the others stands behind them, and has to fall first.</summary>
    bool IsSongHeard => sight.Enemies.Exists(static enemy => BattleSight.RoleOf(enemy) == ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER);

    public float PlaceFor(ZVMUnitData card) =>
        sight.Enemies.Min(BattleSight.PlaceOf)
        - (
            Of(card).m_ZVM_UNIT_ROLE_TYPE is ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER or ZVM_UNIT_ROLE_TYPE.NURT_STRIKER
                ? BesideThem
                : BehindTheOthers
        );

    public float Worth(ZVMUnitData card)
    {
        var unit = Of(card);
        return sight.Enemies.Average(enemy => Matchup.Of(unit, enemy.m_UnitTemplet!.m_UnitTempletBase!))
            + ForTheOthers(unit.m_ZVM_UNIT_ROLE_TYPE)
            + (IsSongHeard ? InTheLastRow(unit) : 0);
    }

    static ZVMUnitTempletBase Of(ZVMUnitData card) => ZVMUnitManager.GetUnitTempletBase(card)!;

    static float InTheLastRow(ZVMUnitTempletBase unit) =>
        unit.m_ZVM_UNIT_ROLE_TYPE == ZVM_UNIT_ROLE_TYPE.NURT_SNIPER ? 4
        : unit.m_bAirUnit || unit.m_ZVM_UNIT_ROLE_TYPE == ZVM_UNIT_ROLE_TYPE.NURT_TOWER ? 2
        : 0;

    /// <summary>One shield in front, and one healer as soon as there is somebody to heal.</summary>
    float ForTheOthers(ZVM_UNIT_ROLE_TYPE role)
    {
        var isThere = sight.Own.Exists(unit => BattleSight.RoleOf(unit) == role);
        return role switch
        {
            ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER => isThere ? -1 : 3,
            ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER => !isThere && sight.Own.Count > 2 ? 2 : -2,
            _ => 0,
        };
    }
}
