/*
 * Works out what a hit does to both sides. DamageReact sorts out hits that cannot touch the unit,
 * wakes a sleeper and hands over to React, which breaks barriers, weighs evasion and armor, knocks
 * back and, with authority, lets the unit counter, be caught or change state. The outcome stands
 * in m_ReActResult of the hit, which AttackResult reads for the attacker, so DamageReact has to
 * come first. TakeAnswer then gives the attacker its stagger or the state that the hit names.
 */
namespace Veltrane.Model;

// How a unit takes a hit, and what a hit does to the one that deals it.
public partial class ZVMUnit
{
    const string DamageAState = "USN_DAMAGE_A";
    const string DamageBState = "USN_DAMAGE_B";
    const string DamageDownState = "USN_DAMAGE_DOWN";
    const string DamageAirDownState = "USN_DAMAGE_AIR_DOWN";
    const string DamageAirUpState = "USN_DAMAGE_AIR_UP";

    /// <summary>Seconds for which a hit unit flashes.</summary>
    const float HitLightTime = 0.15f;

    /// <summary>Seconds before a stop takes hold.</summary>
    const float StopReserveTime = 0.08f;

    /// <summary>Writes the reaction into the instance.</summary>
    public virtual void DamageReact(ZVMDamageInst cZVMDamageInst, bool bBuffDamage)
    {
        if (cZVMDamageInst.m_Templet is not { } damage)
        {
            return;
        }

        // NRT_NO tells AttackResult that there is nothing for the attacker to do.
        if (m_UnitStateNow is not { } state)
        {
            cZVMDamageInst.m_ReActResult = ZVM_REACT_TYPE.NRT_NO;
            return;
        }

        // A forced hit goes through invincibility. Any other ends here, so the unit neither
        // flashes nor wakes.
        if (cZVMDamageInst.m_EventAttack?.m_bForceHit != true && IsInvincible())
        {
            cZVMDamageInst.m_ReActResult = ZVM_REACT_TYPE.NRT_INVINCIBLE;
            return;
        }

        m_UnitFrameData.m_fHitLightTime = HitLightTime;
        // A unit that is not in play flashes but does not react, and the result stays as it came.
        if (!IsPlaying)
        {
            return;
        }

        if (HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP))
        {
            RemoveStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP);
        }
        // The blow may have come from the very buff that let the unit sleep.
        if (cZVMDamageInst.m_Templet != damage)
        {
            return;
        }

        React(cZVMDamageInst, damage, state, bBuffDamage);
    }

    /// <summary>The attacker's side of a hit that it has dealt.</summary>
    public virtual void AttackResult(ZVMDamageInst cZVMDamageInst)
    {
        if (!IsPlaying || cZVMDamageInst is { m_ReActResult: ZVM_REACT_TYPE.NRT_NO } or { m_Templet: null })
        {
            return;
        }

        // SetStopTime also sets the reserve time to 0.08, so the reserve time of the hit has to
        // come after it.
        SetStopTime(cZVMDamageInst.m_Templet.m_fStopTimeAtk, ZVM_STOP_TIME_INDEX.NSTI_DAMAGE);
        SetStopReserveTime(cZVMDamageInst.m_Templet.m_fStopReserveTimeAtk);
        if (IsAuthority)
        {
            TakeAnswer(cZVMDamageInst);
        }
    }

    public void SetStopTime(float fStopTime, ZVM_STOP_TIME_INDEX stopTimeIndex)
    {
        m_UnitFrameData.m_StopTime[(int)stopTimeIndex] = fStopTime;
        m_UnitFrameData.m_fStopReserveTime = StopReserveTime;
    }

    /// <summary>A countered attacker staggers; any other does what its hit says.</summary>
    internal void TakeAnswer(ZVMDamageInst hit)
    {
        const float staggerTime = 0.5f;
        const float staggerReserveTime = 0.1f;
        if (hit.m_ReActResult != ZVM_REACT_TYPE.NRT_REVENGE)
        {
            StateChange(hit.m_Templet?.m_AttackerStateChange);
            return;
        }

        if (m_UnitTemplet!.m_bNoDamageState)
        {
            StateChangeToASTAND();
        }
        else
        {
            // Only a ground unit that is off the land and can be downed falls; any other staggers
            // where it is.
            StateChange(
                IsAirUnit() || m_UnitFrameData.m_bFootOnLand || m_UnitTemplet.m_bNoDamageDownState ? DamageAState : DamageAirDownState
            );
        }

        SetStopTime(staggerTime, ZVM_STOP_TIME_INDEX.NSTI_DAMAGE);
        SetStopReserveTime(staggerReserveTime);
    }

    void React(ZVMDamageInst hit, ZVMDamageTemplet damage, ZVMUnitState state, bool buffDamage)
    {
        m_UnitSyncData.m_bAttackerZUp = m_UnitSyncData.m_PosZ < hit.m_AttackerPosZ;
        // Comes before the check of evasion and armor, so a barrier breaks even if the hit does
        // not move the unit.
        if (IsAuthority && damage.m_bCrashBarrier)
        {
            CrashBarrier(hit, damage);
        }

        var unmoved = hit.m_bEvade || IsArmoredAgainst(damage);
        if (unmoved)
        {
            hit.m_ReActResult = ZVM_REACT_TYPE.NRT_NO_ACTION;
        }
        else
        {
            KnockBack(hit, damage, state);
        }

        if (!IsAuthority)
        {
            return;
        }

        // Revenge is tried even by an unmoved unit. One that has countered gets no damage state
        // afterwards, which would replace its answer.
        var countered = TakeRevenge(hit, damage, state, buffDamage);
        if (!unmoved)
        {
            BeCaught(hit, state);
            if (!countered && !m_UnitTemplet!.m_bNoDamageState)
            {
                StateChange(GetDamageState(hit.m_ReActResult));
            }
        }

        // Asks for a push only if no next state is set. A flag that is already up, as from
        // BeCaught, stays up.
        m_PushSyncData |= !IsSet(m_StateNameNext);
    }

    bool IsArmoredAgainst(ZVMDamageTemplet damage)
    {
        // Equal levels hold the unit in place. Without armor it is moved even by a hit whose crash
        // level is NSAL_NO.
        var armor = m_UnitFrameData.CurrentSuperArmorLevel;
        return armor != ZVM_SUPER_ARMOR_LEVEL.NSAL_NO && armor >= damage.m_CrashSuperArmorLevel;
    }

    /// <summary>The barrier ends with the next frame. What it had left may hurt its holder.</summary>
    void CrashBarrier(ZVMDamageInst hit, ZVMDamageTemplet damage)
    {
        if (m_UnitFrameData.m_BarrierBuffData is not { m_ZVMBuffTemplet.m_bNotDispel: false } barrier)
        {
            return;
        }

        // With 200 left and a factor of 0.5 the holder takes 100, credited to the attacker. This
        // has to be reckoned before the barrier is overwritten below.
        if (damage.m_fFeedbackBarrier > 0 && barrier.m_fBarrierHP > 0 && !IsBoss())
        {
            AddDamage(
                bAttackCountOver: false,
                barrier.m_fBarrierHP * damage.m_fFeedbackBarrier,
                ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL,
                hit.m_AttackerGameUnitUID,
                hit.m_AttackerTeamType
            );
        }

        // Marks the end as a crash, so that ProcessBuffDelete adds no follow-up buff.
        barrier.m_fBarrierHP = ZVMBuffData.CrashedBarrier;
    }

    void BeCaught(ZVMDamageInst hit, ZVMUnitState state)
    {
        // A catcher that is already noted is not noted again, so a repeated catch pushes nothing.
        if (
            hit.m_ReActResult != ZVM_REACT_TYPE.NRT_DAMAGE_CATCH
            || state.m_bNoMove
            || m_UnitTemplet!.m_bNoMove
            || IsBoss()
            || m_UnitSyncData.m_CatcherGameUnitUID == hit.m_AttackerGameUnitUID
        )
        {
            return;
        }

        m_UnitSyncData.m_CatcherGameUnitUID = hit.m_AttackerGameUnitUID;
        m_PushSyncData = true;
    }

    string? GetDamageState(ZVM_REACT_TYPE reaction)
    {
        var flies = IsAirUnit();
        var stands = flies || m_UnitFrameData.m_bFootOnLand;
        // The arms are tried from the top, so a guarded one has to stay above the plain one for
        // the same reaction. Null stands for no damage state.
        return reaction switch
        {
            ZVM_REACT_TYPE.NRT_DAMAGE_CATCH or ZVM_REACT_TYPE.NRT_DAMAGE_A => stands ? DamageAState : DamageAirDownState,
            ZVM_REACT_TYPE.NRT_DAMAGE_B => stands ? DamageBState : DamageAirDownState,
            ZVM_REACT_TYPE.NRT_DAMAGE_DOWN when flies || m_UnitTemplet!.m_bNoDamageDownState => DamageAState,
            ZVM_REACT_TYPE.NRT_DAMAGE_DOWN => stands ? DamageDownState : DamageAirDownState,
            ZVM_REACT_TYPE.NRT_DAMAGE_UP when HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMUNE_AIRBORNE) => null,
            ZVM_REACT_TYPE.NRT_DAMAGE_UP => flies ? DamageBState
            : m_UnitTemplet!.m_fDamageUpFactor > 0 ? DamageAirUpState
            : DamageAState,
            _ => null,
        };
    }
}
