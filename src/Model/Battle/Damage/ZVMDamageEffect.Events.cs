/*
 * Runs the timed events of a damage effect's current state, the events of its death, and the
 * consequences of its hits. Attacks go through a hit record per event, which is filled on first
 * use and passed to the game's damage check. Effects started by the state are held in a list, so
 * that they can follow this one or end with the state. Heals and conditions depend on the master
 * unit, and do nothing once it is gone.
 */
namespace Veltrane.Model;

// What the effect does at which time, and what its hits do to it.
public partial class ZVMDamageEffect
{
    /// <summary>
    /// Key of the hit record for death attacks. Attacks of a state use their list index, which
    /// starts at 0, so the two cannot meet.
    /// </summary>
    const int DeathAttack = -1;

    /// <summary>For every unit that the effect hits.</summary>
    public virtual void AttackResult(ZVMDamageInst cZVMDamageInst, ZVMUnit? pDefender)
    {
        // A hit without a reaction uses up none of the effect's hit count.
        if (cZVMDamageInst.m_ReActResult == ZVM_REACT_TYPE.NRT_NO)
        {
            return;
        }

        if (m_ZVM_DAMAGE_EFFECT_CLASS_TYPE == ZVM_DAMAGE_EFFECT_CLASS_TYPE.NDECT_ZVM && GetMasterUnit() is { } master)
        {
            master.TakeAnswer(cZVMDamageInst);
            if (cZVMDamageInst.m_ReActResult == ZVM_REACT_TYPE.NRT_REVENGE)
            {
                // An answered effect dies without its death events, so it cannot strike once more
                // on its way out.
                SetDie(bForce: false, bDieEvent: false);
            }
        }

        // Each unit costs at least 1. A penetration defence of 2 makes it 3, and a negative one
        // changes nothing.
        m_DEData.m_DamageCountNow += 1 + Math.Max(0, pDefender?.m_UnitTemplet?.m_PenetrateDefence ?? 0);
    }

    /// <summary>The last attack event that was open in this frame.</summary>
    protected virtual ZVMEventAttack? ProcessEventAttack()
    {
        if (m_EffectStateNow is not { } state || IsSpent)
        {
            return null;
        }

        ZVMEventAttack? last = null;
        for (var i = 0; i < state.m_listZVMEventAttack.Count; i++)
        {
            var attack = state.m_listZVMEventAttack[i];
            if (!IsOpen(attack, GetDamageInstAtk(i)))
            {
                continue;
            }

            if (Attack(attack, GetDamageInstAtk(i), dies: false) && IsSet(attack.m_EffectName))
            {
                ProcessAttackHitEffect(attack);
            }

            // Set even if the attack hit nobody, since being open is what counts here.
            last = attack;
        }

        return last;
    }

    protected void ProcessEventDamageEffect(bool bStateEnd = false)
    {
        if (m_EffectStateNow is not { } state)
        {
            return;
        }

        // The old effects are ended before the events start new ones. The other way round, a new
        // effect that is bound to the state would die at once.
        if (bStateEnd)
        {
            m_linklistDamageEffect.EndWithState();
        }
        else if (m_linklistDamageEffect.Count > 0)
        {
            m_linklistDamageEffect.Follow(m_DEData.m_bRight, m_DEData.m_PosX, m_DEData.m_JumpYPos, m_DEData.m_PosZ);
        }

        foreach (var effect in state.m_listZVMEventDamageEffect)
        {
            // The event is passed along with the started effect because it decides whether the
            // effect is held at all.
            if (Fires(effect, bStateEnd))
            {
                m_linklistDamageEffect.Add(StartEffect(effect), effect);
            }
        }
    }

    protected virtual void ProcessEventBuff(bool bStateEnd = false)
    {
        if (m_EffectStateNow is not { } state)
        {
            return;
        }

        foreach (var buff in state.m_listZVMEventBuff)
        {
            // Reflection buffs are meant for whoever hits a unit, so they do not fire by the
            // clock.
            if (!buff.m_bReflection && Fires(buff, bStateEnd))
            {
                buff.Process(m_ZVMGame, this);
            }
        }
    }

    protected virtual void ProcessEventStatus(bool bStateEnd = false)
    {
        if (m_EffectStateNow is not { } state)
        {
            return;
        }

        // Timing is not checked here: each event gets the state-end flag and handles it itself.
        foreach (var status in state.m_listZVMEventStatus)
        {
            status.ProcessEvent(m_ZVMGame, this, bStateEnd);
        }
    }

    protected virtual void ProcessEventHeal(bool bStateEnd = false)
    {
        if (m_EffectStateNow is not { } state || GetMasterUnit() is not { } master)
        {
            return;
        }

        foreach (var heal in state.m_listZVMEventHeal)
        {
            if (Fires(heal, bStateEnd))
            {
                // The master does the healing, but around the position of the effect.
                master.SetEventHeal(heal, m_DEData.m_PosX);
            }
        }
    }

    protected virtual void ProcessDieEventAttack()
    {
        foreach (var attack in m_DETemplet?.m_listZVMDieEventAttack ?? [])
        {
            if (!CheckEventCondition(attack.m_Condition))
            {
                continue;
            }

            // All death attacks share one record, so it is reset before each of them. Otherwise
            // the next attack would start with what the last one left in it.
            GetDamageInstAtk(DeathAttack).Init();
            Attack(attack, GetDamageInstAtk(DeathAttack), dies: true);
        }
    }

    protected virtual void ProcessDieEventDamageEffect()
    {
        foreach (var effect in m_DETemplet?.m_listZVMDieEventDamageEffect ?? [])
        {
            if (CheckEventCondition(effect.m_Condition))
            {
                // Not added to the held effects: this one is dying and can no longer move or end
                // them.
                StartEffect(effect);
            }
        }
    }

    bool Attack(ZVMEventAttack attack, ZVMDamageInst hits, bool dies)
    {
        // Filled once and then reused, so later checks of the same event work on the same record.
        if (hits.m_Templet is null)
        {
            hits.m_Templet = ZVMDamageManager.GetTempletByStrID(attack.m_DamageTempletName);
            hits.m_AttackerType = ZVM_REACTOR_TYPE.NRT_DAMAGE_EFFECT;
            hits.m_AttackerEffectUID = m_DamageEffectUID;
            hits.m_AttackerGameUnitUID = m_DEData.m_MasterGameUnitUID;
            hits.m_AttackerUnitSkillTemplet = m_UnitSkillTemplet;
            hits.m_AttackerTeamType = m_DEData.m_ZVM_TEAM_TYPE;
        }

        return m_ZVMGame.DamageCheck(hits, attack, dies);
    }

    void ForgetHits()
    {
        // The records stay in the dictionary and are only reset, which lets the same attacks hit
        // the same units again.
        foreach (var hits in m_dictDamageInstAtk.Values)
        {
            hits.Init();
        }
    }

    ZVMDamageEffect? StartEffect(ZVMEventDamageEffect effect)
    {
        // Null tells the caller that nothing was started, and the list of held effects ignores it.
        if (effect.m_bIgnoreNoTarget && m_TargetUnit is null)
        {
            return null;
        }

        var origin = new ZVMVector3(m_DEData.m_PosX, m_DEData.m_JumpYPos, m_DEData.m_PosZ);
        // Only x and height come from the target, z stays that of this effect. Without a target
        // its last known position is used.
        if (effect.m_bTargetPos)
        {
            (origin.x, origin.y) = m_TargetUnit is { } target
                ? (target.m_UnitSyncData.m_PosX, target.m_UnitSyncData.m_JumpYPos)
                : (m_DEData.m_fLastTargetPosX, m_DEData.m_fLastTargetPosJumpY);
        }

        // Comes after the target and replaces only x, so with both flags the height is still the
        // target's.
        if (effect.m_bUseMapPos && m_ZVMGame.GetMapTemplet() is { } map)
        {
            origin.x = map.GetMapRatePos(effect.m_fMapPosRate, m_DEData.m_bRight);
        }

        // The new effect inherits master, target, skill and phase from this one, so its hits count
        // for the same unit.
        return m_DEManager.UseDamageEffect(
            effect,
            origin,
            m_ZVMGame.GetZScaleFactor(m_DEData.m_PosZ),
            m_DEData.m_MasterGameUnitUID,
            m_DEData.m_TargetGameUnitUID,
            m_UnitSkillTemplet,
            m_MasterUnitPhase,
            m_DEData.m_bRight,
            bNextFrame: true
        );
    }
}
