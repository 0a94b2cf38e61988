/*
 * Decides whether a unit should leave its state. StateEvent asks in a fixed order: a survivor's
 * finished animation, death, phase change, the state's exits, statuses, and last the handler for
 * the state's type; the first that answers true ends the search. StateChange only files a request,
 * so the unit is still in its old state when these methods return. True can also mean that nothing
 * else may decide, as for a unit that is already dead.
 */
namespace Veltrane.Model;

// The ways out of a state. Each is true when it asked for a change.
public partial class ZVMUnit
{
    const string FreezeState = "USN_DAMAGE_FREEZE";
    const string StunState = "USN_DAMAGE_STUN";
    const string SleepState = "USN_DAMAGE_SLEEP";
    const string FearState = "USN_DAMAGE_FEAR";
    const string FearNoMoveState = "USN_DAMAGE_FEAR_NOMOVE";

    /// <summary>Seconds for which an arriving unit does not mind being hit.</summary>
    const float StartWithoutFlinching = 0.5f;

    /// <summary>The first way out that is open decides.</summary>
    public virtual void StateEvent()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        if (HasSurvived && IsAnimEnd())
        {
            StateChangeToASTAND(bForceChange: false);
        }
        else if (!TryDeath(state) && !StateEvent_Phase(bRespawnTime: false) && !TryExits(state) && !TryStatusStates(state))
        {
            HandleStateType(state);
        }
    }

    public virtual bool StateEvent_NUST_ASTAND()
    {
        // A unit with a target is not handled here, nor is any before NGS_PLAY, which relies on
        // the order of ZVM_GAME_STATE.
        if (m_ZVMGame.GetGameRuntimeData().m_ZVM_GAME_STATE < ZVM_GAME_STATE.NGS_PLAY || !IsNormal || m_UnitSyncData.m_TargetUID > 0)
        {
            return false;
        }

        if (HasWayToGo() && !HasSurvived && !IsAIDisabled)
        {
            if (CannotRun)
            {
                return false;
            }

            StateChangeToRUN();
            return true;
        }

        StateChangeToASTAND(bForceChange: false);
        return true;
    }

    public virtual bool StateEvent_NUST_MOVE()
    {
        // One reason is enough to keep moving: a target or a patrol range does so even without a
        // goal.
        if (
            !HasSurvived
            && !IsAIDisabled
            && (!IsNormal || m_UnitSyncData.m_TargetUID > 0 || m_UnitTemplet!.m_fPatrolRange > 0 || HasWayToGo())
        )
        {
            return false;
        }

        StateChangeToASTAND(bForceChange: false);
        return true;
    }

    /// <summary>Runs for the own ship, or away from the enemy's.</summary>
    public virtual bool StateEvent_NUSE_FEAR()
    {
        if (!IsNormal)
        {
            return false;
        }

        // True without a request: there is no run to steer or to stop.
        if (CannotRun || m_UnitStateNow?.m_bRun != true)
        {
            return true;
        }

        if (!m_UnitStateNow.m_bNoChangeRight)
        {
            FaceSafety();
        }

        // A patrolling unit stops in fear at the end of its range. With a range of 0 or less
        // nothing ends the run here.
        if (m_UnitTemplet!.m_fPatrolRange <= 0 || !IsAtPatrolEnd(out _, out _))
        {
            return false;
        }

        StateChange(FearNoMoveState);
        return true;
    }

    public virtual bool StateEvent_NUST_ATTACK()
    {
        if (IsAIDisabled)
        {
            StateChangeToASTAND(bForceChange: false);
            return true;
        }

        // The attack goes on until its animation ends; a looping one does not end here. If
        // AIAttack succeeds, the unit must not be sent standing or moving.
        if (!IsAnimEnd() || m_UnitStateNow?.m_bAnimLoop == true || AIAttack(bSkillCheckOnly: false))
        {
            return false;
        }

        if (IsArriveTarget())
        {
            StateChangeToASTAND(bForceChange: false);
        }
        else
        {
            AIMove();
        }

        // False even after the requests above, so HandleStateType still goes on to its test for
        // fear.
        return false;
    }

    bool IsNormal => m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL;

    bool TryDeath(ZVMUnitState state)
    {
        if (
            state.m_ZVM_UNIT_STATE_TYPE == ZVM_UNIT_STATE_TYPE.NUST_DIE
            && m_UnitFrameData.m_fStateTime >= m_UnitTemplet!.m_fDieCompleteTime
        )
        {
            // Death is set and synced once; later calls only return true, which keeps the dead
            // unit from the other ways out.
            if (!IsDie())
            {
                m_PushSyncData = true;
                SetDie();
            }

            return true;
        }

        if (!IsAnimEnd())
        {
            return false;
        }

        if (IsDying() && IsSet(state.m_AnimEndDyingState))
        {
            return Leave(state.m_AnimEndDyingState);
        }

        // A unit without HP that is still in the air has to land first. Leave stands last because
        // it makes the request.
        return m_UnitFrameData.m_bFootOnLand
            && state.m_ZVM_UNIT_STATE_TYPE != ZVM_UNIT_STATE_TYPE.NUST_DIE
            && m_UnitSyncData.GetHP().IsNearlyZero()
            && Leave(m_UnitTemplet!.m_DyingState);
    }

    /// <summary>Whether the unit should walk on: it has somewhere to go, or needs no goal, and has not arrived.</summary>
    bool HasWayToGo()
    {
        // Needs a current state. The range itself does not count as arrived: with
        // m_fTargetNearRange 100, a distance of 100 still walks and 99 does not.
        var goal = LookForIdleGoal(m_UnitStateNow!, out var distance);
        return (goal is not null || FindTargetType == ZVM_FIND_TARGET_TYPE.NFTT_NO) && distance >= m_UnitDataGame.m_fTargetNearRange;
    }

    void FaceSafety()
    {
        // The own ship at 0 and the unit at 500 gives left, towards it. Without an own ship, an
        // enemy's at 300 gives right, away from it. With neither, the facing stays.
        if (m_ZVMGame.GetLiveBossUnit(GetTeam()) is { } own)
        {
            m_UnitSyncData.m_bRight = m_UnitSyncData.m_PosX < own.m_UnitSyncData.m_PosX;
        }
        else if (m_ZVMGame.GetLiveEnemyBossUnit(GetTeam()) is { } enemy)
        {
            m_UnitSyncData.m_bRight = m_UnitSyncData.m_PosX >= enemy.m_UnitSyncData.m_PosX;
        }
    }

    void HandleStateType(ZVMUnitState state)
    {
        var handled =
            !state.m_bNoStateTypeEvent
            && state.m_ZVM_UNIT_STATE_TYPE switch
            {
                ZVM_UNIT_STATE_TYPE.NUST_ASTAND => StateEvent_NUST_ASTAND(),
                ZVM_UNIT_STATE_TYPE.NUST_MOVE => StateEvent_NUST_MOVE(),
                ZVM_UNIT_STATE_TYPE.NUST_ATTACK or ZVM_UNIT_STATE_TYPE.NUST_SKILL => StateEvent_NUST_ATTACK(),
                _ => false,
            };
        if (!handled && !state.m_bNoStateTypeEvent && state.m_StatusEffectType == ZVM_UNIT_STATUS_EFFECT.NUSE_FEAR)
        {
            StateEvent_NUSE_FEAR();
        }
    }

    /// <summary>A status takes over the unit; without it, the unit leaves the state that shows it.</summary>
    bool TryStatusStates(ZVMUnitState state)
    {
        if (state.IsBadStatusState && !HasStatus(state.m_StatusEffectType))
        {
            StateChangeToASTAND(bForceChange: false);
            return true;
        }

        if (m_UnitSyncData.GetHP() <= 0 || state.m_ZVMEventUnitChange is not null)
        {
            return false;
        }

        // Freezing comes before the test for footing, so it also takes units in the air or in a
        // damage state. Stun, sleep and fear wait for both to pass, and the earlier one wins.
        if (HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_FREEZE))
        {
            return Enter(FreezeState);
        }

        if (!m_UnitFrameData.m_bFootOnLand || state.m_ZVM_UNIT_STATE_TYPE == ZVM_UNIT_STATE_TYPE.NUST_DAMAGE)
        {
            return false;
        }

        if (HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN))
        {
            return Enter(StunState);
        }

        if (HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP))
        {
            return Enter(SleepState);
        }

        return HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_FEAR) && Enter(CannotRun ? FearNoMoveState : FearState);
    }

    bool Enter(string stateName)
    {
        // Not forced, so a status that lasts does not restart its own state. The answer is still
        // true, which keeps the type's handler from running.
        StateChange(stateName, bForceChange: false);
        return true;
    }

    bool Leave(string stateName)
    {
        // Forced by default, so this restarts the state even if the unit is already in it.
        StateChange(stateName);
        return true;
    }
}
