/*
 * Moves a unit through its phases and runs the countdown of a danger charge. StateEvent_Phase
 * takes the first phase that IsDue accepts, sets its cooldowns and asks for its state.
 * ProcessDangerCharge ends a charge by cancel or by success, using the damage and hits gathered in
 * the frame data.
 */
namespace Veltrane.Model;

// Phases, and the danger charge: each is true when it asked for a change of state.
public partial class ZVMUnit
{
    /// <summary>Moves on to the next phase that is due; at a respawn to all of them, without a word.</summary>
    public virtual bool StateEvent_Phase(bool bRespawnTime)
    {
        var phases = m_UnitTemplet!.m_listPhaseChangeData;
        if (phases.Count == 0 || (!bRespawnTime && !CanChangePhase))
        {
            return false;
        }

        foreach (var phase in phases)
        {
            if (!IsDue(phase))
            {
                continue;
            }

            foreach (var cool in phase.m_listChangeCoolTime)
            {
                SetStateCoolTime(cool.m_StateName, bMax: false, cool.m_fCoolTime);
            }

            // IsDue accepts only phases above this number, so none is entered twice. With phases 1
            // and 2 both due, a call in battle stops at 1, while a respawn goes on to 2.
            m_UnitFrameData.m_PhaseNow = phase.m_TargetPhase;
            if (bRespawnTime)
            {
                continue;
            }

            StateChange(phase.m_ChangeStateName);
            ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_INVINCIBLE, 0.1f, this, bForceOverwrite: false, bServerOnly: true);
            return true;
        }

        return false;
    }

    /// <summary>True when the charge has ended in this frame, either way.</summary>
    public virtual bool ProcessDangerCharge()
    {
        var frame = m_UnitFrameData;
        if (
            frame.m_fDangerChargeTime <= 0
            || m_UnitStateNow?.m_DangerCharge is not { m_fChargeTime: > 0 } charge
            || IsDyingOrDie()
            || m_ZVMGame.GetGameRuntimeData().m_ZVM_GAME_STATE != ZVM_GAME_STATE.NGS_PLAY
        )
        {
            return false;
        }

        // Cancelling is tested before the countdown, so enough damage in the last frame still
        // cancels. A rate of 0.1 on 5000 full HP needs 500 damage. A limit of 0 switches its test
        // off.
        if (
            (charge.m_fCancelDamageRate > 0 && frame.m_fDangerChargeDamage >= GetMaxHP(charge.m_fCancelDamageRate))
            || (charge.m_CancelHitCount >= 1 && frame.m_DangerChargeHitCount >= charge.m_CancelHitCount)
        )
        {
            StateChange(charge.m_CancelState);
            return true;
        }

        // The charge stands still while the world is stopped.
        if (m_ZVMGame.GetWorldStopTime() <= 0)
        {
            frame.m_fDangerChargeTime -= m_DeltaTime;
        }

        if (frame.m_fDangerChargeTime > 0)
        {
            return false;
        }

        // Exactly 0 makes the next call return at the top, so the end is reported once.
        frame.m_fDangerChargeTime = 0;
        if (IsAuthority)
        {
            StateChange(charge.m_SuccessState);
        }

        return true;
    }

    /// <summary>Skills are not cut short by a phase.</summary>
    bool CanChangePhase =>
        m_UnitStateNow
            is {
                // A unit without a current state does not match either, and so cannot change
                // phase.
                m_ZVM_UNIT_STATE_TYPE: not (ZVM_UNIT_STATE_TYPE.NUST_START or ZVM_UNIT_STATE_TYPE.NUST_SKILL),
                m_ZVM_SKILL_TYPE: not (ZVM_SKILL_TYPE.NST_SKILL or ZVM_SKILL_TYPE.NST_HYPER),
            };

    /// <summary>
    /// All conditions must hold together, and one of 0 or less is ignored. A phase with rate 0.5
    /// and time 30 needs both half HP or less and a life of at least 30.
    /// </summary>
    bool IsDue(ZVMPhaseChangeData phase)
    {
        var frame = m_UnitFrameData;
        var rate = GetHPRate();
        return frame.m_PhaseNow < phase.m_TargetPhase
            && rate > 0
            && !IsDyingOrDie()
            && (phase.m_fChangeConditionHPRate <= 0 || rate <= phase.m_fChangeConditionHPRate)
            && (phase.m_fChangeConditionTime <= 0 || frame.m_fLiveTime >= phase.m_fChangeConditionTime)
            && (phase.m_ChangeConditionMyKill <= 0 || frame.m_KillCount >= phase.m_ChangeConditionMyKill)
            && (!phase.m_bChangeConditionImmortalStart || frame.m_bImmortalStart)
            && CheckEventCondition(phase.m_Condition);
    }
}
