/*
 * Puts a status on units or removes it, at a set time or at the end of a state. Both ProcessEvent
 * methods test condition and time; then the unit's own goes to itself or, with a range, to
 * ProcessRangeStatus, while a damage effect's goes there directly. Apply makes the change.
 */
namespace Veltrane.Model;

/// <summary>Gives a status for a time, or takes it away.</summary>
[TableRecord]
public sealed partial class ZVMEventStatus : ZVMRangeEvent
{
    public ZVM_UNIT_STATUS_EFFECT m_StatusType;
    public bool m_bRemove;
    public float m_fStatusTime;

    /// <summary>How many others get it; 0: all in range.</summary>
    public int m_ApplyCount;

    /// <summary>
    /// A removal needs a time above 0 as well, although Apply does not use it then.
    /// </summary>
    public bool Validate() => m_StatusType != ZVM_UNIT_STATUS_EFFECT.NUSE_NONE && m_fStatusTime > 0;

    /// <summary>To be called in every frame, and once more when the state ends.</summary>
    public void ProcessEvent(ZVMGame cZVMGame, ZVMUnit cUnit, bool bStateEnd)
    {
        // The call at the state's end takes only events with m_bStateEndTime and does not ask the
        // timer.
        if (
            !cUnit.CheckEventCondition(m_Condition)
            || !(bStateEnd ? m_bStateEndTime : cUnit.EventTimer(m_bAnimTime, m_fEventTime, bOneTime: true))
        )
        {
            return;
        }

        if (IsForOthers)
        {
            ProcessRangeStatus(cZVMGame, cUnit, cUnit.m_UnitSyncData.m_PosX, cUnit.GetSortUnitListByNearDist());
        }
        else if (HasFittingHP(cUnit))
        {
            Apply(cUnit, cUnit);
        }
    }

    public void ProcessEvent(ZVMGame cZVMGame, ZVMDamageEffect cDamageEffect, bool bStateEnd)
    {
        // Without a master there is no giver whose team could tell friend from enemy, so nothing
        // happens.
        if (
            cDamageEffect.GetMasterUnit() is { } master
            && cDamageEffect.CheckEventCondition(m_Condition)
            && (bStateEnd ? m_bStateEndTime : cDamageEffect.EventTimer(m_bAnimTime, m_fEventTime, bOneTime: true))
        )
        {
            // Distance counts from the effect, but teams are judged from the master, who is
            // skipped himself.
            ProcessRangeStatus(cZVMGame, master, cDamageEffect.m_DEData.m_PosX, cDamageEffect.GetSortUnitListByNearDist());
        }
    }

    /// <summary>
    /// The list must be sorted nearest first, because the first unit that Ends cuts off the rest.
    /// </summary>
    public void ProcessRangeStatus(ZVMGame cZVMGame, ZVMUnit giver, float posX, List<ZVMUnit> sortedUnits)
    {
        var count = 0;
        foreach (var unit in sortedUnits)
        {
            var reach = Reaches(cZVMGame, giver, posX, unit);
            if (reach == Reach.Ends)
            {
                return;
            }

            if (reach != Reach.Takes)
            {
                continue;
            }

            Apply(giver, unit);
            // Only units that took the status count. With 2 it stops after the second; with 0 the
            // count, already 1 here, does not match.
            if (++count == m_ApplyCount)
            {
                return;
            }
        }
    }

    void Apply(ZVMUnit giver, ZVMUnit unit)
    {
        if (m_bRemove)
        {
            unit.RemoveStatus(m_StatusType);
        }
        else
        {
            unit.ApplyStatusTime(m_StatusType, m_fStatusTime, giver, bForceOverwrite: false, bServerOnly: false);
        }
    }
}
