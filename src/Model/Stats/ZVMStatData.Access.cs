/*
 * Reads and writes single stats, one layer of the record at a time. The calls go through StatMap,
 * so a marker outside the real stats reads as 0 and is dropped on writing. Nothing is recalculated
 * here: a changed base, bonus or buff reaches the final layer only when UpdateFinalStat runs
 * again.
 */
namespace Veltrane.Model;

public sealed partial class ZVMStatData
{
    public float GetStatBase(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatBase[eZVM_STAT_TYPE];

    public void SetStatBase(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatBase.Set(eZVM_STAT_TYPE, fStat);

    /// <summary>
    /// In the record of a dungeon's spawn this is a factor to multiply by, as
    /// GetDungeonRespawnAddStat uses it.
    /// </summary>
    public float GetStatPerLevel(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatPerLevel[eZVM_STAT_TYPE];

    public void SetStatPerLevel(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatPerLevel.Set(eZVM_STAT_TYPE, fStat);

    public float GetStatMaxPerLevel(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatMaxPerLevel[eZVM_STAT_TYPE];

    public void SetStatMaxPerLevel(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatMaxPerLevel.Set(eZVM_STAT_TYPE, fStat);

    public float GetStatBonusBaseValue(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatBonusBaseValue[eZVM_STAT_TYPE];

    public void SetStatBonusBaseValue(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatBonusBaseValue.Set(eZVM_STAT_TYPE, fStat);

    /// <summary>
    /// A share of the base: 0.2 on a base of 100 adds 20.
    /// </summary>
    public float GetStatBonusBaseFactor(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatBonusBaseFactor[eZVM_STAT_TYPE];

    public void SetStatBonusBaseFactor(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatBonusBaseFactor.Set(eZVM_STAT_TYPE, fStat);

    public float GetStatBuffFinalValue(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatBuffFinalValue[eZVM_STAT_TYPE];

    /// <summary>
    /// Replaces the sum that AddBuff has built up, and lasts only until CollectBuffs empties the
    /// layer.
    /// </summary>
    public void SetStatBuffFinalValue(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatBuffFinalValue.Set(eZVM_STAT_TYPE, fStat);

    public float GetStatBuffFinalFactor(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatBuffFinalFactor[eZVM_STAT_TYPE];

    public void SetStatBuffFinalFactor(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatBuffFinalFactor.Set(eZVM_STAT_TYPE, fStat);

    public float GetStatDebuffFinalValue(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatDebuffFinalValue[eZVM_STAT_TYPE];

    public void SetStatDebuffFinalValue(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatDebuffFinalValue.Set(eZVM_STAT_TYPE, fStat);

    public float GetStatDebuffFinalFactor(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatDebuffFinalFactor[eZVM_STAT_TYPE];

    public void SetStatDebuffFinalFactor(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatDebuffFinalFactor.Set(eZVM_STAT_TYPE, fStat);

    public float GetStatFinal(ZVM_STAT_TYPE eZVM_STAT_TYPE) => m_StatFinal[eZVM_STAT_TYPE];

    /// <summary>
    /// Writes the number uncapped; MakeFinal applies the cap before it calls this.
    /// </summary>
    public void SetStatFinal(ZVM_STAT_TYPE eZVM_STAT_TYPE, float fStat) => m_StatFinal.Set(eZVM_STAT_TYPE, fStat);
}
