namespace Veltrane.Model;

/// <summary>The timed events of the current state. They run in every frame, and once more when the state ends.</summary>
public partial class ZVMUnit
{
    /// <summary>Longer than any battle.</summary>
    const float DamageAccrueInvincibleTime = 600;

    /// <summary>Damage effects that the unit holds and moves with itself.</summary>
    public HeldDamageEffects m_linklistDamageEffect = new();

    readonly List<ZVMUnit> sameUnits = [];

    protected void ProcessEventStopTime(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { m_listZVMEventStopTime: { Count: > 0 } events } || m_ZVMGame.GetDungeonTemplet()?.m_bNoTimeStop == true)
        {
            return;
        }

        foreach (var stop in events)
        {
            if (!Fires(stop, bStateEnd))
            {
                continue;
            }

            if (!stop.m_fStopReserveTime.IsNearlyEqual(-1))
            {
                SetStopReserveTime(stop.m_fStopReserveTime);
            }

            m_ZVMGame.SetStopTime(m_UnitDataGame.m_GameUnitUID, stop.m_fStopTime, stop.m_bStopSelf, stop.m_StopTimeIndex);
        }
    }

    protected void ProcessEventInvincibleGlobal(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state || !IsAuthority)
        {
            return;
        }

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

    protected void ProcessEventDamageEffect(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        if (bStateEnd)
        {
            m_linklistDamageEffect.EndWithState();
        }
        else if (m_linklistDamageEffect.Count > 0)
        {
            m_linklistDamageEffect.Follow(m_UnitSyncData.m_bRight, m_UnitSyncData.m_PosX, m_UnitSyncData.m_JumpYPos, m_UnitSyncData.m_PosZ);
        }

        foreach (var effect in state.m_listZVMEventDamageEffect)
        {
            if (Fires(effect, bStateEnd))
            {
                ProcessEventDamageEffect(effect, GetStateSkill(state));
            }
        }
    }

    protected void ProcessEventDEStateChange(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { m_listZVMEventDEStateChange: { Count: > 0 } events } || m_linklistDamageEffect.Count == 0)
        {
            return;
        }

        foreach (var change in events)
        {
            if (Fires(change, bStateEnd))
            {
                m_linklistDamageEffect.ChangeState(change.m_DamageEffectID, change.m_ChangeState, bStateEnd);
            }
        }
    }

    protected void ProcessEventGameSpeed(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var speed in state.m_listZVMEventGameSpeed)
        {
            if (Fires(speed, bStateEnd))
            {
                m_ZVMGame.SetGameSpeed(speed.m_fGameSpeed, speed.m_fTrackingTime);
            }
        }
    }

    protected void ProcessEventBuff(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state || !IsAuthority)
        {
            return;
        }

        if (bStateEnd)
        {
            MarkStateBuffs();
        }

        foreach (var buff in state.m_listZVMEventBuff)
        {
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
            status.ProcessEvent(m_ZVMGame, this, bStateEnd);
        }
    }

    protected void ProcessEventDie(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var die in state.m_listZVMEventDie)
        {
            if (Fires(die, bStateEnd))
            {
                EventDie(die.m_bImmediateDie);
            }
        }
    }

    protected void ProcessEventChangeState(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state || !IsAuthority)
        {
            return;
        }

        foreach (var change in state.m_listZVMEventChangeState)
        {
            if (!Fires(change, bStateEnd))
            {
                continue;
            }

            if (change.m_TargetUnitID < 1)
            {
                StateChange(change.m_ChangeState);
            }
            else
            {
                ChangeStateOfAllies(change);
            }
        }
    }

    protected void ProcessEventAgro(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var agro in state.m_listZVMEventAgro)
        {
            if (Fires(agro, bStateEnd))
            {
                SetAgro(agro.m_bGetAgro, agro.m_fRange, agro.m_fDurationTime, agro.m_MaxCount);
            }
        }
    }

    protected void ProcessEventHeal(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var heal in state.m_listZVMEventHeal)
        {
            if (Fires(heal, bStateEnd))
            {
                SetEventHeal(heal, m_UnitSyncData.m_PosX);
            }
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

    protected void ProcessEventCost(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var cost in state.m_listZVMEventCost)
        {
            if (Fires(cost, bStateEnd))
            {
                SetCost(cost.m_AddCost, cost.m_RemoveCost, cost.m_CostPerSkillLevel);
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

    /// <summary>The buff step takes away what the unit gave itself for this state.</summary>
    void MarkStateBuffs()
    {
        foreach (var buff in m_UnitFrameData.m_dicBuffData.Values)
        {
            if (buff.m_StateEndRemove && buff.m_BuffSyncData.m_MasterGameUnitUID == m_UnitDataGame.m_GameUnitUID)
            {
                buff.m_StateEndCheck = true;
            }
        }
    }

    void ChangeStateOfAllies(ZVMEventChangeState change)
    {
        sameUnits.Clear();
        m_ZVMGame.GetUnitByUnitID(sameUnits, change.m_TargetUnitID, bChain: true, bPool: false);
        foreach (var unit in sameUnits)
        {
            if (unit.IsPlaying && !IsEnemy(unit))
            {
                unit.StateChange(change.m_ChangeState);
            }
        }
    }
}
