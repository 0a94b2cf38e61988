namespace Veltrane.Bench;

/// <summary>Whom to send against those who stand there, and how near to them.</summary>
sealed class CardChoice(BattleSight sight)
{
    const float BesideThem = 150;
    const float BehindTheOthers = 450;
    const float BeforeTheShip = 100;

    /// <summary>From the ship to the middle of the first screen, where somebody drops his cards who does not think of it.</summary>
    const float WithinReach = 600;

    /// <summary>Rifles alone do not last, and blades alone reach too little.</summary>
    const float WorthOfBalance = 2;

    /// <summary>Who helps the others stands behind them, and has to fall first. Whoever flies is met anywhere.</summary>
    bool IsSongHeard =>
        sight.Enemies.Exists(static enemy => BattleSight.RoleOf(enemy) == ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER && !enemy.IsAirUnit());

    /// <summary>Whoever comes to us is met before the ship, where it helps. To the others we go.</summary>
    public float PlaceFor(ZVMUnitData card) =>
        sight.Boss is { } boss && BattleSight.Walks(boss) && sight.Ship is { } ship
            ? BattleSight.PlaceOf(ship) + BeforeTheShip
            : sight.Enemies.Min(BattleSight.PlaceOf) - (StandsInFront(Of(card).m_ZVM_UNIT_ROLE_TYPE) ? BesideThem : BehindTheOthers);

    public float AnyPlace() => (sight.Ship is { } ship ? BattleSight.PlaceOf(ship) : sight.Enemies.Min(BattleSight.PlaceOf)) + WithinReach;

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

    /// <summary>As many in front as behind them, and one healer as soon as there is somebody to heal.</summary>
    float ForTheOthers(ZVM_UNIT_ROLE_TYPE role)
    {
        if (role == ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER)
        {
            return sight.Own.Count > 1 && !sight.Own.Exists(unit => BattleSight.RoleOf(unit) == role) ? 1 : -3;
        }

        var fronts = sight.Own.Count(static unit => StandsInFront(BattleSight.RoleOf(unit)));
        return StandsInFront(role) == (2 * fronts <= sight.Own.Count) ? WorthOfBalance : 0;
    }

    static bool StandsInFront(ZVM_UNIT_ROLE_TYPE role) => role is ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER or ZVM_UNIT_ROLE_TYPE.NURT_STRIKER;
}
