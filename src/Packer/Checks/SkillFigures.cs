/*
 * Gathers the percentages, seconds and counts that can be read from a skill's data, so that
 * numbers in a text can be looked up in three sets. The two Of methods start from a unit's or a
 * ship's skill and pass its states to Add, which goes on through hits, thrown effects and buffs.
 * The sets only grow and do not keep where a number came from.
 */
namespace Veltrane.Packer;

/// <summary>The numbers that a text may name of a skill at one of its levels: all that its states, hits and buffs say.</summary>
sealed class SkillFigures(int level)
{
    /// <summary>
    /// Attack factors of the hits seen so far. Only Of for units reads them, after all hits are in,
    /// to tell whether the skill does damage.
    /// </summary>
    readonly List<float> factors = [];

    /// <summary>
    /// Shares times 100 and without sign, so -0.3 stands here as 30.
    /// </summary>
    public HashSet<double> Percents { get; } = [];
    public HashSet<double> Seconds { get; } = [];
    public HashSet<double> Counts { get; } = [];

    /// <summary>
    /// How often the skill has been raised: 0 at level 1, where growth per level adds nothing, and
    /// 4 at level 5.
    /// </summary>
    int Raised => level - 1;

    public static SkillFigures Of(ZVMUnitTemplet unit, ZVMUnitSkillTemplet skill)
    {
        var figures = new SkillFigures(skill.m_Level);
        figures.AddStats(skill.m_lstSkillStatData);
        foreach (var state in unit.m_dicZVMUnitState.Values.Where(state => state.m_ZVM_SKILL_TYPE == skill.m_ZVM_SKILL_TYPE))
        {
            figures.Add(state);
        }

        // Has to come before the look at factors below, as the habits can bring hits of their own.
        if (skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_ATTACK)
        {
            figures.AddHabits(unit);
        }

        if (figures.factors.Exists(static factor => factor > 0))
        {
            // The factor includes the whole, so 1.2 is entered as 20 percent more.
            figures.AddPercent(skill.m_fEmpowerFactor - 1);
        }

        return figures;
    }

    public static SkillFigures Of(ZVMUnitTemplet ship, ZVMShipSkillTemplet skill)
    {
        // Level 1 makes Raised 0, so whatever grows with a skill's level stays at its base for
        // ships.
        var figures = new SkillFigures(level: 1);
        figures.AddStats(skill.m_lstSkillStatData);
        if (skill.m_UnitStateName.Length > 0 && ship.GetUnitState(skill.m_UnitStateName) is { } state)
        {
            figures.Add(state);
        }

        return figures;
    }

    /// <summary>
    /// Two decimals remove the noise of floats, so that 0.3f times 100 is found as 30.
    /// </summary>
    static double Round(float number) => Math.Round(number, 2);

    void AddPercent(float share) => Percents.Add(Round(Math.Abs(share) * 100));

    void AddStats(List<SkillStatData> stats) => stats.ForEach(stat => AddPercent(stat.m_fStatRate));

    /// <summary>What a unit does besides its skills is told with its basic attack.</summary>
    void AddHabits(ZVMUnitTemplet unit)
    {
        foreach (var kill in unit.m_listKillFeedBack)
        {
            Seconds.UnionWith([Round(Math.Abs(kill.m_fSkillCoolTimeAdd)), Round(Math.Abs(kill.m_fHyperSkillCoolTimeAdd))]);
            AddPercent(kill.m_fHPRate);
        }

        foreach (var mark in unit.m_listBuffUnitDieEvent)
        {
            Seconds.Add(Round(Math.Abs(mark.m_fHyperSkillCoolTimeAdd)));
        }

        foreach (var reaction in unit.m_listHitFeedBack.Concat<ZVMHitReaction>(unit.m_listHitCriticalFeedBack))
        {
            Counts.Add(reaction.NeededCount);
            Add(reaction.m_BuffStrID, reaction.m_BuffStatLevel, reaction.m_BuffTimeLevel);
        }

        unit.m_listStaticBuffData.ForEach(buff => Add(buff.m_BuffStrID, buff.m_BuffStatLevel, buff.m_BuffTimeLevel));
        Counts.Add(unit.m_listAttackStateData.Sum(static choice => choice.m_Ratio));
        AddHits([
            .. unit
                .m_dicZVMUnitState.Values.Where(static state => state.m_StateName == "USN_START")
                .SelectMany(static state => state.m_listZVMEventAttack),
        ]);
    }

    void Add(ZVMUnitState state)
    {
        AddHits(state.m_listZVMEventAttack);
        state.m_listZVMEventDamageEffect.ForEach(Add);
        Counts.Add(state.m_listZVMEventDamageEffect.Count);
        foreach (var heal in state.m_listZVMEventHeal)
        {
            AddPercent(heal.m_fHealRate);
            // Entered apart from the base and not as their sum: 0.1 per level gives 40 at level 5.
            AddPercent(heal.m_fHealPowerPerSkillLevel * Raised);
            // The healer is one of them.
            Counts.UnionWith([heal.m_MaxCount, heal.m_MaxCount - 1]);
        }

        // Multiplied over all buffs of the state: reductions of 20 and 30 percent leave 0.8 * 0.7
        // = 0.56, which is entered as 44 and not 50.
        var taken = 1f;
        foreach (var buff in state.m_listZVMEventBuff)
        {
            // Only the strength grows with the skill. From 1 with 2 per level, a skill at level 3
            // gives buff level 1 + 2 * 2 = 5, while the time level stays.
            var buffLevel = buff.m_BuffStatLevel + Raised * buff.m_BuffStatLevelPerSkillLevel;
            Add(buff.m_BuffStrID, buffLevel, buff.m_BuffTimeLevel);
            taken *= GetTaken(buff.m_BuffStrID, buffLevel);
        }

        // Of several shields each takes its part of what the others let through.
        Percents.Add(Math.Round((1 - taken) * 100));

        state.m_listZVMEventDefence.ForEach(defence => AddPercent(defence.m_fDamageReduceRate));
        state.m_listZVMEventChangeCooltime.ForEach(change => Seconds.Add(Round(Math.Abs(change.m_fChangeValue))));
        state.m_listZVMEventAgro.ForEach(agro => Seconds.Add(Round(agro.m_fDurationTime)));
        state.m_listZVMEventStun.ForEach(stun => Seconds.Add(Round(stun.m_fStunTime)));
        state.m_listZVMEventDispel.ForEach(dispel => Counts.Add(dispel.m_MaxCount));
        state.m_listZVMEventRespawn.ForEach(respawn => Counts.Add(respawn.m_bUsePerSkillLevel * Raised));
        foreach (var cost in state.m_listZVMEventCost)
        {
            Counts.Add(Round(cost.m_AddCost));
            AddPercent(cost.m_CostPerSkillLevel * Raised);
        }
    }

    void Add(ZVMEventDamageEffect thrown)
    {
        // An effect without a templet adds nothing here, but the caller still counts it among
        // those thrown.
        if (ZVMDETempletManager.GetDETemplet(thrown.m_DEName) is not { } effect)
        {
            return;
        }

        AddHits(effect.m_listZVMDieEventAttack);
        foreach (var state in effect.m_dicZVMState.Values)
        {
            AddHits(state.m_listZVMEventAttack);
            Seconds.Add(Round(state.m_LifeTime));
        }
    }

    /// <summary>Several hits may also be told by their number and their sum.</summary>
    void AddHits(List<ZVMEventAttack> attacks)
    {
        Counts.Add(attacks.Count);
        var sum = 0f;
        foreach (var attack in attacks)
        {
            // The cost is entered one higher, as the first whole number above the limit: 3 becomes
            // 4.
            Counts.UnionWith([attack.m_AttackUnitCount, attack.m_TargetCostOver + 1]);
            if (ZVMDamageManager.GetTempletByStrID(attack.m_DamageTempletName) is not { } hit)
            {
                continue;
            }

            var factor = hit.m_DamageTempletBase.m_fAtkFactor;
            // Hits of thrown effects and of habits come through here too, so they also count as
            // damage for the empower factor.
            factors.Add(factor);
            sum += factor;
            AddPercent(factor);
            AddPercent(hit.m_fInstantKillHPRate);
            Counts.Add(hit.m_DeleteBuffCount);
            Seconds.UnionWith([Round(hit.m_fStunTime), Round(hit.m_fApplyStatusTime), Round(hit.m_fCoolTimeDamage)]);
            foreach (var buff in hit.AttackerBuffs.Concat(hit.DefenderBuffs))
            {
                Add(buff.m_HitBuff, buff.m_HitBuffStatBaseLevel + Raised * buff.m_HitBuffStatAddLVBySkillLV, buff.m_HitBuffTimeBaseLevel);
            }
        }

        // Three hits of 0.5 give 50 from the loop and 150 here. The sum covers one list only, so
        // hits of different states are not added together.
        AddPercent(sum);
    }

    void Add(string buffStrID, int buffLevel, int timeLevel)
    {
        // Names that lead to no buff, such as those of hits without one, end here.
        if (ZVMBuffManager.GetBuffTempletByStrID(buffStrID) is not { } buff)
        {
            return;
        }

        Seconds.Add(Round(buff.GetLifeTimeMax(timeLevel)));
        Counts.Add(buff.m_MaxOverlapCount);
        AddPercent(buff.m_fDamageTransfer);
        AddPercent(buff.m_fBarrierHP);
        if (buff.IsBarrierBuff)
        {
            // Growth as a share of the base barrier: 0.2 with 0.02 per level is 0.1 stronger at
            // buff level 6, which is entered as 50.
            AddPercent(buff.m_fBarrierHPPerLevel * (buffLevel - 1) / buff.m_fBarrierHP);
        }

        for (var place = 0; place < ZVMBuffTemplet.StatCount; place++)
        {
            var stat = buff.GetStat(place);
            AddPercent(GetValue(stat, buffLevel));
            AddPercent(stat.GetFactor(buffLevel, overlapCount: 1));
            // A rate of 0.5 over 4 seconds is also entered as 2 seconds, rounded to a whole
            // number.
            if (stat.Type == ZVM_STAT_TYPE.NST_SKILL_COOL_TIME_REDUCE_RATE)
            {
                // Short and strong, such a buff is a number of seconds rather than a share.
                Seconds.Add(Math.Round(stat.GetValue(buffLevel, overlapCount: 1) * buff.m_fLifeTime));
            }
        }
    }

    /// <summary>Nobody is protected from more than half of a hit by this stat, whatever the table says.</summary>
    static float GetValue(BuffStat stat, int level) =>
        Math.Min(stat.GetValue(level, overlapCount: 1), stat.Type == ZVM_STAT_TYPE.NST_DAMAGE_REDUCE_RATE ? 0.5f : float.PositiveInfinity);

    /// <summary>The share of a hit that still hurts whoever has the buff.</summary>
    static float GetTaken(string buffStrID, int level)
    {
        // Starts at the whole hit, and each stat takes or adds its share: a reduction of 0.2
        // leaves 0.8, and 0.1 more damage received makes that 0.88. Other stats leave it
        // unchanged.
        var taken = 1f;
        for (var place = 0; place < ZVMBuffTemplet.StatCount; place++)
        {
            var stat = ZVMBuffManager.GetBuffTempletByStrID(buffStrID)?.GetStat(place) ?? default;
            taken *= stat.Type switch
            {
                ZVM_STAT_TYPE.NST_DAMAGE_REDUCE_RATE => 1 - GetValue(stat, level),
                ZVM_STAT_TYPE.NST_EXTRA_ADJUST_DAMAGE_RECEIVE => 1 + GetValue(stat, level),
                _ => 1,
            };
        }

        return taken;
    }
}
