/*
 * Tells whether a ship's command modules are unlocked, which templet a module follows and whether
 * its options may be changed. The limit break level doubles as the module number, so a ship at
 * level 2 is looked up as module 2 of its style and grade.
 */
namespace Veltrane.Model;

// Command modules: each limit break brings one.
public static partial class ZVMShipManager
{
    public static bool IsModuleUnlocked(ZVMUnitData? ship) =>
        ship is { m_LimitBreakLevel: > 0 }
        && ZVMOpenTagManager.IsOpened(SHIP_LIMITBREAK_TAG)
        && ZVMOpenTagManager.IsOpened(SHIP_COMMONDMODULE_TAG);

    public static ZVMShipCommandModuleTemplet? GetZVMShipCommandModuleTemplet(
        ZVM_UNIT_STYLE_TYPE styleType,
        ZVM_UNIT_GRADE grade,
        int moduleNumber
    ) => ZVMTempletContainer<ZVMShipCommandModuleTemplet>.Find(module => module.IsTargetTemplet(styleType, grade, moduleNumber));

    public static bool HasZVMShipCommandModuleTemplet(ZVMUnitData? ship) =>
        ZVMUnitManager.GetUnitTempletBase(ship) is { } templet
        && GetZVMShipCommandModuleTemplet(templet.m_ZVM_UNIT_STYLE_TYPE, templet.m_ZVM_UNIT_GRADE, ship!.m_LimitBreakLevel) is not null;

    /// <summary>
    /// Seizure is the first answer; otherwise the deck that holds the ship decides, and without an
    /// army CheckAway gets null.
    /// </summary>
    public static ZVM_ERROR_CODE CanModuleOptionChange(ZVMUnitData ship, ZVMArmyData? army) =>
        ship.isSeized ? ZVM_ERROR_CODE.NEC_FAIL_SHIP_IS_SEIZED : ZVMEquipTemplet.CheckAway(army?.GetDeckDataByShipUID(ship.m_UnitUID));

    public static bool IsPercentStat(ZVMCommandModuleRandomStatTemplet? stat) =>
        stat is not null && IsPercentStat(stat.StatType, stat.MinStatFactor);

    /// <summary>
    /// A factor above 0 makes the stat a percentage whatever its type.
    /// </summary>
    public static bool IsPercentStat(ZVM_STAT_TYPE statType, float statFactor) =>
        ZVMUnitStatManager.IsPercentStat(statType) || statFactor > 0;
}
