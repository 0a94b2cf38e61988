/*
 * Runs the effect's state machine. StateChange only stores a name in m_StateNameNext;
 * DoStateEndStart later lets the old state's end events run, swaps the state and starts the new
 * one. StateUpdate then turns, searches, runs the events and moves the effect, and StateEvent asks
 * FindExit whether to request another state. As there is a single slot for requests, a later valid
 * one replaces an earlier one that has not been carried out.
 */
namespace Veltrane.Model;

// The effect's state. Changes are requests, carried out at the next state step.
public partial class ZVMDamageEffect
{
    public void StateChangeByUnitState(string stateName, bool bForceChange = true) => StateChange(stateName, bForceChange);

    public virtual void StateChange(string stateName, bool bForceChange = true)
    {
        // A forced request for the running state restarts it, with its end events, clocks and
        // hits. Without force such a request is dropped, and a request already waiting stays.
        if (!bForceChange && m_EffectStateNow?.m_StateName == stateName)
        {
            return;
        }

        if (m_DETemplet is null)
        {
            Log.Error("StateChange m_DETemplet is null");
        }
        else if (m_DETemplet.GetState(stateName) is null)
        {
            Log.Error($"StateChange {m_DETemplet.m_MainEffectName} GetState is null stateName: {stateName}");
        }
        else
        {
            // Only names that the definition knows get here. An unknown one is logged and leaves
            // an earlier request in place.
            m_StateNameNext = stateName;
        }
    }

    public void DoStateEndStart()
    {
        if (!IsSet(m_StateNameNext))
        {
            return;
        }

        // The end events read m_EffectStateNow, so they must run before the swap. The next name is
        // read only afterwards, so a request made while the state ends decides where it goes.
        StateEnd();
        m_StateNameNow = m_StateNameNext;
        // Cleared before StateStart, so that a request made while the new state starts is not
        // lost.
        m_StateNameNext = "";
        if (m_DETemplet is null)
        {
            Log.Error("m_DETemplet is null");
            return;
        }

        m_EffectStateNow = m_DETemplet.GetState(m_StateNameNow);
        if (m_EffectStateNow is null)
        {
            Log.Error($"{m_DETemplet.m_MainEffectName} m_EffectStateNow is null stateName: {m_StateNameNow}");
        }
        else
        {
            StateStart();
        }
    }

    protected virtual void StateStart()
    {
        m_DEData.m_bStateFirstFrame = true;
        if (m_DETemplet is not { } templet || m_EffectStateNow is not { } state)
        {
            Log.Error(m_DETemplet is null ? "m_DETemplet is null" : $"{m_DETemplet.m_MainEffectName} m_EffectStateNow is null");
            return;
        }

        // Hits of the state before must not count for this one's attacks.
        ForgetHits();
        m_DEData.m_fAnimTime = m_DEData.m_fAnimTimeBack = 0;
        m_DEData.m_fAnimTimeMax = ZVMAnimDataManager.GetAnimTimeMax(templet.m_MainEffectName, templet.m_MainEffectName, state.m_AnimName);
        if (m_DEData.m_fAnimTimeMax.IsNearlyZero())
        {
            Log.Error($"ZVMDamageEffect NoExistAnim: {templet.m_MainEffectName} : {state.m_AnimName}");
            return;
        }

        m_DEData.m_AnimPlayCount = 0;
        m_DEData.m_fStateTime = m_DEData.m_fStateTimeBack = 0;
        RestartEvents(allClocks: true);
        // The 0 for an endless state is not a limit: DieCheck does not compare the time for that
        // type.
        m_DEData.m_fLifeTimeMax = state.m_ZVM_LIFE_TIME_TYPE == ZVM_LIFE_TIME_TYPE.NLTT_INFINITY ? 0 : state.m_LifeTime;
        // Faces the target at once; otherwise the state could begin with its back to it until the
        // timer in StateUpdate runs out.
        SeeTarget();
    }

    protected virtual void StateEnd()
    {
        // The first state has none before it, so there is nothing to end.
        if (m_EffectStateNow is null)
        {
            return;
        }

        ProcessEventDirSpeed(bStateEnd: true);
        ProcessEventSpeed(bStateEnd: true);
        ProcessEventSpeedX(bStateEnd: true);
        ProcessEventSpeedY(bStateEnd: true);
        ProcessEventMove(bStateEnd: true);
        ProcessEventSound(bStateEnd: true);
        ProcessEventCameraCrash(bStateEnd: true);
        ProcessEventDissolve(bStateEnd: true);
        ProcessEventEffect(bStateEnd: true);
        ProcessEventDamageEffect(bStateEnd: true);
        ProcessEventBuff(bStateEnd: true);
        ProcessEventStatus(bStateEnd: true);
        ProcessEventHeal(bStateEnd: true);
    }

    protected virtual void StateUpdate()
    {
        if (m_EffectStateNow is null)
        {
            return;
        }

        // A see time of 0 makes the effect look at its target in every frame.
        m_DEData.m_fSeeTargetTimeNow -= m_fDeltaTime;
        if (m_DEData.m_fSeeTargetTimeNow <= 0)
        {
            m_DEData.m_fSeeTargetTimeNow = m_DETemplet!.m_fSeeTargetTime;
            SeeTarget();
        }

        // The search comes before the events so that they work with the new target. The attacks
        // come before PhysicProcess, so this frame's flight is not yet in the effect's position
        // when they run.
        FindTarget();
        ProcessEventTargetDirSpeed();
        ProcessEventDirSpeed();
        ProcessEventSpeed();
        ProcessEventSpeedX();
        ProcessEventSpeedY();
        ProcessEventMove();
        ProcessEventAttack();
        ProcessEventSound();
        ProcessEventCameraCrash();
        ProcessEventDissolve();
        ProcessEventEffect();
        ProcessEventDamageEffect();
        ProcessEventBuff();
        ProcessEventStatus();
        ProcessEventHeal();
        PhysicProcess();
        MapEdgeProcess();
        EndFrameOfEvents();
    }

    /// <summary>The first way out that is open decides.</summary>
    protected virtual void StateEvent()
    {
        // Only a request: the state changes in the next DoStateEndStart, so the current one still
        // finishes this frame.
        if (m_EffectStateNow is { } state && FindExit(state) is { } stateName)
        {
            StateChange(stateName);
        }
    }

    static bool IsSet(string? name) => name is { Length: > 1 };

    string? FindExit(ZVMDamageEffectState state)
    {
        // A negative time switches this exit off. A time of 0 opens it in the state's first frame,
        // after its events have run once.
        if (state.m_StateTimeChangeStateTime >= 0 && state.m_StateTimeChangeStateTime <= m_DEData.m_fStateTime)
        {
            return state.m_StateTimeChangeState;
        }

        if (IsSet(state.m_AnimEndChangeState) && m_DEData.m_fAnimTime >= m_DEData.m_fAnimTimeMax)
        {
            return state.m_AnimEndChangeState;
        }

        if (IsSet(state.m_FootOnLandChangeState) && m_DEData.m_bFootOnLand)
        {
            return state.m_FootOnLandChangeState;
        }

        if (state.m_DamageCountChangeStateCount >= 1 && m_DEData.m_DamageCountNow >= state.m_DamageCountChangeStateCount)
        {
            return state.m_DamageCountChangeState;
        }

        // As for the moves, a last target x near 0 stands for no target seen, which keeps both
        // distance exits shut.
        if (m_DEData.m_fLastTargetPosX.IsNearlyZero())
        {
            return null;
        }

        // Asked before the near exit, which matters after a long step: with a far distance of 300,
        // an effect that flies past the target and ends 350 beyond it takes the far exit, though
        // HasPassedLastTarget holds too.
        if (state.m_TargetDistFarChangeStateDist > 0 && DistToLastTarget >= state.m_TargetDistFarChangeStateDist)
        {
            return state.m_TargetDistFarChangeState;
        }

        return
            state.m_TargetDistNearChangeStateDist > 0 && (DistToLastTarget <= state.m_TargetDistNearChangeStateDist || HasPassedLastTarget)
            ? state.m_TargetDistNearChangeState
            : null;
    }

    void FindTarget()
    {
        if (m_DETemplet is not { m_fFindTargetTime: > 0 } templet)
        {
            return;
        }

        m_DEData.m_fFindTargetTimeNow -= m_fDeltaTime;
        if (m_DEData.m_fFindTargetTimeNow > 0)
        {
            return;
        }

        m_DEData.m_fFindTargetTimeNow = templet.m_fFindTargetTime;
        // m_bTargetNoChange goes by the UID, which stays when the unit is gone, so such an effect
        // does not look for a replacement.
        if (m_DEData.m_TargetGameUnitUID > 0 && templet.m_bTargetNoChange)
        {
            return;
        }
        // If the search finds nobody, the next frame goes back to the old target.
        m_TargetUnit = m_ZVMGame.FindTarget(
            GetMasterUnit(),
            GetSortUnitListByNearDist(),
            templet.m_ZVM_FIND_TARGET_TYPE,
            m_DEData.m_ZVM_TEAM_TYPE,
            m_DEData.m_PosX,
            templet.m_fSeeRange,
            templet.m_bNoBackTarget,
            m_DEData.m_bRight
        );
        if (m_TargetUnit is not null)
        {
            // The UID is what makes the choice last, since Update looks the target up by it. The
            // last target position follows only then, so until the next Update distances still
            // refer to the old place.
            m_DEData.m_TargetGameUnitUID = m_TargetUnit.m_UnitDataGame.m_GameUnitUID;
        }
    }

    void SeeTarget()
    {
        if (m_TargetUnit is not { } target || m_DETemplet is not { m_bSeeTarget: true } templet)
        {
            return;
        }

        // At the same x the effect faces left.
        var right = m_DEData.m_PosX < target.m_UnitSyncData.m_PosX;
        // m_SpeedX counts along the facing, so changing its sign together with the facing keeps
        // the flight as it was: 300 facing right and -300 facing left both move right. Without
        // m_bSeeTargetSpeed, an effect that flies by m_SpeedX reverses its course when it turns.
        if (templet.m_bSeeTargetSpeed && right != m_DEData.m_bRight)
        {
            m_DEData.m_SpeedX = -m_DEData.m_SpeedX;
        }

        m_DEData.m_bRight = right;
    }
}
