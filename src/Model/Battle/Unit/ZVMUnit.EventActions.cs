/*
 * Carries out cost changes, taunts, dispels and stuns. SetAgro, SetDispel and SetStun walk the
 * list from GetSortUnitListByNearDist, skip the units that do not fit, act on the others and stop
 * at a count limit. The order by distance lets SetAgro and SetStun end the walk at the first
 * fitting unit out of range, while SetDispel tests a window along the facing and has to go on.
 * Amounts and counts can grow with the level of the current state's skill, and outside a skill
 * state they stay at their base values.
 */
namespace Veltrane.Model;

// What events do to the deploy cost and to the units around. The nearest come first.
public partial class ZVMUnit
{
    /// <summary>Followers show no smaller change of cost.</summary>
    const float LeastCostShown = 0.01f;

    /// <summary>For the own side, and from the other one.</summary>
    public void SetCost(float fAddCost, float fRemoveCost, float fCostPerSkillLevel)
    {
        var runtime = m_ZVMGame.GetGameRuntimeData();
        // Both teams must be found before anything changes, so cost is not added on one side
        // without the other side being handled.
        if (runtime.GetMyRuntimeTeamData(GetTeam()) is not { } own || runtime.GetEnemyRuntimeTeamData(GetTeam()) is not { } other)
        {
            Log.Warn($"unitID: {m_UnitTemplet?.m_UnitTempletBase?.m_UnitStrID}, invalid team type:{GetTeam()}");
            return;
        }

        // At skill level 3 with 0.5 per level the factor is 1 + 2 * 0.5 = 2, so an fAddCost of 1.5
        // becomes 3.
        var factor = GetSkillLevelFactor(fCostPerSkillLevel);
        var (add, remove) = (fAddCost * factor, fRemoveCost * factor);
        // The cap bounds only the stored cost; MarkCost gets the full amount.
        own.m_fRespawnCost = Math.Min(own.m_fRespawnCost + add, ZVMGame.MAX_RESPAWN_COST);
        MarkCost(
            add,
            ZVM_UNIT_EVENT_MARK.NUEM_ADD_RESPAWN_COST0,
            ZVM_UNIT_EVENT_MARK.NUEM_ADD_RESPAWN_COST0,
            ZVM_UNIT_EVENT_MARK.NUEM_ADD_RESPAWN_COST5,
            ZVM_UNIT_EVENT_MARK.NUEM_ADD_RESPAWN_COST
        );
        other.m_fRespawnCost = Math.Max(other.m_fRespawnCost - remove, 0);
        MarkCost(
            remove,
            ZVM_UNIT_EVENT_MARK.NUEM_REMOVE_RESPAWN_COST0,
            ZVM_UNIT_EVENT_MARK.NUEM_REMOVE_RESPAWN_COST_MINUS5,
            ZVM_UNIT_EVENT_MARK.NUEM_REMOVE_RESPAWN_COST5,
            ZVM_UNIT_EVENT_MARK.NUEM_REMOVE_RESPAWN_COST
        );
    }

    /// <summary>Draws the enemies around to the unit, or sheds those that go for it. A range or count of 0 is no limit.</summary>
    public void SetAgro(bool bGetAgro, float fRange, float fDurationTime, int maxCount)
    {
        // Range, duration and count play no part when agro is shed: each unit that targets this
        // one loses its target.
        if (!bGetAgro)
        {
            foreach (var enemy in m_ZVMGame.GetTargetingUnitList(m_UnitDataGame.m_GameUnitUID))
            {
                enemy.m_UnitSyncData.m_TargetUID = 0;
                enemy.m_UnitFrameData.m_fFindTargetTime = 0;
            }

            return;
        }

        var units = GetSortUnitListByNearDist();
        var count = 0;
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            // CanBeDrawnBy is asked of the other unit, with this one as its possible target.
            if (unit == this || !IsEnemy(unit) || unit.IsDyingOrDie() || !unit.CanBeDrawnBy(this))
            {
                continue;
            }

            // The units after this one are no nearer, so the walk can end instead of skipping.
            if (fRange > 0 && GetDist(unit) > fRange)
            {
                return;
            }

            SetAgroData(unit, fDurationTime);
            // The count is raised before the test, so a maxCount of 2 ends the walk at the second
            // unit, and 0 is not met at all.
            if (++count == maxCount)
            {
                return;
            }
        }
    }

    public void SetDispel(
        bool bDebuff,
        float fRangeMin,
        float fRangeMax,
        int maxCount,
        bool bTargetSelf,
        int dispelCountPerSkillLevel,
        bool bDeleteInfinity
    )
    {
        // A maxCount of 3 with 1 per level gives 5 at skill level 3. A maxCount of 0 gives 0, and
        // the loop then runs to the end of the list.
        var limit = GetCountLimit(maxCount, dispelCountPerSkillLevel);
        var units = GetSortUnitListByNearDist();
        var count = 0;
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            // bDebuff also picks the side: with it enemies are skipped and debuffs come off
            // allies, without it buffs come off enemies.
            if (
                IsEnemy(unit) == bDebuff
                || !unit.IsAlive
                || (bTargetSelf && unit != this)
                || !IsInWindow(unit, m_UnitSyncData.m_PosX, fRangeMin, fRangeMax)
            )
            {
                continue;
            }

            // Statuses and buffs are dispelled separately, and bDeleteInfinity reaches only the
            // buffs. The unit takes a place in the count even if it had nothing to lose.
            unit.DispelStatusTime(bDebuff, AllStatuses);
            unit.DispelBuff(bDebuff, bDeleteInfinity);
            unit.AddEventMark(ZVM_UNIT_EVENT_MARK.NUEM_DISPEL);
            if (++count == limit)
            {
                return;
            }
        }
    }

    public void SetStun(
        ZVMUnit applierUnit,
        float fStunTime,
        float fRange,
        int maxCount,
        float fStunTimePerSkillLevel,
        int StunCountPerSkillLevel,
        HashSet<ZVM_UNIT_STYLE_TYPE> ignoreStyleType
    )
    {
        var limit = GetCountLimit(maxCount, StunCountPerSkillLevel);
        // A base of 2 seconds with 0.5 per level gives 3 seconds at skill level 3.
        var time = fStunTime + SkillLevelsAboveFirst * fStunTimePerSkillLevel;
        var units = GetSortUnitListByNearDist();
        var count = 0;
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            if (unit == this || unit.HasStyle(ignoreStyleType) || !IsEnemy(unit) || !unit.IsAlive)
            {
                continue;
            }

            if (fRange > 0 && GetDist(unit) > fRange)
            {
                return;
            }

            // applierUnit is handed on as the giver of the stun, but range, side and skill level
            // are those of this unit.
            unit.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, time, applierUnit, bForceOverwrite: false, bServerOnly: false);
            if (++count == limit)
            {
                return;
            }
        }
    }

    /// <summary>0 when the state belongs to no skill.</summary>
    public int GetSkillLevelIfNowSkillState() => GetSkillTempletNowState()?.m_Level ?? 0;

    /// <summary>
    /// The HP test is needed too, because EventDie without bImmediate sets the HP to 0 and leaves
    /// the play state as it is.
    /// </summary>
    bool IsAlive => !IsDyingOrDie() && m_UnitSyncData.GetHP() > 0;

    /// <summary>
    /// Level 0, for no skill, and level 1 both give 0, so bonuses start at level 2.
    /// </summary>
    int SkillLevelsAboveFirst => Math.Max(0, GetSkillLevelIfNowSkillState() - 1);

    /// <summary>1 and a share for each level of the state's skill above the first.</summary>
    float GetSkillLevelFactor(float perLevel) => perLevel == 0 ? 1 : 1 + SkillLevelsAboveFirst * perLevel;

    /// <summary>0 is no limit, and stays so at any skill level.</summary>
    int GetCountLimit(int maxCount, int perSkillLevel) => maxCount >= 1 ? maxCount + SkillLevelsAboveFirst * perSkillLevel : 0;

    /// <summary>
    /// An empty set matches nobody, and neither does a unit without a templet.
    /// </summary>
    bool HasStyle(HashSet<ZVM_UNIT_STYLE_TYPE> styles) =>
        styles.Count > 0 && m_UnitTemplet?.m_UnitTempletBase?.HasUnitStyleType(styles) == true;

    /// <summary>The window runs from that place along this unit's facing. Both ends 0: anywhere.</summary>
    bool IsInWindow(ZVMUnit unit, float from, float min, float max)
    {
        if (min.IsNearlyZero() && max.IsNearlyZero())
        {
            return true;
        }

        // Positive is in front, negative behind. Facing left at 100, a unit at 70 gives -30, which
        // is turned into 30 and lies in a window from 0 to 50.
        var ahead = unit.m_UnitSyncData.m_PosX - from;
        if (!m_UnitSyncData.m_bRight)
        {
            ahead = -ahead;
        }

        return ahead >= min && ahead <= max;
    }

    /// <summary>Marks with whole numbers stand in a row, and one more is for all the rest.</summary>
    void MarkCost(float change, ZVM_UNIT_EVENT_MARK zero, ZVM_UNIT_EVENT_MARK first, ZVM_UNIT_EVENT_MARK last, ZVM_UNIT_EVENT_MARK other)
    {
        if (Math.Abs(change) <= LeastCostShown)
        {
            return;
        }

        // The change is added to the number of the zero mark and the fraction is cut off, so 3.7
        // lands three marks after it. The clamp keeps the sum in the range of a byte before the
        // cast.
        var mark = (ZVM_UNIT_EVENT_MARK)Math.Clamp((int)((int)zero + change), byte.MinValue, byte.MaxValue);
        AddEventMark(mark >= first && mark <= last ? mark : other);
    }

    /// <summary>Whether the unit would go for that one at all.</summary>
    bool CanBeDrawnBy(ZVMUnit taunter)
    {
        var flies = taunter.IsAirUnit();
        var tower = taunter.m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_ROLE_TYPE == ZVM_UNIT_ROLE_TYPE.NURT_TOWER;
        // The target type is that of the unit to be drawn, while flying and tower describe the
        // taunter. Types not listed can be drawn by anyone.
        return FindTargetType switch
        {
            ZVM_FIND_TARGET_TYPE.NFTT_NO or ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS_ONLY => false,
            ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND => !flies,
            ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_AIR => flies,
            ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS_LAND => tower && !flies,
            ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS => tower,
            ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS_AIR => tower && flies,
            _ => true,
        };
    }
}
