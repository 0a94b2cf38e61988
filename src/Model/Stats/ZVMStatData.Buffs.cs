/*
 * Sums the stats of a unit's active buffs into four layers: values and factors, for buffs and
 * debuffs apart. CollectBuffs empties these layers and the waiting list, then sends the stats of
 * the affecting buffs through AddBuffStat. Regeneration waits in the list until CombineLayers has
 * made the other final stats, since ProcessSecondaryBuffStat needs the unit's healing reduction.
 */
namespace Veltrane.Model;

// What buffs add to a unit in battle.
public sealed partial class ZVMStatData
{
    /// <summary>Buffs whose worth depends on who gave them, worked out after all other stats.</summary>
    readonly List<SecondaryBuffStatInfo> m_lstSecondaryBuff = [];

    public static bool IsSecondaryBuffStat(ZVM_STAT_TYPE statType) => statType == ZVM_STAT_TYPE.NST_HP_REGEN_RATE;

    public void AddBuffStat(BuffStat stat, int buffLevel, int buffOverlap, bool bDebuff, short casterUID)
    {
        var value = stat.GetValue(buffLevel, buffOverlap);
        var factor = stat.GetFactor(buffLevel, buffOverlap);
        if (IsSecondaryBuffStat(stat.Type))
        {
            // The record takes the factor before the value, AddBuff the other way round; both are
            // floats, so a swap would compile.
            m_lstSecondaryBuff.Add(new(stat.Type, factor, value, bDebuff, casterUID));
        }
        else
        {
            AddBuff(stat.Type, value, factor, bDebuff);
        }
    }

    void AddSecondaryBuffStat(in SecondaryBuffStatInfo statInfo, ZVMGame? cZVMGame)
    {
        var caster = cZVMGame?.GetUnit(statInfo.casterUID, bChain: true, bPool: false);
        // Only the value is scaled by healing; the factor passes unchanged.
        AddBuff(statInfo.statType, ProcessSecondaryBuffStat(caster, statInfo.statType, statInfo.value), statInfo.factor, statInfo.isDebuff);
    }

    /// <summary>Regeneration follows the healing power of whoever gave it, and how little the unit can be healed.</summary>
    public float ProcessSecondaryBuffStat(ZVMUnit? caster, ZVM_STAT_TYPE statType, float value)
    {
        // A value below 0 drains HP, and healing rates do not touch it.
        if (statType != ZVM_STAT_TYPE.NST_HP_REGEN_RATE || value <= 0)
        {
            return value;
        }

        // A value of 10 from a caster with a heal rate of 0.5, on a unit with a reduction of 0.2,
        // becomes 13; without a caster it becomes 8.
        var healing = 1 + (caster?.m_UnitFrameData.m_StatData.GetStatFinal(ZVM_STAT_TYPE.NST_HEAL_RATE) ?? 0);
        return value * Math.Max(0, healing - GetStatFinal(ZVM_STAT_TYPE.NST_HEAL_REDUCE_RATE));
    }

    /// <summary>
    /// Debuffs need layers of their own because MakeFinal weakens them by the unit's resistance.
    /// </summary>
    void AddBuff(ZVM_STAT_TYPE stat, float value, float factor, bool debuff)
    {
        (debuff ? m_StatDebuffFinalValue : m_StatBuffFinalValue).Add(stat, value);
        (debuff ? m_StatDebuffFinalFactor : m_StatBuffFinalFactor).Add(stat, factor);
    }

    void CollectBuffs(ZVMUnit unit)
    {
        m_StatBuffFinalValue.Numbers.Clear();
        m_StatBuffFinalFactor.Numbers.Clear();
        m_StatDebuffFinalValue.Numbers.Clear();
        m_StatDebuffFinalFactor.Numbers.Clear();
        m_lstSecondaryBuff.Clear();
        foreach (var buff in unit.m_UnitFrameData.m_dicBuffData.Values)
        {
            if (buff is { m_BuffSyncData.m_bAffect: true, m_ZVMBuffTemplet: { } templet })
            {
                AddBuffStats(templet, buff.m_BuffSyncData);
            }
        }
    }

    void AddBuffStats(ZVMBuffTemplet templet, ZVMBuffSyncData buff)
    {
        // One templet can count as a buff for some units and a debuff for others, depending on
        // m_bRangeSon.
        var isDebuff = buff.m_bRangeSon ? templet.m_bDebuffSon : templet.m_bDebuff;
        for (var index = 0; index < ZVMBuffTemplet.StatCount; index++)
        {
            var stat = templet.GetStat(index);
            if (stat.Type != ZVM_STAT_TYPE.NST_END)
            {
                AddBuffStat(stat, buff.m_BuffStatLevel, buff.m_OverlapCount, isDebuff, buff.m_MasterGameUnitUID);
            }
        }
    }

    readonly record struct SecondaryBuffStatInfo(ZVM_STAT_TYPE statType, float factor, float value, bool isDebuff, short casterUID);
}
