/*
 * Carries a buff from the unit that gave it to the units around, in one of two ways chosen by
 * m_RangeOverlap: ProcessBuffRange hands out copies, while ProcessBuffRangeOverlap raises the
 * level of the giver's own buff. ProcessBuff calls both on each spread, and each returns at once
 * unless the buff is of its kind. Copies are not taken back here; IsForsaken ends them on the unit
 * that holds them.
 */
namespace Veltrane.Model;

// Buffs that reach the units around whoever gave them.
public partial class ZVMUnit
{
    /// <summary>Inside the range of a buff that this unit holds, and of a side that it works on.</summary>
    public bool IsUnitAffectedByBuffRange(ZVMUnit? cZVMUnit, bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData)
    {
        if (cZVMUnit is null || cZVMUnit == this || cZVMUnit.IsDyingOrDie() || cZVMBuffData.m_ZVMBuffTemplet is not { } templet)
        {
            return false;
        }

        var centre = templet.IsFixedPosBuff() ? cZVMBuffData.m_fBuffPosX : m_UnitSyncData.m_PosX;
        return Math.Abs(cZVMUnit.m_UnitSyncData.m_PosX - centre) <= templet.m_Range
            && (IsEnemy(cZVMUnit) ? templet.m_AffectMasterEnemyTeam : templet.m_AffectMasterTeam)
            && !cZVMUnit.IsEnv;
    }

    /// <summary>Gives copies to those around. Whoever refuses one counts all the same.</summary>
    protected void ProcessBuffRange(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData)
    {
        // A copy names another unit as its giver, so its holder does not spread it further.
        if (!bMasterOK || masterUnit != this || cZVMBuffData.m_ZVMBuffTemplet is not { m_Range: > 0, m_RangeOverlap: false } templet)
        {
            return;
        }

        var count = 0;
        var units = m_ZVMGame.GetUnitChain();
        for (var i = 0; i < units.Count; i++)
        {
            if (!IsUnitAffectedByBuffRange(units[i], bMasterOK, masterUnit, cZVMBuffData))
            {
                continue;
            }

            // With a count of 3 the first three units in chain order are served, and the fourth
            // ends the walk.
            if (++count > templet.m_RangeSonCount)
            {
                return;
            }

            Spread(cZVMBuffData.m_BuffSyncData, units[i]);
        }
    }

    /// <summary>Gains a level for each unit around instead of spreading.</summary>
    protected void ProcessBuffRangeOverlap(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData)
    {
        if (!bMasterOK || masterUnit != this || cZVMBuffData.m_ZVMBuffTemplet is not { m_Range: > 0, m_RangeOverlap: true } templet)
        {
            return;
        }
        // The level is one more, and travels as a byte.
        var most = Math.Min(templet.m_RangeSonCount, byte.MaxValue - 1);
        var count = 0;
        var units = m_ZVMGame.GetUnitChain();
        for (var i = 0; i < units.Count && count < most; i++)
        {
            // Unlike in ProcessBuffRange, a unit that would refuse the buff does not count.
            if (
                IsUnitAffectedByBuffRange(units[i], bMasterOK, masterUnit, cZVMBuffData)
                && units[i].IsBuffAllowed(cZVMBuffData, bRangeSon: true)
            )
            {
                count++;
            }
        }

        // With nobody around the level falls back to 1. SetBuffLevel does nothing while both
        // levels stay the same, so no change is announced.
        SetBuffLevel(cZVMBuffData.m_BuffSyncData.m_BuffID, (byte)(count + 1), cZVMBuffData.m_BuffSyncData.m_BuffTimeLevel);
    }

    void Spread(ZVMBuffSyncData buff, ZVMUnit unit)
    {
        // A unit that is no ally holds its copy of buff 12 under -12.
        var key = buff.m_BuffID > 0 && !unit.IsAlly(this) ? (short)-buff.m_BuffID : buff.m_BuffID;
        // A copy with equal levels and overlap is left alone, or each spread would add it anew.
        if (
            unit.GetBuff(key)?.m_BuffSyncData is { } held
            && held.m_OverlapCount == buff.m_OverlapCount
            && held.m_BuffStatLevel == buff.m_BuffStatLevel
            && held.m_BuffTimeLevel == buff.m_BuffTimeLevel
        )
        {
            return;
        }

        unit.AddBuffByID(
            buff.m_BuffID,
            buff.m_BuffStatLevel,
            buff.m_BuffTimeLevel,
            buff.m_MasterGameUnitUID,
            buff.m_bUseMasterStat,
            bRangeSon: true,
            bStateEndRemove: false,
            overlapCount: 1
        );
    }
}
