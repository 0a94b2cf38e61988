/*
 * Compares the experience that units, operators and the player hold with what their levels
 * require, and changes none of them. Most questions go through a lookup of the level's row, whose
 * absence counts as 0. GetProgress turns the two numbers into a fraction, and SumUnitExp adds up
 * the requirements over a span of levels. The unit's cap and the player's row come from
 * GetUnitMaxLevel and GetUserExpTemplet.
 */
namespace Veltrane.Model;

// How far units, operators and the player are on their way to the next levels.
public static partial class ZVCExpManager
{
    /// <summary>
    /// A null unit is logged as an error, not thrown, so the methods built on this one answer 0 for
    /// it.
    /// </summary>
    public static ZVMUnitExpTemplet? GetUnitExpTemplet(ZVMUnitData? cUnitData)
    {
        if (cUnitData is not null)
        {
            return cUnitData.GetExpTemplet();
        }

        Log.Error("ZVMExpManager : UnitData Null");
        return null;
    }

    /// <summary>0 to 1; always 1 at the last level.</summary>
    public static float GetUnitNextLevelExpProgress(ZVMUnitData? cUnitData) =>
        GetProgress(cUnitData?.m_iUnitLevelEXP ?? 0, GetUnitExpTemplet(cUnitData)?.m_iExpRequired);

    /// <inheritdoc cref="GetUnitNextLevelExpProgress(ZVMUnitData)"/>
    public static float GetUnitNextLevelExpProgress(int unitID, int level, int currentExp) =>
        GetProgress(currentExp, ZVMUnitExpTemplet.FindByUnitId(unitID, level)?.m_iExpRequired);

    /// <inheritdoc cref="GetUnitNextLevelExpProgress(ZVMUnitData)"/>
    public static float GetNextLevelExpProgress(ZVMUserData? cUserData) =>
        GetProgress(cUserData?.m_lUserLevelEXP ?? 0, GetUserExpTemplet(cUserData)?.m_lExpRequired);

    /// <inheritdoc cref="GetUnitNextLevelExpProgress(ZVMUnitData)"/>
    public static float GetOperatorNextLevelExpProgress(ZVMOperator? operatorData) =>
        operatorData is null ? 0 : GetProgress(operatorData.exp, ZVCOperatorUtil.GetRequiredExp(operatorData));

    /// <summary>
    /// The ! holds because a null unit has no row and has already given 0. A unit whose level has
    /// no row gives 0 too, whatever experience it holds.
    /// </summary>
    public static long GetCurrentExp(ZVMUnitData? cUnitData) => GetUnitExpTemplet(cUnitData) is null ? 0 : cUnitData!.m_iUnitLevelEXP;

    public static long GetCurrentExp(ZVMUserData? cUserData) => GetUserExpTemplet(cUserData) is null ? 0 : cUserData!.m_lUserLevelEXP;

    public static int GetRequiredExp(ZVMUnitData? cUnitData) => GetUnitExpTemplet(cUnitData)?.m_iExpRequired ?? 0;

    public static int GetRequiredExp(ZVMUserData? cUserData) => GetUserExpTemplet(cUserData)?.m_lExpRequired ?? 0;

    public static int GetRequiredUnitExp(int unitID, int lv) => ZVMUnitExpTemplet.FindByUnitId(unitID, lv)?.m_iExpRequired ?? 0;

    public static int GetRequiredUserExp(int level) => ZVMUserExpTemplet.Find(level)?.m_lExpRequired ?? 0;

    /// <summary>
    /// Sums the requirements from the present level up to the one before the cap, less what is
    /// already held. At level 3 with cap 5, requirements of 100 and 120 and 30 held, 190 are
    /// needed.
    /// </summary>
    public static int CalculateNeedExpForUnitMaxLevel(ZVMUnitData? cUnitData)
    {
        var cap = GetUnitMaxLevel(cUnitData);
        return cUnitData is null || cUnitData.m_UnitLevel >= cap || GetRequiredExp(cUnitData) == 0
            ? 0
            : SumUnitExp(cUnitData.m_UnitID, cUnitData.m_UnitLevel, cap) - cUnitData.m_iUnitLevelEXP;
    }

    /// <summary>Experience gained between two states; 0 when the level fell.</summary>
    public static int CalculateUnitExpGain(int unitID, int levelBefore, int expBefore, int levelAfter, int expAfter) =>
        levelAfter < levelBefore ? 0 : SumUnitExp(unitID, levelBefore, levelAfter) + expAfter - expBefore;

    /// <summary>0 when level or experience fell.</summary>
    public static int CalculateUserExpGain(int levelBefore, int expBefore, int levelAfter, int expAfter) =>
        levelAfter < levelBefore || (levelAfter == levelBefore && expAfter < expBefore)
            ? 0
            : Enumerable.Range(levelBefore, levelAfter - levelBefore).Sum(GetRequiredUserExp) + expAfter - expBefore;

    /// <summary>
    /// The second argument of Range is a count, so levelAfter itself isn't included: 3 to 5 adds
    /// levels 3 and 4. A negative count throws, which is why callers first rule out a level that
    /// fell.
    /// </summary>
    static int SumUnitExp(int unitID, int levelBefore, int levelAfter) =>
        Enumerable.Range(levelBefore, levelAfter - levelBefore).Sum(level => GetRequiredUnitExp(unitID, level));

    /// <summary>
    /// No row means no progress, while a requirement of 0 marks the last level and counts as full,
    /// which also avoids dividing by zero. The cast keeps the fraction: 30 of 120 gives 0.25. The
    /// result isn't clamped.
    /// </summary>
    static float GetProgress(int exp, int? required) =>
        required switch
        {
            null => 0,
            0 => 1,
            _ => (float)exp / required.Value,
        };
}
