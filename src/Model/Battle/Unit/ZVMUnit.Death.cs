/*
 * Takes a unit through NUPS_DYING to NUPS_DIE and pays out what its buffs owe to the units that
 * gave them. EventDie sets the HP to 0 and, when immediate, runs SetDying and then SetDie.
 * ProcessEventUnitChange takes the same path with flags that leave the respawn tags and the last
 * death time alone. SetDying calls ProcessUnitDyingBuff, which reports to the master of each
 * marked buff, and ProcessEventBuffUnitDie there turns matching templet entries into rewards. The
 * two buff lists are scratch space and are empty again after each pass.
 */
namespace Veltrane.Model;

// How a unit dies, and what its buffs do then.
public partial class ZVMUnit
{
    /// <summary>Its buffs are ending. What they set off must not call the unit itself back.</summary>
    bool isLosingBuffs;

    public virtual void SetDying(bool bForce, bool bUnitChange = false)
    {
        // A unit that is already dying or dead is left as it is, so a second call cannot end the
        // buffs or add the respawn tag again.
        if (IsDyingOrDie())
        {
            return;
        }

        // bForce overrides only the protection of main ships; god mode of the team holds against a
        // forced death too.
        if ((!bForce && IsImmortalShip) || GetRuntimeTeamData() is { m_bGodMode: true })
        {
            // EventDie has already set the HP to 0 when it calls this; with 1 the HP test in
            // IsAlive passes again.
            m_UnitSyncData.SetHP(1);
            return;
        }

        // The play state is written first, so the state change and the buff rewards below already
        // run on a unit marked as dying.
        m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE = ZVM_UNIT_PLAY_STATE.NUPS_DYING;
        StateChange(m_UnitTemplet!.m_DyingState, bForceChange: false);
        ProcessUnitDyingBuff();
        if (!bUnitChange && GetEventRespawnTag() is { Length: > 0 } tag)
        {
            m_ZVMGame.AddDieUnitRespawnTag(tag);
        }

        StopEventMoves();
    }

    /// <summary>True when the unit has died now.</summary>
    public virtual bool SetDie(bool bCheckAllDie = true)
    {
        if (IsDie())
        {
            return false;
        }

        m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE = ZVM_UNIT_PLAY_STATE.NUPS_DIE;
        // The current team is overwritten with the ORG one, so a change of side does not outlast
        // the death.
        m_UnitDataGame.m_ZVM_TEAM_TYPE = m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG;
        InitLInkedDamageEffect();
        // All three cases still return true, since this unit did die. They only skip the tag and
        // the time, which wait until the game reports all units of this m_UnitData dead.
        if (!bCheckAllDie || m_UnitData is null || !m_ZVMGame.IsGameUnitAllDie(m_UnitData, m_UnitDataGame.m_GameUnitUID))
        {
            return true;
        }

        if (GetEventRespawnTag() is { Length: > 0 } tag)
        {
            m_ZVMGame.AddDieDeckRespawnTag(tag);
        }

        m_UnitData.m_fLastDieTime = m_ZVMGame.GetGameRuntimeData().m_GameTime;
        return true;
    }

    /// <summary>Kills the unit at once, or in the HP step of the next frame.</summary>
    public void EventDie(bool bImmediate, bool bCheckAllDie = true, bool bUnitChange = false)
    {
        m_UnitSyncData.SetHP(0);
        // Without bImmediate the other two flags have no effect, since only the HP and the push
        // flag change.
        if (bImmediate)
        {
            // SetDying has to come first: it returns at once for a dead unit, and the buffs would
            // then not be ended.
            SetDying(bForce: false, bUnitChange);
            SetDie(bCheckAllDie);
        }

        m_PushSyncData = true;
    }

    /// <summary>Ends all buffs but the endless ones. Some matter to whoever gave them.</summary>
    public void ProcessUnitDyingBuff()
    {
        isLosingBuffs = true;
        m_listBuffDieEvent.Clear();
        m_listBuffDelete.Clear();
        // The buffs are only sorted into lists here, so that neither the rewards nor the deletions
        // work on m_dicBuffData while it is being enumerated. A buff without a templet gets into
        // neither list.
        foreach (var (buffID, buff) in m_UnitFrameData.m_dicBuffData)
        {
            if (buff.m_ZVMBuffTemplet is not { } templet)
            {
                continue;
            }

            if (!templet.m_bInfinity)
            {
                m_listBuffDelete.Add(buffID);
            }

            // Independent of the deletion above: an endless buff stays on the unit but can still
            // report. On unit 7, a buff from master 9 counts in any case, one from master 7 only
            // with m_AffectMe.
            if (templet.m_bUnitDieEvent && (templet.m_AffectMe || buff.m_BuffSyncData.m_MasterGameUnitUID != m_UnitDataGame.m_GameUnitUID))
            {
                m_listBuffDieEvent.Add(buff);
            }
        }

        for (var i = 0; i < m_listBuffDieEvent.Count; i++)
        {
            var buff = m_listBuffDieEvent[i];
            // A master that cannot be found is passed over and the others still get their turn.
            m_ZVMGame
                .GetUnit(buff.m_BuffSyncData.m_MasterGameUnitUID, bChain: true, bPool: true)
                ?.ProcessEventBuffUnitDie(buff, m_UnitSyncData.m_PosX);
        }

        m_listBuffDieEvent.Clear();
        // Deletion waits until the masters are done, because they still read the templets of these
        // buffs.
        for (var i = 0; i < m_listBuffDelete.Count; i++)
        {
            DeleteBuff(m_listBuffDelete[i]);
        }

        m_listBuffDelete.Clear();
        isLosingBuffs = false;
        m_bPushSimpleSyncData = true;
    }

    /// <summary>A unit with a buff of this one has died.</summary>
    public void ProcessEventBuffUnitDie(ZVMBuffData cZVMBuffData, float posX)
    {
        if (!IsAuthority || m_UnitTemplet is not { } templet)
        {
            return;
        }

        // There is no break, so several entries for the same buff each pay out. The condition is
        // checked on this unit, the giver, and not on the one that died.
        foreach (var death in templet.m_listBuffUnitDieEvent)
        {
            if (death.m_BuffStrID == cZVMBuffData.m_ZVMBuffTemplet?.m_BuffStrID && CheckEventCondition(death.m_Condition))
            {
                Reward(death, posX);
            }
        }
    }

    public virtual void ProcessEventUnitChange(bool bStateEnd = false)
    {
        if (m_UnitStateNow?.m_ZVMEventUnitChange is { } change && Fires(change, bStateEnd))
        {
            EventDie(bImmediate: true, bCheckAllDie: false, bUnitChange: true);
        }
    }

    /// <summary>Main ships outlive practice.</summary>
    bool IsImmortalShip =>
        m_ZVMGame.GetGameData() is { m_ZVM_GAME_TYPE: ZVM_GAME_TYPE.NGT_DEV or ZVM_GAME_TYPE.NGT_PRACTICE }
        && m_ZVMGame.IsBoss(m_UnitDataGame.m_GameUnitUID);

    /// <summary>
    /// Null when any link of the chain is missing; both callers then add no tag.
    /// </summary>
    string? GetEventRespawnTag() => m_UnitData?.DungeonRespawnUnitTemplet?.m_EventRespawnUnitTag;

    void Reward(ZVMBuffUnitDieEvent death, float x)
    {
        // The condition of the whole entry has passed by now. Each respawn and each cost has one
        // more of its own and can drop out alone.
        foreach (var respawn in death.m_listZVMEventRespawn)
        {
            if (CheckEventCondition(respawn.m_Condition))
            {
                ProcessEventRespawn(respawn, x);
            }
        }

        foreach (var cost in death.m_listZVMEventCost)
        {
            if (CheckEventCondition(cost.m_Condition))
            {
                SetCost(cost.m_AddCost, cost.m_RemoveCost, cost.m_CostPerSkillLevel);
            }
        }

        Reward(
            death.m_fSkillCoolTime,
            death.m_fHyperSkillCoolTime,
            death.m_fSkillCoolTimeAdd,
            death.m_fHyperSkillCoolTimeAdd,
            death.m_fHPRate
        );
        if (death.m_OutBuffStrID.Length > 1)
        {
            GiveBuff(this, death.m_OutBuffStrID, death.m_OutBuffStatLevel, death.m_OutBuffTimeLevel, unchecked((byte)death.m_Overlap));
        }
    }

    /// <summary>Cuts the cooldowns of skills and hyper skills to the first two values, then changes them by the next two.</summary>
    void Reward(float skillCoolTime, float hyperSkillCoolTime, float skillCoolTimeAdd, float hyperSkillCoolTimeAdd, float hpRate)
    {
        // The order matters: 10 seconds left with a limit of 4 and an addition of 2 end at 6,
        // while the other way round they would end at 4.
        LimitCoolTime(m_UnitTemplet!.m_listSkillStateData, skillCoolTime);
        LimitCoolTime(m_UnitTemplet.m_listHyperSkillStateData, hyperSkillCoolTime);
        AddCoolTime(m_UnitTemplet.m_listSkillStateData, skillCoolTimeAdd);
        AddCoolTime(m_UnitTemplet.m_listHyperSkillStateData, hyperSkillCoolTimeAdd);
        if (hpRate > 0)
        {
            SetHeal(GetMaxHP(hpRate), m_UnitDataGame.m_GameUnitUID);
        }
    }

    /// <summary>Cuts the cooldown of the first of the skills to at most so many seconds; 0 leaves it.</summary>
    void LimitCoolTime(List<ZVMAttackStateData> skills, float most)
    {
        // A shorter cooldown is not raised: with a limit of 4, 10 becomes 4 and 3 stays 3.
        if (most > 0 && skills.Count > 0 && GetUnitState(skills[0].m_StateName) is { } state && GetStateCoolTime(state) > most)
        {
            SetStateCoolTime(state, most);
        }
    }

    void AddCoolTime(List<ZVMAttackStateData> skills, float seconds)
    {
        // Unlike the limit, this lets negative values through; only those near 0 are skipped.
        if (!seconds.IsNearlyZero() && skills.Count > 0)
        {
            SetStateCoolTimeAdd(skills[0].m_StateName, seconds);
        }
    }

    /// <summary>Gives a buff in this unit's name, so that its stats count.</summary>
    void GiveBuff(ZVMUnit receiver, string buffStrID, byte statLevel, byte timeLevel, byte overlap = 1) =>
        receiver.AddBuffByStrID(
            buffStrID,
            statLevel,
            timeLevel,
            m_UnitDataGame.m_GameUnitUID,
            bUseMasterStat: true,
            bRangeSon: false,
            bStateEndRemove: false,
            overlap
        );
}
