/*
 * Advances the unit's current state by one frame, on the authority and on a follower's copy alike.
 * StateUpdate picks the target and the run speed, lets the authority work out HP and AI while a
 * follower predicts HP, then turns the unit, fires the state's events and ends with buffs and
 * movement. The steps share m_UnitFrameData and m_DeltaTime, so m_DeltaTime must be set before the
 * call. While GetWorldStopTime() is above 0, HP, cooldowns, statuses and timed buffs wait, but the
 * other steps go on.
 */
namespace Veltrane.Model;

// One frame of the current state.
public partial class ZVMUnit
{
    public virtual void StateUpdate()
    {
        // Without a state nothing moves on, not even the live time. The local keeps run speed, AI
        // checks and facing on one state for the frame, even if m_UnitStateNow changes meanwhile.
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        var worldRuns = m_ZVMGame.GetWorldStopTime() <= 0;
        // Comes first because Decide and the facing step work with the target found here.
        UpdateTarget();
        m_dicKillFeedBackGameUnitUID.Clear();
        UpdateRunSpeed(state);
        if (IsAuthority)
        {
            Decide(state, worldRuns);
        }
        else if (worldRuns)
        {
            PredictHP();
        }

        UpdateFacing(state);

        m_UnitFrameData.m_fLiveTime += m_DeltaTime;
        if (worldRuns)
        {
            ProcessCoolTime();
        }

        ProcessStateEvents();
        ProcessAutoShipSkill();
        ProcessDangerCharge();
        AccumStateProcessUpdate();
        if (worldRuns)
        {
            // The order counts: this rebuilds the status sets, and ProcessStatusAffect then acts
            // on the new result. In a stopped world neither runs, so the statuses stay as they
            // were.
            ProcessStatusApply();
            ProcessBuff();
            ProcessStatusAffect();
        }

        // Stands outside the check for a stopped world, so the waits between repeated buffs go on
        // running.
        ProcessStaticBuff();
        ProcessLeaguePvpRageBuff();
        ProcessLeaguePvpDeadlineBuff();
        PhysicProcess();
        MapEdgeProcess();
        EndFrameOfEvents();
        m_UnitFrameData.m_fHitLightTime = Math.Max(0, m_UnitFrameData.m_fHitLightTime - m_DeltaTime);
    }

    void UpdateTarget()
    {
        m_TargetUnit = GetTargetUnit();
        if (m_TargetUnit is not { IsPlaying: true } target)
        {
            return;
        }

        // Written only while the target plays, so after its loss these keep the place where it was
        // last seen.
        m_UnitFrameData.m_LastTargetPosX = target.m_UnitSyncData.m_PosX;
        m_UnitFrameData.m_LastTargetPosZ = target.m_UnitSyncData.m_PosZ;
        m_UnitFrameData.m_LastTargetJumpYPos = target.m_UnitSyncData.m_JumpYPos;
    }

    void UpdateRunSpeed(ZVMUnitState state)
    {
        // The comparison uses the base speed, without the rate. With a base of 100 and a rate of
        // 0.2 the speed becomes 120, and later frames leave it alone; under fear it becomes 60,
        // which is below 100, so it is worked out again each frame.
        if (!state.m_bRun || m_UnitFrameData.m_fSpeedX >= m_UnitTemplet!.m_SpeedRun)
        {
            return;
        }

        var speed = m_UnitTemplet.m_SpeedRun * (1 + GetStat(ZVM_STAT_TYPE.NST_MOVE_SPEED_RATE));
        m_UnitFrameData.m_fSpeedX = HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_FEAR) ? speed * 0.5f : speed;
    }

    void Decide(ZVMUnitState state, bool worldRuns)
    {
        if (worldRuns)
        {
            HPProcess();
        }

        // Counts the seconds without a playing target in a row; one frame with such a target sets
        // it back to 0. It also counts while the world is stopped.
        if (m_TargetUnit is { IsPlaying: true })
        {
            m_UnitFrameData.m_fTargetLostDurationTime = 0;
        }
        else
        {
            m_UnitFrameData.m_fTargetLostDurationTime += m_DeltaTime;
        }

        // The AI comes last, so it sees this frame's HP and target loss. Start and damage states
        // run to their end without it.
        if (!IsStartOrDamage(state) && !state.m_bNoAI)
        {
            ProcessAI();
        }
    }

    void UpdateFacing(ZVMUnitState state)
    {
        if (IsStartOrDamage(state))
        {
            return;
        }

        if (state.m_bSeeTarget)
        {
            SeeTarget();
        }

        if (state.m_bSeeMoreEnemy)
        {
            SeeMoreEnemy();
        }
    }

    static bool IsStartOrDamage(ZVMUnitState state) =>
        state.m_ZVM_UNIT_STATE_TYPE is ZVM_UNIT_STATE_TYPE.NUST_START or ZVM_UNIT_STATE_TYPE.NUST_DAMAGE;

    /// <summary>Events of the same frame see what those before them did, so their order counts.</summary>
    void ProcessStateEvents()
    {
        ProcessEventText();
        ProcessEventSpeed();
        ProcessEventSpeedX();
        ProcessEventSpeedY();
        ProcessEventMove();
        ProcessEventAttack();
        ProcessEventStopTime();
        ProcessEventInvincible();
        ProcessEventInvincibleGlobal();
        ProcessEventSuperArmor();
        ProcessEventSound();
        ProcessEventColor();
        ProcessEventCameraCrash();
        ProcessEventCameraMove();
        ProcessEventFadeWorld();
        ProcessEventDissolve();
        ProcessEventMotionBlur();
        ProcessEventEffect();
        ProcessEventHyperSkillCutIn();
        ProcessEventDamageEffect();
        ProcessEventDEStateChange();
        ProcessEventGameSpeed();
        ProcessEventAnimSpeed();
        ProcessEventBuff();
        ProcessEventStatus();
        ProcessEventRespawn();
        ProcessEventUnitChange();
        ProcessEventDie();
        ProcessEventChangeState();
        ProcessEventAgro();
        ProcessEventHeal();
        ProcessEventCost();
        ProcessEventDispel();
        ProcessEventStun();
        ProcessEventCatch();
        ProcessEventChangeCooltime();
    }

    /// <summary>
    /// Runs the handlers with bStateEnd set, for events that fire when a state ends. Attack,
    /// invincibility, super armour, world fade, motion blur, skill cut-in, animation speed and
    /// cooldown change have no call here. The order differs slightly from ProcessStateEvents: stun
    /// comes before cost and dispel.
    /// </summary>
    void ProcessStateEndEvents()
    {
        ProcessEventText(bStateEnd: true);
        ProcessEventSpeed(bStateEnd: true);
        ProcessEventSpeedX(bStateEnd: true);
        ProcessEventSpeedY(bStateEnd: true);
        ProcessEventMove(bStateEnd: true);
        ProcessEventStopTime(bStateEnd: true);
        ProcessEventInvincibleGlobal(bStateEnd: true);
        ProcessEventSound(bStateEnd: true);
        ProcessEventColor(bStateEnd: true);
        ProcessEventCameraCrash(bStateEnd: true);
        ProcessEventCameraMove(bStateEnd: true);
        ProcessEventDissolve(bStateEnd: true);
        ProcessEventEffect(bStateEnd: true);
        ProcessEventDEStateChange(bStateEnd: true);
        ProcessEventDamageEffect(bStateEnd: true);
        ProcessEventGameSpeed(bStateEnd: true);
        ProcessEventBuff(bStateEnd: true);
        ProcessEventStatus(bStateEnd: true);
        ProcessEventRespawn(bStateEnd: true);
        ProcessEventUnitChange(bStateEnd: true);
        ProcessEventDie(bStateEnd: true);
        ProcessEventChangeState(bStateEnd: true);
        ProcessEventAgro(bStateEnd: true);
        ProcessEventHeal(bStateEnd: true);
        ProcessEventStun(bStateEnd: true);
        ProcessEventCost(bStateEnd: true);
        ProcessEventDispel(bStateEnd: true);
        ProcessEventCatch(bStateEnd: true);
    }
}
