/*
 * Plays the events of the current state that hand out or take away statuses, buffs and stuns. Each
 * step walks its own list in m_UnitStateNow and does nothing without a state; all but the dispel
 * step also need IsAuthority. The steps take bStateEnd and hand it to the firing test, so the same
 * lists serve both the running state and its end.
 */
namespace Veltrane.Model;

// Events that give or take buffs and conditions.
public partial class ZVMUnit
{
    /// <summary>Seconds; longer than any battle.</summary>
    const float DamageAccrueInvincibleTime = 600;

    protected void ProcessEventInvincibleGlobal(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state || !IsAuthority)
        {
            return;
        }

        // The status is given again whenever it is missing, so the boss of team A gets it back in
        // this dungeon even after it was removed. The HasStatus test keeps a running one from
        // being applied anew on each call.
        if (
            IsBoss()
            && IsATeam()
            && m_ZVMGame.GetDungeonType() == ZVM_DUNGEON_TYPE.NDT_DAMAGE_ACCRUE
            && !HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_INVINCIBLE)
        )
        {
            ApplyStatusTime(
                ZVM_UNIT_STATUS_EFFECT.NUSE_INVINCIBLE,
                DamageAccrueInvincibleTime,
                this,
                bForceOverwrite: false,
                bServerOnly: false
            );
        }

        foreach (var invincible in state.m_listZVMEventInvincibleGlobal)
        {
            if (Fires(invincible, bStateEnd))
            {
                ApplyStatusTime(
                    ZVM_UNIT_STATUS_EFFECT.NUSE_INVINCIBLE,
                    invincible.m_InvincibleTime,
                    this,
                    bForceOverwrite: false,
                    bServerOnly: false
                );
            }
        }
    }

    protected void ProcessEventBuff(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state || !IsAuthority)
        {
            return;
        }

        // Marks before the events run, so a buff that an event gives at the state's end is not
        // marked in this pass.
        if (bStateEnd)
        {
            MarkStateBuffs();
        }

        foreach (var buff in state.m_listZVMEventBuff)
        {
            // Events with m_bReflection are left out here, even when their time has come.
            if (!buff.m_bReflection && Fires(buff, bStateEnd))
            {
                buff.Process(m_ZVMGame, this);
            }
        }
    }

    protected void ProcessEventStatus(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state || !IsAuthority)
        {
            return;
        }

        foreach (var status in state.m_listZVMEventStatus)
        {
            // No Fires test here: the event gets bStateEnd and decides for itself.
            status.ProcessEvent(m_ZVMGame, this, bStateEnd);
        }
    }

    protected void ProcessEventStun(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state || !IsAuthority)
        {
            return;
        }

        foreach (var stun in state.m_listZVMEventStun)
        {
            if (Fires(stun, bStateEnd))
            {
                SetStun(
                    this,
                    stun.m_fStunTime,
                    stun.m_fRange,
                    stun.m_MaxCount,
                    stun.m_fStunTimePerSkillLevel,
                    stun.m_StunCountPerSkillLevel,
                    stun.m_IgnoreStyleType
                );
            }
        }
    }

    protected void ProcessEventDispel(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var dispel in state.m_listZVMEventDispel)
        {
            if (Fires(dispel, bStateEnd))
            {
                SetDispel(
                    dispel.m_bDebuff,
                    dispel.m_fRangeMin,
                    dispel.m_fRangeMax,
                    dispel.m_MaxCount,
                    dispel.m_bTargetSelf,
                    dispel.m_DispelCountPerSkillLevel,
                    dispel.m_bDeleteInfinity
                );
            }
        }
    }

    /// <summary>Marks the buffs that the unit gave itself for this state. The buff step takes them away.</summary>
    void MarkStateBuffs()
    {
        foreach (var buff in m_UnitFrameData.m_dicBuffData.Values)
        {
            // Both must hold: a buff that another unit gave is not marked, even with
            // m_StateEndRemove set. Only the flag changes, so the dictionary is not altered while
            // it is walked.
            if (buff.m_StateEndRemove && buff.m_BuffSyncData.m_MasterGameUnitUID == m_UnitDataGame.m_GameUnitUID)
            {
                buff.m_StateEndCheck = true;
            }
        }
    }
}
