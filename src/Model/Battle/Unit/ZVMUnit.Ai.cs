/*
 * Decides in each frame whether a unit attacks, stands, runs, turns or needs a new target.
 * ProcessAI is the entry: it lets AttackOrMove choose an action unless an attack or skill is under
 * way, then turns a patrolling unit and counts down to the next target search. That countdown only
 * raises a flag in m_UnitFrameData; the search itself is AITarget's work. The target is held
 * twice, as m_TargetUID in the sync data, where 0 means none, and as the object m_TargetUnit, and
 * the two can differ for a while.
 */
namespace Veltrane.Model;

// Whom the unit goes for, and when it moves.
public partial class ZVMUnit
{
    const float FarAway = 99999;
    /// <summary>
    /// Taken when the templet lists no stand states, or when none of those listed can be used now.
    /// </summary>
    const string DefaultStand = "USN_ASTAND";
    const string DefaultRun = "USN_RUN";

    // Target and facing at the start of the frame.
    protected int m_TargetUIDOrg;
    protected bool m_bRightOrg;

    ZVM_FIND_TARGET_TYPE FindTargetType => m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_FIND_TARGET_TYPE ?? ZVM_FIND_TARGET_TYPE.NFTT_NO;

    bool CannotRun => m_UnitTemplet!.m_bNoMove || m_UnitTemplet.m_bNoRun;

    /// <summary>The battle is decided, and the unit has come through.</summary>
    bool HasSurvived => m_ZVMGame.GetGameRuntimeData().m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_FINISH && IsPlaying;

    /// <summary>The side is driven by its player.</summary>
    bool IsAIDisabled => GetRuntimeTeamData()?.m_bAIDisable == true;

    /// <summary>The enemy to face while idle.</summary>
    public ZVMUnit? GetIdleDirRight(ref bool bRight, ref float fDist)
    {
        // On null both ref values stay as the caller set them.
        if (FindTargetType == ZVM_FIND_TARGET_TYPE.NFTT_NO || FindIdleGoal() is not { } goal)
        {
            return null;
        }

        fDist = GetDist(goal);
        bRight = m_UnitSyncData.m_PosX < goal.m_UnitSyncData.m_PosX;
        return goal;
    }

    public bool IsArriveTarget()
    {
        if (m_TargetUnit is null)
        {
            return false;
        }

        if (GetDist(m_TargetUnit) <= m_UnitTemplet!.m_SeeRangeMax)
        {
            return GetEdgeDist(m_TargetUnit) < m_UnitDataGame.m_fTargetNearRange;
        }

        // The target is too far off to follow. AttackOrMove reads this UID right after the call,
        // so in the same frame the unit already acts as one without a target.
        m_UnitSyncData.m_TargetUID = 0;
        return false;
    }

    public bool AIMove()
    {
        // False tells the caller that the unit cannot run; true means only that a run was asked
        // for.
        if (CannotRun)
        {
            return false;
        }

        StateChangeToRUN(bForceChange: false);
        return true;
    }

    /// <summary>Keeps the old target when nobody is in sight.</summary>
    public virtual void AITarget()
    {
        var templet = m_UnitTemplet!;
        var target = m_ZVMGame.FindTarget(
            this,
            GetSortUnitListByNearDist(),
            FindTargetType,
            GetTeam(),
            m_UnitSyncData.m_PosX,
            templet.m_SeeRange,
            templet.m_bNoBackTarget,
            m_UnitSyncData.m_bRight
        );
        if (target is null)
        {
            return;
        }

        m_UnitSyncData.m_TargetUID = target.m_UnitDataGame.m_GameUnitUID;
        m_TargetUnit = target;
        // Compared with the target at the start of the frame, so finding the same one again raises
        // no flag.
        if (m_UnitSyncData.m_TargetUID != m_TargetUIDOrg)
        {
            m_UnitFrameData.m_bTargetChangeThisFrame = true;
        }
    }

    public void StateChangeToASTAND(bool bForceChange = true, bool bImmediate = false) =>
        StateChange(GetUsableCommonState(m_UnitTemplet!.m_listStandStateData, DefaultStand), bForceChange, bImmediate);

    public void StateChangeToRUN(bool bForceChange = true, bool bImmediate = false) =>
        StateChange(GetUsableCommonState(m_UnitTemplet!.m_listRunStateData, DefaultRun), bForceChange, bImmediate);

    protected void ProcessAI()
    {
        if (
            m_UnitStateNow is not { } state
            || !IsPlaying
            || IsAIDisabled
            || m_ZVMGame.GetGameRuntimeData().m_ZVM_GAME_STATE is < ZVM_GAME_STATE.NGS_PLAY or ZVM_GAME_STATE.NGS_FINISH
        )
        {
            return;
        }

        // Attacks and skills are left to run, except that a looping state of type NST_ATTACK can
        // give way to a skill.
        if (state.m_ZVM_UNIT_STATE_TYPE is not (ZVM_UNIT_STATE_TYPE.NUST_ATTACK or ZVM_UNIT_STATE_TYPE.NUST_SKILL))
        {
            AttackOrMove(state);
        }
        else if (state is { m_ZVM_SKILL_TYPE: ZVM_SKILL_TYPE.NST_ATTACK, m_bAnimLoop: true })
        {
            AIAttack(bSkillCheckOnly: true);
        }

        Patrol(state);
        CountToTargetSearch();
    }

    void AttackOrMove(ZVMUnitState state)
    {
        if (AIAttack(bSkillCheckOnly: false))
        {
            return;
        }

        // A unit with a patrol range does not stop at a target it has reached, but asks for a run
        // instead.
        var patrols = m_UnitTemplet!.m_fPatrolRange > 0;
        if (IsArriveTarget() && !patrols)
        {
            StateChangeToASTAND(bForceChange: false);
        }
        else if (m_UnitSyncData.m_TargetUID >= 1 || patrols)
        {
            AIMove();
        }
        else if (LookForIdleGoal(state, out var distance) is not null && distance > m_UnitDataGame.m_fTargetNearRange)
        {
            AIMove();
        }
    }

    /// <summary>Finds the enemy that a unit without a target moves towards, and faces it.</summary>
    ZVMUnit? LookForIdleGoal(ZVMUnitState state, out float distance)
    {
        distance = FarAway;
        // Starts from the present facing, so that a search without a result does not turn the
        // unit.
        var right = m_UnitSyncData.m_bRight;
        var goal = GetIdleDirRight(ref right, ref distance);
        if (!state.m_bNoChangeRight)
        {
            m_UnitSyncData.m_bRight = right;
        }

        return goal;
    }

    ZVMUnit? FindIdleGoal()
    {
        // A live boss comes first. Units that look for near land or air enemies then try a lookup
        // with their own air flag, and the last resort is any live enemy.
        var enemyIsA = !IsATeam();
        return m_ZVMGame.GetLiveBossUnit(enemyIsA)
            ?? (
                FindTargetType is ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND or ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_AIR
                    ? m_ZVMGame.GetLiveUnit(enemyIsA, IsAirUnit())
                    : null
            )
            ?? m_ZVMGame.GetLiveUnit(enemyIsA);
    }

    /// <summary>Turns the unit back when it has reached an end of its patrol.</summary>
    void Patrol(ZVMUnitState state)
    {
        if (m_UnitTemplet!.m_fPatrolRange <= 0 || state.m_bNoChangeRight || !IsAtPatrolEnd(out var atMin, out var atMax))
        {
            return;
        }

        // True stands for the side of larger X. With a respawn point at 500 and a range of 200, a
        // unit at 720 gets false and one at 280 gets true, so both head back. The map's ends
        // overrule this, since a unit there can only go inwards.
        TurnTo(atMin || (!atMax && m_UnitDataGame.m_RespawnPosX >= m_UnitSyncData.m_PosX));
    }

    bool IsAtPatrolEnd(out bool atMin, out bool atMax)
    {
        var x = m_UnitSyncData.m_PosX;
        // Without a map templet neither end counts as reached, and only the patrol range limits
        // the unit.
        atMin = m_ZVMGame.GetMapTemplet() is { } map && x <= map.GetUnitMinX();
        atMax = m_ZVMGame.GetMapTemplet() is { } sameMap && x >= sameMap.GetUnitMaxX();
        return atMin || atMax || Math.Abs(x - m_UnitDataGame.m_RespawnPosX) > m_UnitTemplet!.m_fPatrolRange;
    }

    void CountToTargetSearch()
    {
        var frame = m_UnitFrameData;
        var hasTarget = m_UnitSyncData.m_TargetUID >= 1;
        frame.m_fFindTargetTime = Math.Max(0, frame.m_fFindTargetTime - m_DeltaTime);
        if (!hasTarget)
        {
            // A unit without a target does not sit out a long wait: with 3 seconds left and a
            // m_FindTargetTime of 0.5, it waits 0.5.
            frame.m_fFindTargetTime = Math.Min(frame.m_fFindTargetTime, m_UnitTemplet!.m_FindTargetTime);
        }

        // With m_bTargetNoChange a unit keeps the target it has, and searches only when it has
        // none.
        if (frame.m_fFindTargetTime <= 0 && !(hasTarget && m_UnitTemplet!.m_bTargetNoChange))
        {
            frame.m_bFindTargetThisFrame = true;
        }
    }
}
