/*
 * Picks the next state of a unit by weighted chance among those it may use now. AIAttack tries
 * hyper skills, then skills, then plain attacks, first those that need no target and then those
 * against m_TargetUnit, and starts the first one found through StateChange. Stands and runs go
 * through GetUsableCommonState, which falls back on a default name. Each pick clears
 * m_listAttackSelectTemp, fills it through AddChoice and draws from it in Choose, so those steps
 * must not be interleaved with another pick.
 */
namespace Veltrane.Model;

// Which of its attacks, skills, stands and runs a unit takes.
public partial class ZVMUnit
{
    /// <summary>
    /// Holds list positions, each repeated by its weight. It is shared by all picks to save
    /// allocations, and its content is good only until the next one.
    /// </summary>
    readonly List<int> m_listAttackSelectTemp = [];

    /// <summary>What the unit's skill slots say of each skill type: asked, and if so, unlocked.</summary>
    readonly bool?[] unlockedSkillTypes = new bool?[(int)ZVM_SKILL_TYPE.NST_LEADER + 1];

    /// <summary>
    /// True means that a state change was asked for, and the caller then leaves movement alone.
    /// With bSkillCheckOnly plain attacks are left out, so a running attack can give way only to a
    /// skill.
    /// </summary>
    public bool AIAttack(bool bSkillCheckOnly)
    {
        if (HasSurvived || IsOutOfSupply)
        {
            return false;
        }

        var templet = m_UnitTemplet!;
        var (skills, hypers) = GetAllowedSkills();
        // The order is the priority: a usable hyper skill wins over any skill, whatever their
        // weights, as weights count only within one list.
        if (
            (hypers && Attack(templet.m_listHyperSkillStateData))
            || (skills && Attack(templet.m_listSkillStateData))
            || (!bSkillCheckOnly && Attack(templet.m_listAttackStateData))
        )
        {
            return true;
        }

        if (m_TargetUnit is null)
        {
            return false;
        }

        if (m_TargetUnit.IsPlaying)
        {
            return AttackTarget(m_TargetUnit, !bSkillCheckOnly, skills, hypers);
        }

        // The target is no longer in play. Clearing the UID lets the AI go on as without a target.
        m_UnitSyncData.m_TargetUID = 0;
        return false;
    }

    /// <summary>Picks by weight among those that need no target.</summary>
    public bool CanUseAttack(List<ZVMAttackStateData> listAttackStateData, ZVM_ATTACK_STATE_DATA_TYPE eType, out int index)
    {
        m_listAttackSelectTemp.Clear();
        for (var i = 0; i < listAttackStateData.Count; i++)
        {
            if (CanUseAttack(listAttackStateData[i], eType))
            {
                AddChoice(i, listAttackStateData[i].m_Ratio);
            }
        }

        return Choose(out index);
    }

    /// <summary>
    /// The same pick for attacks on a target, which also weighs whether it flies and how far away
    /// its edge is.
    /// </summary>
    public bool CanUseAttack(
        List<ZVMAttackStateData> listAttackStateData,
        ZVM_ATTACK_STATE_DATA_TYPE eType,
        bool bAirUnit,
        float fDistToTarget,
        out int index
    )
    {
        m_listAttackSelectTemp.Clear();
        for (var i = 0; i < listAttackStateData.Count; i++)
        {
            if (CanUseAttack(listAttackStateData[i], eType, bAirUnit, fDistToTarget))
            {
                AddChoice(i, listAttackStateData[i].m_Ratio);
            }
        }

        return Choose(out index);
    }

    /// <summary>
    /// The attack's own limits on HP and phase are checked before IsReady looks at cooldown,
    /// condition and lock. A near range of 600 against 500 in the templet makes RangeFactor 1.2.
    /// </summary>
    public bool CanUseAttack(ZVMAttackStateData cZVMAttackStateData, ZVM_ATTACK_STATE_DATA_TYPE eType) =>
        cZVMAttackStateData.CanUseAttack(eType, GetHPRate(), m_UnitFrameData.m_PhaseNow, RangeFactor) && IsReady(cZVMAttackStateData);

    public bool CanUseAttack(
        ZVMAttackStateData cZVMAttackStateData,
        ZVM_ATTACK_STATE_DATA_TYPE eType,
        bool bAirUnit,
        float fDistToTarget
    ) =>
        cZVMAttackStateData.CanUseAttack(eType, GetHPRate(), bAirUnit, fDistToTarget, m_UnitFrameData.m_PhaseNow, RangeFactor)
        && IsReady(cZVMAttackStateData);

    public string GetUsableCommonState(List<ZVMCommonStateData>? listCommonStateData, string defaultStateName)
    {
        // A missing or empty list gives the default without using a random number.
        if (listCommonStateData is not { Count: > 0 })
        {
            return defaultStateName;
        }

        m_listAttackSelectTemp.Clear();
        for (var i = 0; i < listCommonStateData.Count; i++)
        {
            if (CanUseState(listCommonStateData[i]))
            {
                AddChoice(i, listCommonStateData[i].m_Ratio);
            }
        }

        return Choose(out var index) ? listCommonStateData[index].m_StateName : defaultStateName;
    }

    public bool CanUseState(ZVMCommonStateData cZVMCommonStateData) =>
        cZVMCommonStateData.CanUseState(GetHPRate(), m_UnitFrameData.m_PhaseNow) && IsReady(cZVMCommonStateData);

    /// <summary>
    /// A missing state or missing unit data counts as locked, and that answer is not remembered.
    /// The array ends at NST_LEADER, so a skill type with a higher value would need it to grow.
    /// </summary>
    public bool IsStateUnlocked(ZVMUnitState? cZVMUnitState)
    {
        if (cZVMUnitState is null || m_UnitData is null)
        {
            return false;
        }
        // PERF: levels and limit breaks stay as they are during a battle, and the AI asks in every frame.
        ref var unlocked = ref unlockedSkillTypes[(int)cZVMUnitState.m_ZVM_SKILL_TYPE];
        // Null means not asked yet; a stored false is kept as well and not asked again.
        return unlocked ??= m_UnitData.IsUnitSkillUnlockedByType(cZVMUnitState.m_ZVM_SKILL_TYPE);
    }

    public bool IsStateUnlocked(ZVMAttackStateData cZVMAttackStateData) => IsStateUnlocked(GetUnitState(cZVMAttackStateData.m_StateName));

    /// <summary>A unit that arrived with a longer reach than its file's has longer attacks too.</summary>
    float RangeFactor => m_UnitDataGame.m_fTargetNearRange / m_UnitTemplet!.m_TargetNearRange;

    /// <summary>
    /// Concerns team A alone, and only when game data is there. AIAttack then starts nothing at
    /// all, skills included.
    /// </summary>
    bool IsOutOfSupply => IsATeam() && m_ZVMGame.GetGameData() is { m_TeamASupply: < 1 };

    /// <summary>Silence blocks both; players can keep hyper skills for themselves.</summary>
    (bool Skills, bool Hypers) GetAllowedSkills()
    {
        var runtime = m_ZVMGame.GetGameRuntimeData();
        var auto = (IsATeam() ? runtime.m_ZVMGameRuntimeTeamDataA : runtime.m_ZVMGameRuntimeTeamDataB).m_ZVM_GAME_AUTO_SKILL_TYPE;
        var free = !HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE);
        // Without silence, NGST_AUTO allows both kinds and NGST_OFF_HYPER only skills; any other
        // setting allows neither. The "or" belongs to the pattern, so silence rules out both of
        // its values.
        return (
            free && auto is ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO or ZVM_GAME_AUTO_SKILL_TYPE.NGST_OFF_HYPER,
            free && auto == ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO
        );
    }

    bool AttackTarget(ZVMUnit target, bool attacks, bool skills, bool hypers)
    {
        var templet = m_UnitTemplet!;
        // Units that overlap count as 0 apart, not as a negative distance.
        var distance = Math.Max(0, GetEdgeDist(target));
        var air = target.IsAirUnit();
        return (hypers && Attack(templet.m_listAirHyperSkillStateData, templet.m_listHyperSkillStateData, air, distance))
            || (skills && Attack(templet.m_listAirSkillStateData, templet.m_listSkillStateData, air, distance))
            || (attacks && Attack(templet.m_listAirAttackStateData, templet.m_listAttackStateData, air, distance));
    }

    /// <summary>
    /// The index is -1 when nothing was found, so the list may be read only after CanUseAttack has
    /// returned true.
    /// </summary>
    bool Attack(List<ZVMAttackStateData> states) =>
        CanUseAttack(states, ZVM_ATTACK_STATE_DATA_TYPE.NASDT_NORMAL, out var index) && Start(states[index]);

    /// <summary>Tries the attacks for flying targets first, and only against such.</summary>
    bool Attack(List<ZVMAttackStateData> airStates, List<ZVMAttackStateData> states, bool air, float distance) =>
        (air && Attack(airStates, air, distance)) || Attack(states, air, distance);

    bool Attack(List<ZVMAttackStateData> states, bool air, float distance) =>
        CanUseAttack(states, ZVM_ATTACK_STATE_DATA_TYPE.NASDT_NORMAL, air, distance, out var index) && Start(states[index]);

    bool Start(ZVMAttackStateData attack)
    {
        // The draw is over by now, so states entered from here can use the shared list again.
        StateChange(attack.m_StateName);
        return true;
    }

    /// <summary>Neither cooling down nor locked, and its condition holds.</summary>
    bool IsReady(ZVMStateChoice choice) =>
        GetUnitState(choice.m_StateName) is { } state
        && GetStateCoolTime(state) <= 0
        && CheckEventCondition(choice.m_Condition)
        && IsStateUnlocked(state);

    /// <summary>
    /// Weights of 3 and 1 fill the list with 0, 0, 0, 1, which gives chances of three in four and
    /// one in four. A weight of 0 or less adds nothing, so that choice is never taken.
    /// </summary>
    void AddChoice(int index, int weight)
    {
        for (var i = 0; i < weight; i++)
        {
            m_listAttackSelectTemp.Add(index);
        }
    }

    bool Choose(out int index)
    {
        var found = m_listAttackSelectTemp.Count > 0;
        // Draws from the battle's generator, even for a single entry but not for an empty list. An
        // added or dropped draw would shift the results of those that follow.
        index = found ? m_listAttackSelectTemp[ZVMRandom.Range(0, m_listAttackSelectTemp.Count)] : -1;
        return found;
    }
}
