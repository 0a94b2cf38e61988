/*
 * Loads the limit break tables and answers lookups and stat formulas on them. One table holds a
 * row per limit break level; the other holds the substitute items, under a key packed from style,
 * grade and target level. LoadFromLua must run before the lookups can find anything, and the rules
 * in the other half of the class build on GetLBInfo and GetLBSubstituteItemInfo.
 */
namespace Veltrane.Model;

/// <summary>Growth past the level cap, for which units are merged with duplicates of themselves.</summary>
public static partial class ZVMUnitLimitBreakManager
{
    const string BundleName = "AB_SCRIPT";

    /// <summary>Unit level from which transcendence is open.</summary>
    const int TranscendenceUnitLevel = 101;

    /// <summary>
    /// Loads both tables before judging either, and returns true only if both have content.
    /// </summary>
    public static bool LoadFromLua(string LBInfoFileName, string SubstituteItemFileName)
    {
        ZVMTempletContainer<ZVMLimitBreakTemplet>.Load(BundleName, LBInfoFileName, "m_LimitBreakInfo", ZVMLimitBreakTemplet.LoadFromLUA);
        ZVMTempletContainer<ZVMLimitBreakItemTemplet>.Load(
            BundleName,
            SubstituteItemFileName,
            "m_LBSubstitute",
            ZVMLimitBreakItemTemplet.LoadFromLUA
        );
        return ZVMTempletContainer<ZVMLimitBreakTemplet>.HasValue && ZVMTempletContainer<ZVMLimitBreakItemTemplet>.HasValue;
    }

    public static ZVMLimitBreakTemplet? GetLBInfo(int limitBreakLevel) => ZVMLimitBreakTemplet.Find(limitBreakLevel);

    public static ZVMLimitBreakTemplet? GetLBInfo(ZVMUnitData? unitData) => unitData is null ? null : GetLBInfo(unitData.m_LimitBreakLevel);

    /// <summary>
    /// The bound is the number of limit break rows: with 9 rows, target levels up to 8 are looked
    /// up and 9 gives null.
    /// </summary>
    public static ZVMLimitBreakItemTemplet? GetLBSubstituteItemInfo(ZVM_UNIT_STYLE_TYPE style, ZVM_UNIT_GRADE grade, int targetLevel) =>
        targetLevel < ZVMTempletContainer<ZVMLimitBreakTemplet>.Values.Count
            ? ZVMTempletContainer<ZVMLimitBreakItemTemplet>.Find(MakeKey(style, grade, targetLevel))
            : null;

    /// <summary>For the unit's next limit break.</summary>
    public static ZVMLimitBreakItemTemplet? GetLBSubstituteItemInfo(ZVMUnitData? targetUnit) =>
        ZVMUnitManager.GetUnitTempletBase(targetUnit) is { } unit
            ? GetLBSubstituteItemInfo(unit.m_ZVM_UNIT_STYLE_TYPE, unit.m_ZVM_UNIT_GRADE, targetUnit!.m_LimitBreakLevel + 1)
            : null;

    /// <summary>
    /// Style 2, grade 3 and target level 4 give 2034. The target level must stay below 10, since
    /// level 10 of grade 3 would share 2040 with level 0 of grade 4.
    /// </summary>
    public static int MakeKey(ZVM_UNIT_STYLE_TYPE style, ZVM_UNIT_GRADE grade, int targetLevel) =>
        (int)style * 1000 + (int)grade * 10 + targetLevel;

    /// <summary>
    /// Unit level 100 still gives the ordinary maximum, 101 the transcendence one.
    /// </summary>
    public static int GetMaxLimitBreakLevelByUnitLevel(int level) =>
        level < TranscendenceUnitLevel ? ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT : ZVMMain.MAXIMUM_TRANSCENDENCE_COUNT;

    public static int GetTranscendenceCount(ZVMUnitData? unitData) =>
        Math.Max((unitData?.m_LimitBreakLevel ?? 0) - ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT, 0);

    /// <summary>A ship transcends with its first limit break.</summary>
    public static bool IsTranscendenceUnit(ZVMUnitData? unitData)
    {
        var isShip = ZVMUnitManager.GetUnitTempletBase(unitData)?.IsShip() == true;
        // For a null unit the comparison is with null and gives false.
        return unitData?.m_LimitBreakLevel > (isShip ? 0 : ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT);
    }

    /// <summary>
    /// Ordinary limit breaks add 10% each and those beyond them 2% each. If the ordinary maximum
    /// were 3, level 5 would give 1 + 0.3 + 0.04 = 1.34.
    /// </summary>
    public static float GetLimitBreakStatMultiplier(int level) =>
        1 + 0.1f * Math.Min(level, ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT) + 0.02f * Math.Max(0, level - ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT);

    /// <summary>
    /// Ships gain a flat 2% per level, so level 5 gives 1.1; a negative level counts as 0.
    /// </summary>
    public static float GetLimitBreakStatMultiplierForShip(int level) => 1 + 0.02f * Math.Max(0, level);
}
