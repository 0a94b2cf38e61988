/*
 * Plays the timed events of the unit's current state that strike, protect or change pace.
 * ProcessEventAttack pairs the attack at index i with the ZVMDamageInst at index i and hands both
 * to Attack, which asks the game for hits and then starts the hit effect and the state change.
 * While there is a state, the invincibility and armor steps rebuild their value in m_UnitFrameData
 * on every call. ProcessEventDamageEffect is handed its event by the caller and places the effect
 * with GetOrigin.
 */
namespace Veltrane.Model;

// Attacks, the start of damage effects, and what protects the unit meanwhile.
public partial class ZVMUnit
{
    /// <summary>One for each attack event of the current state.</summary>
    readonly List<ZVMDamageInst> m_listDamageInstAtk = [];

    /// <summary>The last attack event that fired in this frame.</summary>
    public virtual ZVMEventAttack? ProcessEventAttack(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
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

            // The loop keeps the state it started with, so a hit that changes the state does not
            // swap the list under it.
            Attack(attack, GetDamageInstAtk(i), state);
            // Set even if the attack hit nobody, because Attack does not report its outcome.
            last = attack;
        }

        return last;
    }

    public ZVMDamageInst GetDamageInstAtk(int index)
    {
        // Fills up to the index, so index 2 on an empty list makes three instances. Asking again
        // for an index that is there returns the same object.
        while (m_listDamageInstAtk.Count <= index)
        {
            m_listDamageInstAtk.Add(new());
        }

        return m_listDamageInstAtk[index];
    }

    public void ProcessEventDamageEffect(ZVMEventDamageEffect cZVMEventDamageEffect, ZVMUnitSkillTemplet? cZVMUnitSkillTemplet)
    {
        if (cZVMEventDamageEffect.m_bIgnoreNoTarget && m_TargetUnit is null)
        {
            return;
        }

        var effect = m_ZVMGame
            .GetDEManager()
            ?.UseDamageEffect(
                cZVMEventDamageEffect,
                GetOrigin(cZVMEventDamageEffect),
                m_ZVMGame.GetZScaleFactor(m_UnitSyncData.m_PosZ),
                m_UnitDataGame.m_GameUnitUID,
                m_UnitSyncData.m_TargetUID,
                cZVMUnitSkillTemplet,
                m_UnitFrameData.m_PhaseNow,
                m_UnitSyncData.m_bRight,
                bNextFrame: false
            );
        m_linklistDamageEffect.Add(effect, cZVMEventDamageEffect);
    }

    public void SetStopReserveTime(float fStopReserveTime) => m_UnitFrameData.m_fStopReserveTime = fStopReserveTime;

    public virtual void ProcessEventRespawn(bool bStateEnd = false) { }

    public virtual bool ProcessEventRespawn(ZVMEventRespawn cZVMEventRespawn, float fRespawnPosX) => true;

    protected void ProcessEventInvincible()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        // Starts from the unit's file, which drops what earlier frames set. The |= below can only
        // add protection, so no window lifts the file's invincibility.
        m_UnitFrameData.m_bInvincible = m_UnitTemplet!.m_Invincible;
        foreach (var invincible in state.m_listZVMEventInvincible)
        {
            m_UnitFrameData.m_bInvincible |= IsOpen(invincible);
        }
    }

    /// <summary>
    /// The last window that is open counts, whatever the levels are. Only the clock opens it: armor has no conditions.
    /// </summary>
    protected void ProcessEventSuperArmor()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        // Later sources override earlier ones: no armor, the unit's file, the state, then open
        // windows. NSAL_INVALID means not set, so a state with that value leaves the file's level
        // standing.
        var level = ZVM_SUPER_ARMOR_LEVEL.NSAL_NO;
        if (m_UnitTemplet!.m_SuperArmorLevel != ZVM_SUPER_ARMOR_LEVEL.NSAL_INVALID)
        {
            level = m_UnitTemplet.m_SuperArmorLevel;
        }

        if (state.m_SuperArmorLevel != ZVM_SUPER_ARMOR_LEVEL.NSAL_INVALID)
        {
            level = state.m_SuperArmorLevel;
        }

        foreach (var armor in state.m_listZVMEventSuperArmor)
        {
            if (EventTimer(armor.m_bAnimTime, armor.m_fEventTimeMin, armor.m_fEventTimeMax))
            {
                level = armor.m_SuperArmorLevel;
            }
        }

        m_UnitFrameData.m_SuperArmorLevel = level;
    }

    protected void ProcessEventAnimSpeed()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var speed in state.m_listZVMEventAnimSpeed)
        {
            if (FiresAt(speed.m_Condition, speed.m_bAnimTime, speed.m_fEventTime))
            {
                ChangeAnimSpeed(speed.m_fAnimSpeed);
            }
        }
    }

    protected void ProcessEventChangeCooltime()
    {
        if (m_UnitStateNow is not { } state || !IsAuthority)
        {
            return;
        }

        foreach (var change in state.m_listZVMEventChangeCooltime)
        {
            if (!FiresAt(change.m_Condition, change.m_bAnimTime, change.m_fEventAnimTime))
            {
                continue;
            }

            // SET_RATIO multiplies the full cooldown: without an operator's reduction, 0.5 on 10
            // seconds gives 5. Other types add seconds to what is left, so -3 on 8 leaves 5.
            if (change.m_eChangeType == ZVMEventChangeCooltime.ChangeType.SET_RATIO)
            {
                SetStateCoolTime(change.m_TargetStateName, bMax: true, change.m_fChangeValue);
            }
            else
            {
                SetStateCoolTimeAdd(change.m_TargetStateName, change.m_fChangeValue);
            }

            m_PushSyncData = true;
        }
    }

    void Attack(ZVMEventAttack attack, ZVMDamageInst hits, ZVMUnitState state)
    {
        // The attacker's data is filled in once and reused while m_Templet is set. If the lookup
        // gives null, the next call tries again.
        if (hits.m_Templet is null)
        {
            hits.m_Templet = ZVMDamageManager.GetTempletByStrID(attack.m_DamageTempletName);
            hits.m_AttackerType = ZVM_REACTOR_TYPE.NRT_GAME_UNIT;
            hits.m_AttackerGameUnitUID = m_UnitDataGame.m_GameUnitUID;
            hits.m_AttackerUnitSkillTemplet = GetStateSkill(state);
            hits.m_AttackerTeamType = GetTeam();
        }

        // Without a hit there is neither effect nor state change.
        if (!m_ZVMGame.DamageCheck(hits, attack))
        {
            return;
        }

        if (attack.m_EffectName.Length > 1)
        {
            ProcessAttackHitEffect(attack);
        }

        StateChange(attack.m_HitStateChange, bForceChange: false);
    }

    /// <summary>Where the effect starts. If the event names several places, the last of them counts.</summary>
    ZVMVector3 GetOrigin(ZVMEventDamageEffect effect)
    {
        var origin = new ZVMVector3(m_UnitSyncData.m_PosX, m_UnitSyncData.m_JumpYPos, m_UnitSyncData.m_PosZ);
        // Only x and height move to the target; z stays the unit's own. Without a target the last
        // known position is used.
        if (effect.m_bTargetPos)
        {
            (origin.x, origin.y) = m_TargetUnit is { } target
                ? (target.m_UnitSyncData.m_PosX, target.m_UnitSyncData.m_JumpYPos)
                : (m_UnitFrameData.m_LastTargetPosX, m_UnitFrameData.m_LastTargetJumpYPos);
        }

        if (m_ZVMGame.GetMapTemplet() is not { } map)
        {
            return origin;
        }

        // Replaces x alone, so the height may still be the target's.
        if (effect.m_bUseMapPos)
        {
            origin.x = map.GetMapRatePos(effect.m_fMapPosRate, m_UnitSyncData.m_bRight);
        }

        // Replaces all three values: height 0, in the middle of the map's depth. With z from -100
        // to 300 that is -100 + 400 * 0.5 = 100.
        return effect.m_bShipSkillPos ? new(m_UnitFrameData.m_fShipSkillPosX, 0, map.m_fMinZ + (map.m_fMaxZ - map.m_fMinZ) * 0.5f) : origin;
    }
}
