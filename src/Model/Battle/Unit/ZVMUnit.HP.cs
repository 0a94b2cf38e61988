/*
 * Changes HP by regeneration, by the damage gathered in a frame and by the practice heal, and
 * decides when a unit dies of it. HPProcess is the authority's path: regenerate, cap at the
 * maximum, heal for practice, then test for death. PredictHP is the follower's path and keeps HP
 * at 1 or more. Gathered damage goes through ApplyDamageThisFrame to the barrier or to LoseHP.
 * Regenerate and LoseHP both respect the immortal status and the limit of a coming phase.
 */
namespace Veltrane.Model;

// What becomes of the HP in a frame.
public partial class ZVMUnit
{
    const float PracticeHealPeriod = 3;

    protected float m_fPracticeHPReset = PracticeHealPeriod;

    bool IsPractice => m_ZVMGame.GetGameData()?.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PRACTICE;

    /// <summary>The HP that the unit keeps until its next phase; 0 for no limit.</summary>
    public float GetPhaseDamageLimit()
    {
        var limit = 0f;
        if (m_UnitStateNow is null || IsDyingOrDie())
        {
            return limit;
        }

        // The highest threshold still ahead wins: with 10000 full HP and phases due at 0.7 and
        // 0.3, the limit is 7000. Phases without an HP condition set no limit.
        foreach (var phase in m_UnitTemplet!.m_listPhaseChangeData)
        {
            if (
                phase.m_fChangeConditionHPRate > 0
                && phase.m_TargetPhase > m_UnitFrameData.m_PhaseNow
                && CheckEventCondition(phase.m_Condition)
            )
            {
                limit = Math.Max(limit, GetHPRateToValue(phase.m_fChangeConditionHPRate));
            }
        }

        return limit;
    }

    /// <summary>What a follower expects the HP to change in this frame.</summary>
    public float RegenHPThisFrame(float fRegenRate)
    {
        var full = GetMaxHP();
        var hp = m_UnitSyncData.GetHP();
        // The rate is a share of full HP per unit of time: 10000 HP, a rate of 0.01 and a frame of
        // 0.05 give 5 HP.
        var change = full * fRegenRate * m_DeltaTime;
        if (
            (change > 0 && hp >= full)
            || (change < 0 && (hp <= 0 || IsInvincible()))
            || m_UnitFrameData.m_fHealFeedback > 0
            || HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IRONWALL)
            || (change > 0 && HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_NOHEAL))
        )
        {
            return 0;
        }

        return change;
    }

    public float GetHPRateToValue(float fHPRate)
    {
        var full = GetMaxHP();
        return full.IsNearlyZero() ? 0 : full * fHPRate;
    }

    /// <summary>The authority's regeneration, and what follows from it.</summary>
    protected void HPProcess()
    {
        if (IsPlaying)
        {
            Regenerate();
        }

        // Regeneration may overshoot, and the maximum may have dropped below the present HP.
        if (m_UnitSyncData.GetHP() > GetMaxHP())
        {
            m_UnitSyncData.SetHP(GetMaxHP());
        }

        if (IsPractice && m_ZVMGame.GetGameRuntimeData().m_bPracticeHeal)
        {
            HealForPractice();
        }

        if (m_UnitSyncData.GetHP() <= 0)
        {
            DieOfDamage();
        }
    }

    void Regenerate()
    {
        var change = GetMaxHP() * GetStat(ZVM_STAT_TYPE.NST_HP_REGEN_RATE) * m_DeltaTime;
        if (
            HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IRONWALL)
            || (change < 0 && IsInvincible())
            || (change > 0 && HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_NOHEAL))
        )
        {
            change = 0;
        }

        // Healing feedback turns the heal into damage instead of adding it: a heal of 5 with a
        // feedback of 0.5 gives 2.5 damage and no HP.
        if (change > 0 && m_UnitFrameData.m_fHealFeedback > 0)
        {
            HurtByHealing(change);
            change = 0;
        }

        var hp = m_UnitSyncData.GetHP() + change;
        if (hp <= 0)
        {
            hp = KeepForPhase(hp);
            if (HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL))
            {
                // The flag is kept for IsDue, where a phase can wait for the unit to have been
                // saved by this status.
                m_UnitFrameData.m_bImmortalStart = true;
                hp = 1;
            }
        }

        m_UnitSyncData.SetHP(hp);
    }

    void HurtByHealing(float heal)
    {
        if (IsInvincible())
        {
            return;
        }

        var causer = m_UnitFrameData.m_fHealFeedbackMasterGameUnitUID;
        AddDamage(
            bAttackCountOver: false,
            heal * m_UnitFrameData.m_fHealFeedback,
            ZVM_DAMAGE_RESULT_TYPE.NDRT_NO_MARK,
            causer,
            m_ZVMGame.GetUnit(causer, bChain: true, bPool: true)?.GetTeam() ?? ZVM_TEAM_TYPE.NTT_INVALID
        );
    }

    void HealForPractice()
    {
        m_fPracticeHPReset -= m_DeltaTime;
        if (m_fPracticeHPReset >= 0)
        {
            return;
        }

        // The timer restarts from the full period, so time beyond it is not carried over.
        m_fPracticeHPReset = PracticeHealPeriod;
        m_UnitSyncData.SetHP(GetMaxHP());
        // Asks for a full sync, which Update2 pushes at the end of a frame.
        m_PushSyncData = true;
    }

    /// <summary>A follower's unit dies only when the authority says so.</summary>
    void PredictHP()
    {
        if (!IsPlaying)
        {
            return;
        }

        var hp = m_UnitSyncData.GetHP();
        // At 1 HP or less nothing is predicted, since the unit may be about to die on the
        // authority's side.
        if (hp > 1)
        {
            hp = Math.Min(hp + RegenHPThisFrame(GetStat(ZVM_STAT_TYPE.NST_HP_REGEN_RATE)), GetMaxHP());
        }

        m_UnitSyncData.SetHP(Math.Max(1, hp));
    }

    void ApplyDamageThisFrame()
    {
        var frame = m_UnitFrameData;
        var switches = m_ZVMGame.GetGameDevModeData();
        if ((switches.m_bNoHPDamageModeTeamA && IsATeam()) || (switches.m_bNoHPDamageModeTeamB && IsBTeam()))
        {
            frame.m_fDamageThisFrame = 0;
        }

        var damage = frame.m_fDamageThisFrame;
        if (damage <= 0)
        {
            return;
        }

        // Cleared before it is applied, so that the same damage is not taken again in the next
        // frame.
        frame.m_fDamageThisFrame = 0;
        if (HasBarrierBuff())
        {
            // The barrier takes the whole hit: with 30 barrier HP and 100 damage the barrier falls
            // to 0 and the unit's HP stay as they are.
            frame.m_BarrierBuffData!.m_fBarrierHP = Math.Max(0, frame.m_BarrierBuffData.m_fBarrierHP - damage);
        }
        else
        {
            LoseHP(damage);
        }
    }

    void LoseHP(float damage)
    {
        var frame = m_UnitFrameData;
        var hp = m_UnitSyncData.GetHP() - damage;
        if (hp <= 0 && HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL))
        {
            frame.m_bImmortalStart = true;
            hp = 1;
        }

        // Counts the whole hit, even where the HP are held at 1; ProcessDangerCharge compares this
        // sum with its cancel limit. Damage to a barrier does not get here.
        frame.m_fDangerChargeDamage += damage;
        m_UnitSyncData.SetHP(KeepForPhase(hp));
    }

    /// <summary>A boss of the players' kind lives on until its next phase. Exactly 0 HP kill it all the same.</summary>
    float KeepForPhase(float hp) => hp < 0 && m_UnitTemplet?.m_UnitTempletBase?.m_bMonster != true && GetPhaseDamageLimit() > 0 ? 1 : hp;

    /// <summary>
    /// In practice a playing unit is put back to 1 HP and does not die. Otherwise HP are set to
    /// exactly 0 first, so no negative value remains when dying begins.
    /// </summary>
    void DieOfDamage()
    {
        if (IsPractice && IsPlaying)
        {
            m_UnitSyncData.SetHP(1);
            return;
        }

        m_UnitSyncData.SetHP(0);
        SetDying(bForce: false);
    }
}
