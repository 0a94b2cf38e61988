/*
 * Keeps the seconds left of timed statuses and rebuilds from them, and from the buffs, the sets of
 * what the unit has and is immune to. ApplyStatusTime only records a time; ProcessStatusApply
 * clears the sets each frame, counts the times down and applies what is left, then adds what the
 * buffs give. A status therefore drops out by itself once its time and its buffs are gone.
 * ProcessStatusAffect must run after that, as it acts on the finished sets.
 */
namespace Veltrane.Model;

// Statuses that last for a time. Only the authority keeps the times.
public partial class ZVMUnit
{
    /// <summary>No resistance ends a status at once, or makes it last for ever.</summary>
    const float MaxResistance = 0.99f;

    readonly List<ZVM_UNIT_STATUS_EFFECT> m_lstTempStatus = [];
    readonly List<short> statusBuffs = [];

    public virtual void ApplyStatusTime(
        ZVM_UNIT_STATUS_EFFECT type,
        float time,
        ZVMUnit? applierUnit,
        bool bForceOverwrite,
        bool bServerOnly
    )
    {
        if (!IsAuthority)
        {
            Log.Error("Client Apply status time!");
            return;
        }

        if (IsImmuneStatus(type))
        {
            return;
        }

        // Some statuses put the unit into another state instead; then no time is recorded and
        // followers are told of none.
        if (GetBadStatusStateChange(type) is { Length: > 0 } instead)
        {
            StateChange(instead);
            return;
        }

        if (!OnApplyStatus(type, applierUnit))
        {
            return;
        }

        var times = m_UnitFrameData.m_dicStatusTime;
        // Times do not add up; the longer one wins. With 3 seconds left, a new 2 changes nothing
        // and a new 5 replaces it. A forced call also shortens.
        if (!bForceOverwrite && times.TryGetValue(type, out var running) && running >= time)
        {
            return;
        }

        times[type] = time;
        if (!bServerOnly)
        {
            TellStatusTime(type, time);
        }
    }

    /// <summary>Ends the status, together with the buffs that give it.</summary>
    public virtual void RemoveStatus(ZVM_UNIT_STATUS_EFFECT type)
    {
        m_UnitFrameData.m_hsStatus.Remove(type);
        var timed = m_UnitFrameData.m_dicStatusTime.Remove(type);
        DeleteStatusBuff(type, bForceRemove: true, bAffectOnly: true);
        // Followers hear of the end, as a time of 0, only if a time was running; a status that
        // came from buffs alone sends nothing here.
        if (timed && IsAuthority)
        {
            TellStatusTime(type, 0);
        }
    }

    /// <summary>Works out anew what the unit has and is immune to.</summary>
    protected void ProcessStatusApply()
    {
        var frame = m_UnitFrameData;
        frame.m_hsStatus.Clear();
        frame.m_hsImmuneStatus.Clear();
        if (frame.m_dicStatusTime.Count > 0)
        {
            CountStatusTimesDown();
        }

        if (frame.m_dicBuffData.Count == 0)
        {
            return;
        }

        // A new immunity deletes buffs, so the walk needs a list of its own.
        statusBuffs.Clear();
        foreach (var (buffID, buff) in frame.m_dicBuffData)
        {
            if (buff.m_ZVMBuffTemplet is { } templet && templet.m_ApplyStatus.Count + templet.m_ImmuneStatus.Count > 0)
            {
                statusBuffs.Add(buffID);
            }
        }

        foreach (var buffID in statusBuffs)
        {
            // Looked up again because an earlier buff in this walk may have deleted this one.
            if (frame.m_dicBuffData.TryGetValue(buffID, out var buff))
            {
                ApplyStatusOf(buff);
            }
        }
    }

    protected void ProcessStatusAffect()
    {
        // A barrier that may not be dispelled is spared, and so is one without a templet, since
        // the pattern then fails to match.
        if (
            m_UnitFrameData.m_BarrierBuffData is { m_ZVMBuffTemplet.m_bNotDispel: false } barrier
            && HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_NULLIFY_BARRIER)
        )
        {
            barrier.m_fBarrierHP = ZVMBuffData.CrashedBarrier;
        }

        // Confusion can change the current team; once it is over the unit goes back to the team it
        // was deployed for.
        if (m_UnitDataGame.m_ZVM_TEAM_TYPE != m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG && !HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_CONFUSE))
        {
            m_UnitDataGame.m_ZVM_TEAM_TYPE = m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG;
        }
    }

    /// <summary>Resistance makes the time of debuffs run faster.</summary>
    float DebuffDeltaTime => m_DeltaTime / (1 - Math.Min(GetStat(ZVM_STAT_TYPE.NST_CC_RESIST_RATE), MaxResistance));

    void TellStatusTime(ZVM_UNIT_STATUS_EFFECT type, float time)
    {
        m_UnitSyncData.m_listStatusTimeData.Add(new() { m_eStatusType = type, m_fTime = time });
        m_bPushSimpleSyncData = true;
    }

    void ApplyStatusOf(ZVMBuffData buff)
    {
        // The master is looked up anew each time, because whether the buff still works can depend
        // on it.
        var master = FindOnField(buff.m_BuffSyncData.m_MasterGameUnitUID);
        if (buff.m_ZVMBuffTemplet is not { } templet || !WillAffectedByBuff(IsKeptUp(buff, master), master, buff))
        {
            return;
        }

        // The immunity can end the buff itself.
        ApplyImmuneStatus(templet.m_ImmuneStatus);
        ApplyStatus(templet.m_ApplyStatus);
    }

    void CountStatusTimesDown()
    {
        var times = m_UnitFrameData.m_dicStatusTime;
        m_lstTempStatus.Clear();
        foreach (var type in times.Keys)
        {
            m_lstTempStatus.Add(type);
        }

        foreach (var type in m_lstTempStatus)
        {
            var time = times[type];
            // With a resistance of 0.5, a frame of 0.1 seconds takes 0.2 off a debuff, so 4
            // seconds last 2. At the cap of 0.99 it runs 100 times as fast.
            time -= ZVMUnitStatusTemplet.IsDebuff(type) ? DebuffDeltaTime : m_DeltaTime;
            if (IsImmuneStatus(type) || time <= 0)
            {
                // Running out sends no message, unlike RemoveStatus.
                times.Remove(type);
                continue;
            }

            times[type] = time;
            ApplyStatus(type);
        }
    }
}
