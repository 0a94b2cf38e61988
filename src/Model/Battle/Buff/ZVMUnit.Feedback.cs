/*
 * Pays a unit for its kills and for hits that meet a condition, and shortens or clears cooldowns.
 * A kill runs the templet's rewards and then the one passed in through the same check, which
 * remembers per killed unit what was paid. Hits go through one shared counter routine that works
 * on a list of reactions and a list of counters in the frame data, matched by index. A full
 * counter gives a buff, changes the state, or does both.
 */
namespace Veltrane.Model;

// Rewards for kills and for hits, and changes of cooldowns.
public partial class ZVMUnit
{
    /// <summary>Already given in this frame, by the killed unit.</summary>
    readonly Dictionary<short, List<ZVMKillFeedBack>> m_dicKillFeedBackGameUnitUID = [];

    public void Kill(ZVMKillFeedBack? cZVMKillFeedBack, short killGameUnitUID)
    {
        // The templet's rewards go first, so a passed reward that equals one of them is skipped as
        // already given.
        foreach (var reward in m_UnitTemplet!.m_listKillFeedBack)
        {
            KillFeedBack(reward, killGameUnitUID);
        }

        KillFeedBack(cZVMKillFeedBack, killGameUnitUID);
        m_UnitFrameData.m_KillCount++;
        m_ZVMGame.AddKillCount(m_UnitDataGame);
    }

    /// <summary>Several deadly hits in one frame are one kill.</summary>
    public void KillFeedBack(ZVMKillFeedBack? cZVMKillFeedBack, short killGameUnitUID)
    {
        // A reward whose condition fails is not recorded, so a later call for the same killed unit
        // can still give it.
        if (cZVMKillFeedBack is not { } reward || !CheckEventCondition(reward.m_Condition))
        {
            return;
        }

        if (!m_dicKillFeedBackGameUnitUID.TryGetValue(killGameUnitUID, out var given))
        {
            m_dicKillFeedBackGameUnitUID.Add(killGameUnitUID, given = []);
        }

        if (given.Contains(reward))
        {
            return;
        }

        // Recorded before it is paid, so a nested call for the same kill would already find it.
        given.Add(reward);
        Reward(
            reward.m_fSkillCoolTime,
            reward.m_fHyperSkillCoolTime,
            reward.m_fSkillCoolTimeAdd,
            reward.m_fHyperSkillCoolTimeAdd,
            reward.m_fHPRate
        );
        // A name of one character counts as no buff, just like an empty one.
        if (reward.m_BuffName.Length > 1)
        {
            GiveBuff(this, reward.m_BuffName, reward.m_BuffStatLevel, reward.m_BuffTimeLevel);
        }
    }

    public void SetHitFeedBack() => CountHit(m_UnitTemplet!.m_listHitFeedBack, m_UnitFrameData.m_listHitFeedBackCount);

    public void SetHitCriticalFeedBack() =>
        CountHit(m_UnitTemplet!.m_listHitCriticalFeedBack, m_UnitFrameData.m_listHitCriticalFeedBackCount);

    public void SetHitEvadeFeedBack() => CountHit(m_UnitTemplet!.m_listHitEvadeFeedBack, m_UnitFrameData.m_listHitEvadeFeedBackCount);

    public void AddCoolTimeDamage(float fDamage)
    {
        // The comparison with false also stops a unit without a templet or base templet, so the
        // lists below can be read without a null check.
        if (
            HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMUNE_SKILL_COOLTIME_DAMAGE)
            || m_UnitTemplet?.m_UnitTempletBase?.m_StopDefaultCoolTime != false
        )
        {
            return;
        }

        AddCoolTime(m_UnitTemplet.m_listSkillStateData, fDamage);
        AddCoolTime(m_UnitTemplet.m_listHyperSkillStateData, fDamage);
    }

    public void StateCoolTimeReset(string stateName)
    {
        if (GetUnitState(stateName) is { } state)
        {
            StateCoolTimeReset(state.m_StateID);
        }
    }

    public void StateCoolTimeReset(int stateID)
    {
        if (!m_dicStateCoolTime.TryGetValue(stateID, out var coolTime))
        {
            return;
        }

        coolTime.m_CoolTime = 0;
        m_PushSyncData = true;
    }

    /// <summary>A reaction that cannot start now waits for a later hit.</summary>
    void CountHit<T>(List<T> reactions, List<byte> counters)
        where T : ZVMHitReaction
    {
        // The counter list must be at least as long as the reactions, or the index throws.
        for (var i = 0; i < reactions.Count; i++)
        {
            var reaction = reactions[i];
            if (!CheckEventCondition(reaction.m_Condition))
            {
                continue;
            }
            unchecked
            {
                // Only hits that meet the condition count. The byte wraps from 255 to 0, so a
                // reaction blocked for that long has to collect its hits again.
                counters[i]++;
            }

            // The counter is kept while the unit is busy. With 3 needed hits and a skill running,
            // it goes on to 4 and 5, and the first counted hit after the skill sets the reaction
            // off.
            if (counters[i] < reaction.NeededCount || !(reaction.m_bStartAnyTime || IsFreeToReact))
            {
                continue;
            }

            // Surplus hits are dropped: 5 of 3 leaves 0, not 2. The count is also spent when the
            // cooldown below refuses the state.
            counters[i] = 0;
            if (reaction.m_BuffStrID.Length > 1)
            {
                GiveBuff(this, reaction.m_BuffStrID, reaction.m_BuffStatLevel, reaction.m_BuffTimeLevel);
            }

            if (IsSet(reaction.m_StateName) && CheckStateCoolTime(reaction.m_StateName))
            {
                StateChange(reaction.m_StateName, bForceChange: false);
            }
        }
    }

    /// <summary>
    /// Read anew for each reaction, so a state change by an earlier one in the list counts for the
    /// next. Without a current state the unit is not free.
    /// </summary>
    bool IsFreeToReact =>
        m_UnitStateNow
            is {
                m_ZVM_UNIT_STATE_TYPE: ZVM_UNIT_STATE_TYPE.NUST_ASTAND
                    or ZVM_UNIT_STATE_TYPE.NUST_MOVE
                    or ZVM_UNIT_STATE_TYPE.NUST_DAMAGE
                    or ZVM_UNIT_STATE_TYPE.NUST_ATTACK,
                m_ZVM_SKILL_TYPE: < ZVM_SKILL_TYPE.NST_SKILL,
            };
}
