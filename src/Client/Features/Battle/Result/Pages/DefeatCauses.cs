using static Veltrane.Client.ZVCUIBattleStatistics;

namespace Veltrane.Client;

/// <summary>What the record of a lost battle says about why it was lost.</summary>
/// <param name="Killer">The enemy who did the most harm; none, if many did a little.</param>
/// <param name="KillerShare">His part of all harm, from 0 to 1.</param>
/// <param name="Remedy">The role that beats his. None against what flies: there it matters who reaches it.</param>
/// <param name="Boss">Whom the battle was about.</param>
/// <param name="Cards">How many were played, in so many seconds.</param>
/// <param name="Fallen">How many of ours.</param>
/// <param name="ShipLevel">0 in a battle without a ship.</param>
public readonly record struct DefeatCauses(
    ZVMUnitTempletBase? Killer,
    float KillerShare,
    int KillerHealed,
    ZVM_UNIT_ROLE_TYPE? Remedy,
    int OurLevel,
    int TheirLevel,
    int ShipLevel,
    bool IsUnhealed,
    ZVMUnitTempletBase? Boss,
    int BossHealed,
    int Cards,
    int Seconds,
    int Fallen
)
{
    /// <summary>Share of all damage from which on one enemy is named as the cause.</summary>
    const float LeastShare = 0.25f;

    /// <summary>Fewer levels can be made up for by playing well.</summary>
    const int LevelsThatTell = 3;

    /// <summary>One who heals is missed only where there was something to heal.</summary>
    const int SquadWithHealer = 4;

    /// <summary>Supply pays for a card twice as often, and even who saves it up plays more of them.</summary>
    const int SecondsForCard = 20;

    /// <summary>Hardly anybody was sent out, so that nothing else can be told from the battle.</summary>
    public bool IsIdle => Cards * SecondsForCard < Seconds;

    /// <summary>A squad of which nobody was deployed has shown no level.</summary>
    public bool IsOutgrown => OurLevel > 0 && TheirLevel >= OurLevel + LevelsThatTell;

    /// <summary>Ships learn nothing in battles, so that a squad easily outgrows its own.</summary>
    public bool IsShipNeglected => ShipLevel > 0 && ShipLevel * 2 < OurLevel;

    public static DefeatCauses Of(BattleData battle)
    {
        var ours = battle.teamA.Where(static row => !row.bSummon && !row.bAssist).ToList();
        var theirs = battle.mainShipB is { } first ? [first, .. battle.teamB] : battle.teamB;
        var harm = theirs.Sum(static row => row.recordData.recordGiveDamage);
        var worst = theirs.MaxBy(static row => row.recordData.recordGiveDamage);
        var share = harm > 0 ? worst!.recordData.recordGiveDamage / harm : 0;
        var killer = share >= LeastShare ? ZVMUnitManager.GetUnitTempletBase(worst!.UnitID) : null;
        return new(
            killer,
            share,
            (int)(worst?.recordData.recordHeal ?? 0),
            killer is null or { m_bAirUnit: true } ? null : RoleAgainst(killer.m_ZVM_UNIT_ROLE_TYPE),
            LevelOf(ours),
            LevelOf(theirs),
            battle.mainShipA?.recordData.unitLevel ?? 0,
            ours.Count >= SquadWithHealer && ours.All(static row => row.recordData.recordHeal <= 0),
            ZVMUnitManager.GetUnitTempletBase(battle.mainShipB?.UnitID ?? 0),
            (int)(battle.mainShipB?.recordData.recordHeal ?? 0),
            ours.Sum(static row => row.recordData.recordSummonCount),
            (int)battle.playTime,
            ours.Sum(static row => row.recordData.recordDieCount)
        );
    }

    static int LevelOf(List<UnitBattleData> rows) =>
        rows.Count == 0 ? 0 : (int)MathF.Round((float)rows.Average(static row => row.recordData.unitLevel));

    static ZVM_UNIT_ROLE_TYPE? RoleAgainst(ZVM_UNIT_ROLE_TYPE role) =>
        Enum.GetValues<ZVM_UNIT_ROLE_TYPE>()
            .Where(one => ZVMUnitStatManager.GetBeatenRole(one) == role)
            .Select(static one => (ZVM_UNIT_ROLE_TYPE?)one)
            .FirstOrDefault();
}
