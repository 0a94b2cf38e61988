/*
 * Counts how often a unit enters certain states and, past a threshold, sends it into another one.
 * AccumStateProcess goes through the templet's packs, lets CountState count the current state
 * where the pack's condition holds, and then has ChangeByCount look for a change that is due.
 * AccumStateProcessUpdate runs the cooldowns down by the frame's time. The counters live in
 * m_UnitFrameData, in a list matched to the packs by index, so both lists must keep the same order
 * and length.
 */
namespace Veltrane.Model;

// States that a unit takes after it has entered others often enough.
public partial class ZVMUnit
{
    /// <summary>Counts the state that has begun, and asks for at most one change.</summary>
    protected void AccumStateProcess()
    {
        var packs = m_UnitTemplet!.m_listAccumStateChangePack;
        for (var i = 0; i < packs.Count; i++)
        {
            if (!CheckEventCondition(packs[i].m_Condition))
            {
                continue;
            }

            var counters = m_UnitFrameData.m_listUnitAccumStateData[i].m_dicAccumStateChange;
            CountState(packs[i], counters);
            // A state with a type above NST_ATTACK has been counted in this pack, but it is not
            // replaced here, and the later packs are left uncounted.
            if (m_UnitStateNow!.m_ZVM_SKILL_TYPE > ZVM_SKILL_TYPE.NST_ATTACK || ChangeByCount(packs[i], counters))
            {
                return;
            }
        }
    }

    protected void AccumStateProcessUpdate()
    {
        foreach (var pack in m_UnitFrameData.m_listUnitAccumStateData)
        {
            foreach (var counter in pack.m_dicAccumStateChange.Values)
            {
                // Both cooldowns stop at 0, which CountState and ChangeByCount take as ready.
                counter.m_fCountCoolTimeNow = Math.Max(0, counter.m_fCountCoolTimeNow - m_DeltaTime);
                counter.m_fMainCoolTimeNow = Math.Max(0, counter.m_fMainCoolTimeNow - m_DeltaTime);
            }
        }
    }

    void CountState(ZVMAccumStateChangePack pack, Dictionary<string, ZVMUnitAccumStateDataCount> counters)
    {
        foreach (var change in pack.m_listAccumStateChange)
        {
            if (!change.m_listAccumStateName.Contains(m_StateNameNow))
            {
                continue;
            }

            // The first name in the list is the key for the whole change, so entering any of its
            // states feeds the same counter.
            if (!counters.TryGetValue(change.m_listAccumStateName[0], out var counter))
            {
                counters.Add(
                    change.m_listAccumStateName[0],
                    new()
                    {
                        m_StateCount = 1,
                        m_fCountCoolTimeNow = change.m_fAccumCountCoolTime,
                        m_fCountCoolTimeMax = change.m_fAccumCountCoolTime,
                        m_fMainCoolTimeMax = change.m_fAccumMainCoolTime,
                    }
                );
            }
            else if (counter.m_fCountCoolTimeNow <= 0)
            {
                // An entry counts only once the count cooldown has run out, and starts it again;
                // entries before that are ignored.
                counter.m_fCountCoolTimeNow = counter.m_fCountCoolTimeMax;
                // Stops at the highest number: while the main cooldown holds the change back, the count must not wrap to 0.
                if (counter.m_StateCount < byte.MaxValue)
                {
                    counter.m_StateCount++;
                }
            }
        }
    }

    bool ChangeByCount(ZVMAccumStateChangePack pack, Dictionary<string, ZVMUnitAccumStateDataCount> counters)
    {
        foreach (var change in pack.m_listAccumStateChange)
        {
            // The count must exceed m_AccumCount: with 3, the fourth counted entry brings the
            // change.
            if (
                change.m_listAccumStateName.Count == 0
                || !counters.TryGetValue(change.m_listAccumStateName[0], out var counter)
                || counter.m_fMainCoolTimeNow > 0
                || counter.m_StateCount <= change.m_AccumCount
                || !IsTargetInRange(change.m_fRange)
            )
            {
                continue;
            }

            // The count is spent even if the unit is dying and takes no new state; the caller's
            // search ends then too.
            counter.m_StateCount = 0;
            counter.m_fCountCoolTimeNow = counter.m_fCountCoolTimeMax;
            counter.m_fMainCoolTimeNow = counter.m_fMainCoolTimeMax;
            if (!IsDyingOrDie())
            {
                StateChange(
                    m_TargetUnit?.IsAirUnit() == true && IsSet(change.m_AirTargetStateName)
                        ? change.m_AirTargetStateName
                        : change.m_TargetStateName
                );
            }

            return true;
        }

        return false;
    }

    /// <summary>A negative end is open; with both open no target is needed.</summary>
    bool IsTargetInRange(ZVMMinMaxFloat range)
    {
        if (range is { m_Min: < 0, m_Max: < 0 })
        {
            return true;
        }

        if (m_TargetUnit is null)
        {
            return false;
        }

        // Overlapping units can give a distance below 0; raised to 0, it still meets a minimum of
        // 0.
        var gap = Math.Max(0, GetEdgeDist(m_TargetUnit));
        return (range.m_Min < 0 || gap >= range.m_Min) && (range.m_Max < 0 || gap <= range.m_Max);
    }
}
