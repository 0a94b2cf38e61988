/*
 * Checks a loaded templet for names that lead nowhere and for invalid buffs, skills and summons.
 * Validate drives it all and changes nothing in the templet here; it goes from buffs and single
 * states to the links between states, then to ship skills, conditions and summons. Next states are
 * gathered as pairs of column and name, so that one check serves the templet and its states alike
 * and the report can say where the name stands. Missing next states are collected in
 * ZVMTempletError, while bad buffs and ship skills go to Log.ErrorAndExit.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitTemplet
{
    string UnitStrID => m_UnitTempletBase?.m_UnitStrID ?? "";

    /// <summary>Reports data errors, once all battle files are loaded that this one may name.</summary>
    public void Validate()
    {
        // Without the unit's description nothing is checked, since the skill and summon checks
        // need it.
        if (m_UnitTempletBase is not { } templetBase)
        {
            return;
        }

        CheckBuffs(nameof(m_listStaticBuffData), "StaticBuffDataStrID", m_listStaticBuffData);
        CheckBuffs(nameof(m_listReflectionBuffData), "ReflectionBuffDataStrID", m_listReflectionBuffData);
        foreach (var state in m_dicZVMUnitState.Values)
        {
            state.Validate(UnitStrID);
        }

        CheckNextStates();
        // Only ships have their skill list compared with the states here.
        if (templetBase.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP)
        {
            CheckShipSkills(templetBase);
        }

        foreach (var owner in GetConditionOwners())
        {
            owner.ValidateSkillId(templetBase);
        }

        foreach (var summon in m_dicZVMUnitState.Values.SelectMany(state => state.m_listZVMEventRespawn))
        {
            summon.ValidateSummon(templetBase);
        }
    }

    /// <summary>Everything in the battle file that has a condition.</summary>
    public IEnumerable<EventConditionOwner> GetConditionOwners() =>
        [
            .. m_listHitCriticalFeedBack,
            .. m_listPhaseChangeData,
            .. m_listReflectionBuffData,
            .. m_listStaticBuffData,
            .. m_listHitFeedBack,
            .. m_listAccumStateChangePack,
            .. m_listBuffUnitDieEvent,
            .. m_listStandStateData,
            .. m_listRunStateData,
            .. AttackLists().SelectMany(attacks => attacks.List),
            .. m_listHitEvadeFeedBack,
            .. m_listKillFeedBack,
            .. ZVMUnitState.ConditionLists.SelectMany(list => m_dicZVMUnitState.Values.SelectMany(list)),
        ];

    /// <summary>
    /// The filter runs as the loop advances, so a bad buff is reported before the next one is
    /// validated.
    /// </summary>
    void CheckBuffs(string list, string column, List<ZVMStaticBuffData> buffs)
    {
        foreach (var buff in buffs.Where(buff => !buff.Validate()))
        {
            Log.ErrorAndExit($"[UnitTemplet] {list} is invalid. UnitStrID [{UnitStrID}], {column} [{buff.m_BuffStrID}]");
        }
    }

    /// <summary>
    /// Each skill the ship lists must exist, and unless its type is a stat hold type it must also
    /// name a state of this templet. GetUnitState logs by default, so a missing state reaches the
    /// state error handler as well as the report here.
    /// </summary>
    void CheckShipSkills(ZVMUnitTempletBase ship)
    {
        foreach (var skillStrID in ship.m_lstSkillStrID)
        {
            if (ZVMShipSkillManager.GetShipSkillTempletByStrID(skillStrID) is not { } skill)
            {
                Log.ErrorAndExit($"[UnitTemplet] 전함 스킬 아이디가 올바르지 않음. UnitStrID:{UnitStrID} skillStrID:{skillStrID}");
            }
            else if (!skill.m_ZVM_SKILL_TYPE.IsStatHoldType() && GetUnitState(skill.m_UnitStateName) is null)
            {
                Log.ErrorAndExit(
                    $"[UnitTemplet] 전함 스킬에 따른 유닛 상태 정보가 존재하지 않음 UnitStrID:{UnitStrID} skillStrID:{skillStrID}"
                        + $" skillUnitStateName:{skill.m_UnitStateName}"
                );
            }
        }
    }

    void CheckNextStates()
    {
        foreach (var (column, name) in GetNextStates())
        {
            CheckNextState(column, name);
        }

        // The state's name is put before the column, because many states share the same columns.
        foreach (var state in m_dicZVMUnitState.Values)
        {
            foreach (var (column, name) in state.GetNextStates())
            {
                CheckNextState($"{state.m_StateName}.{column}", name);
            }
        }
    }

    void CheckNextState(string column, string name)
    {
        // Shorter names mean that there is no next state. With m_DyingState at its default, a
        // state USN_DAMAGE_DOWN must exist. ContainsKey is used so that the state error handler is
        // not called.
        if (name.Length <= 1 || m_dicZVMUnitState.ContainsKey(name))
        {
            return;
        }

        var file = m_UnitTempletBase?.m_UnitTempletFileName;
        ZVMTempletError.Add($"[UnitTemplet] {column} leads to a missing state {name}. filename:{file} UnitStrID:{UnitStrID}");
    }

    /// <summary>
    /// A field of the templet that names a next state is checked only if it is listed here. Entries
    /// of a list carry the list's name, not their row, and an attack read from a single table such
    /// as m_AttackStateData is reported under m_listAttackStateData. Accumulated changes give two
    /// entries each, one for the land and one for the air target.
    /// </summary>
    IEnumerable<(string Column, string State)> GetNextStates() =>
        [
            (nameof(m_StateChangeSilence), m_StateChangeSilence),
            (nameof(m_StateChangeStun), m_StateChangeStun),
            (nameof(m_StateChangeSleep), m_StateChangeSleep),
            (nameof(m_StateChangeConfuse), m_StateChangeConfuse),
            (nameof(m_MapPosOverState), m_MapPosOverState),
            (nameof(m_DyingState), m_DyingState),
            .. m_listHitFeedBack.Select(reaction => (nameof(m_listHitFeedBack), reaction.m_StateName)),
            .. m_listHitCriticalFeedBack.Select(reaction => (nameof(m_listHitCriticalFeedBack), reaction.m_StateName)),
            .. m_listHitEvadeFeedBack.Select(reaction => (nameof(m_listHitEvadeFeedBack), reaction.m_StateName)),
            .. m_listPhaseChangeData.Select(phase => (nameof(m_listPhaseChangeData), phase.m_ChangeStateName)),
            .. m_listStandStateData.Select(choice => (nameof(m_listStandStateData), choice.m_StateName)),
            .. m_listRunStateData.Select(choice => (nameof(m_listRunStateData), choice.m_StateName)),
            .. AttackLists().SelectMany(attacks => attacks.List, (attacks, attack) => (attacks.Column, attack.m_StateName)),
            .. m_listAccumStateChangePack
                .SelectMany(pack => pack.m_listAccumStateChange)
                .SelectMany(change => new[] { change.m_TargetStateName, change.m_AirTargetStateName })
                .Select(name => (nameof(m_listAccumStateChangePack), name)),
        ];
}
