/*
 * Runs a unit's buff step for one frame. ProcessBuff resets last frame's values, ticks two timers
 * and takes the held buffs one by one through spreading, effect, countdown and the check for their
 * end. During that walk ended buffs and their follow-ups only go into lists; the stats are made
 * anew after it, and then the lists are worked off. Only the side with authority spreads and ends
 * buffs here, while the countdown runs without it too. The deletions can raise the change flag
 * again, which then stands until the next recalculation.
 */
namespace Veltrane.Model;

// What buffs do in every frame.
public partial class ZVMUnit
{
    // Seconds from one spread to the units around to the next, and from one blow of a buff to the next.
    const float BuffRangePeriod = 0.3f;
    const float BuffDamagePeriod = 1;

    /// <summary>A smaller change of speed leaves the animation as it runs.</summary>
    const float LeastSpeedChange = 0.01f;

    /// <summary>
    /// Both timers count down and start at zero, so the first step spreads and strikes at once.
    /// </summary>
    protected float m_BuffProcessTime;
    protected float m_BuffDamageTime;

    readonly List<short> heldBuffs = [];

    protected virtual void ProcessBuff()
    {
        var attackSpeed = GetStat(ZVM_STAT_TYPE.NST_ATTACK_SPEED_RATE);
        var moveSpeed = GetStat(ZVM_STAT_TYPE.NST_MOVE_SPEED_RATE);
        ResetBuffValues();
        m_listBuffDelete.Clear();
        m_listBuffAdd.Clear();
        var spreads = HasPassed(ref m_BuffProcessTime, BuffRangePeriod);
        var strikes = HasPassed(ref m_BuffDamageTime, BuffDamagePeriod);
        ProcessHeldBuffs(spreads, strikes);

        if (m_bBuffChangedThisFrame)
        {
            CheckAndCalculateBuffStat();
        }

        // A wish to keep the share of HP holds for this step alone, even if no stats were made.
        m_bBuffHPRateConserveRequired = false;
        // Deletion comes first: a follow-up with the same id as an ended buff would otherwise be
        // deleted right after it was added.
        DeleteEndedBuffs();
        AddFinalBuffs();
        if (
            Math.Abs(GetStat(ZVM_STAT_TYPE.NST_ATTACK_SPEED_RATE) - attackSpeed) > LeastSpeedChange
            || Math.Abs(GetStat(ZVM_STAT_TYPE.NST_MOVE_SPEED_RATE) - moveSpeed) > LeastSpeedChange
        )
        {
            ChangeAnimSpeed(0);
        }
    }

    protected void CheckAndCalculateBuffStat()
    {
        var stats = m_UnitFrameData.m_StatData;
        if (m_bBuffUnitLevelChangedThisFrame && m_UnitData is { } data)
        {
            // The HP follow the change of the full HP, so that has to outlast the new start.
            var fullHP = GetMaxHP();
            ZVMUnitStatManager.MakeBattleStat(
                stats,
                m_ZVMGame,
                data,
                m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG,
                m_UnitFrameData.m_BuffUnitLevel,
                GetOperatorForStat()
            );
            stats.SetStatFinal(ZVM_STAT_TYPE.NST_HP, fullHP);
        }

        m_bBuffUnitLevelChangedThisFrame = false;
        if (m_bBuffChangedThisFrame)
        {
            stats.UpdateFinalStat(m_ZVMGame, m_ZVMGame.GetGameData()?.GameStatRate, this, m_bBuffHPRateConserveRequired);
        }

        m_bBuffChangedThisFrame = false;
        // Comes last, since it corrects the final values that the update above has made.
        Unslow(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMUNE_MOVE_SLOW, ZVM_STAT_TYPE.NST_MOVE_SPEED_RATE);
        Unslow(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMUNE_ATTACK_SLOW, ZVM_STAT_TYPE.NST_ATTACK_SPEED_RATE);
    }

    /// <summary>Notes a buff that is over. What comes after it waits until all buffs have been seen to.</summary>
    protected void ProcessBuffDelete(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData)
    {
        if (cZVMBuffData.m_ZVMBuffTemplet is not { } templet)
        {
            return;
        }

        var sync = cZVMBuffData.m_BuffSyncData;
        // Standing buffs do not end by time: copies from another unit, and buffs with a life time
        // of -1. A used-up barrier still ends them.
        var standing = sync.m_bRangeSon || cZVMBuffData.m_fLifeTime.IsNearlyEqual(-1);
        var barrier = cZVMBuffData.m_fBarrierHP;
        // A barrier of -1 means that the buff has none; 0 means that it is used up.
        var expired = (!standing && cZVMBuffData.m_fLifeTime <= 0) || (barrier <= 0 && !barrier.IsNearlyEqual(-1));
        if (!expired && !(standing && IsForsaken(cZVMBuffData, templet, bMasterOK ? masterUnit : null)))
        {
            return;
        }

        m_listBuffDelete.Add(sync.m_BuffID);
        // A forsaken buff just goes; only one that ran out changes the state and can leave a
        // follow-up.
        if (!expired)
        {
            return;
        }

        StateChange(templet.m_FinalUnitStateChange);
        // An id shorter than two characters counts as none, and a barrier crashed by a hit leaves
        // no follow-up.
        if (templet.m_FinalBuffStrID.Length > 1 && !barrier.IsNearlyEqual(ZVMBuffData.CrashedBarrier))
        {
            m_listBuffAdd.Add(
                new(
                    templet.m_FinalBuffStrID,
                    sync.m_BuffStatLevel,
                    sync.m_BuffTimeLevel,
                    sync.m_MasterGameUnitUID,
                    m_bUseMasterStat: true,
                    m_bRangeSon: false,
                    m_stateEndRemove: false,
                    m_overlapCount: 1
                )
            );
        }
    }

    /// <summary>
    /// With a period of 1 and frames of 0.25 it answers true in every fourth frame. Time beyond the
    /// period is dropped, so a long frame gives one blow, not several.
    /// </summary>
    bool HasPassed(ref float time, float period)
    {
        time -= m_DeltaTime;
        if (time > 0)
        {
            return false;
        }

        time = period;
        return true;
    }

    /// <summary>
    /// Runs before the walk, so that nothing of a buff that is gone carries over. The unit level
    /// starts from 0 again as well, before CheckAndCalculateBuffStat reads it.
    /// </summary>
    void ResetBuffValues()
    {
        var frame = m_UnitFrameData;
        frame.m_bNotCastSummon = false;
        frame.m_fDamageTransferGameUnitUID = frame.m_fHealFeedbackMasterGameUnitUID = 0;
        frame.m_fDamageTransfer = frame.m_fDamageReflection = frame.m_fHealFeedback = 0;
        frame.m_BuffUnitLevel = 0;
        frame.m_AddAttackUnitCount = 0;
        frame.m_fAddAttackRange = 0;
        frame.m_BuffSuperArmorLevel = ZVM_SUPER_ARMOR_LEVEL.NSAL_NO;
    }

    void ProcessHeldBuffs(bool spreads, bool strikes)
    {
        var buffs = m_UnitFrameData.m_dicBuffData;
        if (buffs.Count == 0)
        {
            return;
        }
        // A blow can wake the unit, which deletes buffs, so the walk needs a list of its own.
        heldBuffs.Clear();
        foreach (var buffID in buffs.Keys)
        {
            heldBuffs.Add(buffID);
        }

        foreach (var buffID in heldBuffs)
        {
            // The id may be gone by now, so it is looked up again. Buffs that come during the walk
            // wait for the next step.
            if (buffs.TryGetValue(buffID, out var buff) && FindTemplet(buff) is { } templet)
            {
                ProcessBuff(buff, templet, spreads, strikes);
            }
        }
    }

    /// <summary>Buffs that a follower receives come without their templet, so it is looked up here.</summary>
    static ZVMBuffTemplet? FindTemplet(ZVMBuffData buff)
    {
        // An enemy's buff has a negative id but its templet a positive one, hence Math.Abs. A
        // missing templet gives null, which differs from any id and so leads to the lookup too.
        if (buff.m_ZVMBuffTemplet?.m_BuffID != Math.Abs(buff.m_BuffSyncData.m_BuffID))
        {
            buff.m_ZVMBuffTemplet = ZVMBuffManager.GetBuffTempletByID(buff.m_BuffSyncData.m_BuffID);
        }

        return buff.m_ZVMBuffTemplet;
    }

    void ProcessBuff(ZVMBuffData buff, ZVMBuffTemplet templet, bool spreads, bool strikes)
    {
        var buffID = buff.m_BuffSyncData.m_BuffID;
        var master = FindOnField(buff.m_BuffSyncData.m_MasterGameUnitUID);
        var masterOK = IsKeptUp(buff, master);
        if (spreads && IsAuthority)
        {
            ProcessBuffRange(masterOK, master, buff);
            ProcessBuffRangeOverlap(masterOK, master, buff);
        }

        ProcessBuffAffect(masterOK, master, buff, strikes);
        // The effect may have deleted this buff. Its record is then back in the pool and must not
        // be written to.
        if (GetBuff(buffID) != buff)
        {
            return;
        }

        if (!buff.m_fLifeTime.IsNearlyEqual(-1) && !templet.m_bInfinity && !buff.m_BuffSyncData.m_bRangeSon)
        {
            // Stops at 0, because a long frame could otherwise land on -1, which means endless:
            // 0.5 left less 1.5.
            buff.m_fLifeTime = Math.Max(0, buff.m_fLifeTime - (templet.m_bDebuff ? DebuffDeltaTime : m_DeltaTime));
        }

        if (!IsAuthority)
        {
            return;
        }

        ProcessBuffDelete(masterOK, master, buff);
        if (master == this && buff is { m_StateEndRemove: true, m_StateEndCheck: true })
        {
            m_listBuffDelete.Add(buffID);
        }
    }

    /// <summary>A standing buff of another unit ends with that unit, beyond its reach, and on the wrong side.</summary>
    bool IsForsaken(ZVMBuffData buff, ZVMBuffTemplet templet, ZVMUnit? master)
    {
        if (buff.m_BuffSyncData.m_MasterGameUnitUID == m_UnitDataGame.m_GameUnitUID)
        {
            return false;
        }

        return master is null
            || !(master.IsAlly(GetTeam()) ? templet.m_AffectMasterTeam : templet.m_AffectMasterEnemyTeam)
            || IsOutOfReach(templet, master);
    }

    bool IsOutOfReach(ZVMBuffTemplet templet, ZVMUnit master)
    {
        var centre = master.m_UnitSyncData.m_PosX;
        // A fixed buff is measured from the place in the giver's own record, not from the giver.
        // If the giver no longer holds it there is no centre, and the copy ends.
        if (templet.IsFixedPosBuff())
        {
            if (master.GetBuff(templet.m_BuffID) is not { } origin)
            {
                return true;
            }

            centre = origin.m_fBuffPosX;
        }

        // With a range of 300 a unit exactly 300 away keeps its copy, just as
        // IsUnitAffectedByBuffRange would still count it as inside.
        return templet is { m_Range: > 0, m_RangeOverlap: false } && Math.Abs(centre - m_UnitSyncData.m_PosX) > templet.m_Range;
    }

    void DeleteEndedBuffs()
    {
        foreach (var buffID in m_listBuffDelete)
        {
            DeleteBuff(buffID);
        }

        m_listBuffDelete.Clear();
    }

    void AddFinalBuffs()
    {
        foreach (var buff in m_listBuffAdd)
        {
            AddBuffByStrID(
                buff.m_buffID,
                buff.m_buffStatLevel,
                buff.m_buffTimeLevel,
                buff.m_masterGameUnitUID,
                buff.m_bUseMasterStat,
                buff.m_bRangeSon,
                buff.m_stateEndRemove,
                buff.m_overlapCount
            );
        }

        m_listBuffAdd.Clear();
    }

    void Unslow(ZVM_UNIT_STATUS_EFFECT immunity, ZVM_STAT_TYPE speed)
    {
        // A rate of -0.3 becomes 0 for an immune unit; a gain of 0.2 stays.
        if (GetStat(speed) < 0 && HasStatus(immunity))
        {
            m_UnitFrameData.m_StatData.SetStatFinal(speed, 0);
        }
    }
}
