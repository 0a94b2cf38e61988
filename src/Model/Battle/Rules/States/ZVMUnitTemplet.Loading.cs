/*
 * Reads a unit's battle file into a templet that may already hold states and attacks from a base
 * unit, so rows change what is there or add to it. LoadFromLUA runs the steps in a fixed order:
 * plain fields, fixed statuses, attacks, states and last the numbering. LoadAttacks keys the
 * attack kinds by state name, because new states have no id yet; NumberStates then turns the names
 * into the ids of m_dicAttackStateType. A file without a list of states skips the numbering, and
 * the inherited ids and attack kinds stay as they are.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitTemplet
{
    /// <summary>
    /// Numbering starts here: a templet that inherits nothing gives its states 11, 12, 13 and so
    /// on.
    /// </summary>
    const int FirstStateID = 11;

    /// <summary>
    /// Lays the open table of the unit's battle file over this templet. False, after an error line, when the file
    /// contradicts itself; the templet is of no use then.
    /// </summary>
    public bool LoadFromLUA(ZVMLua cZVMLua, ZVMUnitTempletBase cZVMUnitTempletBase)
    {
        m_UnitTempletBase = cZVMUnitTempletBase;
        // An exception from any step, such as the duplicate thrown in LoadAttacks, becomes one
        // error entry and false; what was read before it stays in the templet.
        try
        {
            m_StatTemplet = ZVMUnitManager.GetUnitStatTemplet(cZVMUnitTempletBase.m_UnitID);
            // Has to precede LoadAttacks, which passes m_TargetNearRange on to each attack.
            LoadFields(cZVMLua);
            // Only logged: loading goes on with the value and can still return true.
            if (m_TargetNearRange <= 0)
            {
                Log.Error($"{cZVMUnitTempletBase.m_UnitStrID} m_TargetNearRange must over zero");
            }

            LoadStatuses(cZVMLua);
            var attacks = LoadAttacks(cZVMLua);
            if (LoadStates(cZVMLua, cZVMUnitTempletBase))
            {
                NumberStates(attacks);
            }

            return true;
        }
        catch (Exception exception)
        {
            ZVMTempletError.Add($"[UnitTemplet] skill state 로딩 오류. exception:{exception.Message} filename:{cZVMLua.Place}");
            return false;
        }
    }

    /// <summary>
    /// Adds to the inherited statuses. A flag is a second way to name one status; when it is false
    /// or missing, the set is left alone, so it cannot take an inherited status away.
    /// </summary>
    void LoadStatuses(ZVMLua lua)
    {
        lua.GetDataListEnum(nameof(m_listFixedStatusEffect), m_listFixedStatusEffect, bClearList: false);
        lua.GetDataListEnum(nameof(m_listFixedStatusImmune), m_listFixedStatusImmune, bClearList: false);
        AddIf("m_bNoHeal", m_listFixedStatusEffect, ZVM_UNIT_STATUS_EFFECT.NUSE_NOHEAL);
        AddIf("m_bImmuneSleep", m_listFixedStatusImmune, ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP);
        AddIf("m_bImmuneStun", m_listFixedStatusImmune, ZVM_UNIT_STATUS_EFFECT.NUSE_STUN);
        AddIf("m_bMetalSlime", m_listFixedStatusEffect, ZVM_UNIT_STATUS_EFFECT.NUSE_IRONWALL);
        AddIf("m_bNoDamageBackSpeed", m_listFixedStatusEffect, ZVM_UNIT_STATUS_EFFECT.NUSE_NO_DAMAGE_BACK_SPEED);

        void AddIf(string flag, StatusSet statuses, ZVM_UNIT_STATUS_EFFECT status)
        {
            if (lua.GetBoolean(flag, false))
            {
                statuses.Add(status);
            }
        }
    }

    Dictionary<string, ZVM_UNIT_ATTACK_STATE_TYPE> LoadAttacks(ZVMLua lua)
    {
        var kinds = new Dictionary<string, ZVM_UNIT_ATTACK_STATE_TYPE>();
        foreach (var (column, _, list, kind) in AttackLists())
        {
            foreach (var row in lua.OpenRows(column))
            {
                // Rows count from 1 and lie over the inherited attack at the same place: with two
                // inherited attacks and three rows, rows 1 and 2 change those and row 3 is
                // appended.
                if (list.Count < row)
                {
                    list.Add(new());
                }

                Load(list[row - 1], kind);
            }
        }

        // The single tables come after all rows and are appended, not laid over an inherited
        // attack.
        foreach (var (_, single, list, kind) in AttackLists())
        {
            if (!lua.OpenTable(single))
            {
                continue;
            }

            list.Add(new());
            Load(list[^1], kind);
            lua.CloseTable();
        }

        return kinds;

        void Load(ZVMAttackStateData attack, ZVM_UNIT_ATTACK_STATE_TYPE kind)
        {
            attack.LoadFromLUA(lua, m_TargetNearRange);
            // One dictionary serves all the lists, so a file cannot name the same state as both an
            // attack and a skill.
            if (!kinds.TryAdd(attack.m_StateName, kind))
            {
                throw new DuplicateKeyException($"two attacks name the state {attack.m_StateName}");
            }
        }
    }

    (string Column, string SingleColumn, List<ZVMAttackStateData> List, ZVM_UNIT_ATTACK_STATE_TYPE Kind)[] AttackLists() =>
        [
            ("m_listAttackStateData", "m_AttackStateData", m_listAttackStateData, ZVM_UNIT_ATTACK_STATE_TYPE.ATTACK),
            ("m_listAirAttackStateData", "m_AirAttackStateData", m_listAirAttackStateData, ZVM_UNIT_ATTACK_STATE_TYPE.AIR_ATTACK),
            ("m_listSkillStateData", "m_SkillStateData", m_listSkillStateData, ZVM_UNIT_ATTACK_STATE_TYPE.SKILL),
            ("m_listAirSkillStateData", "m_AirSkillStateData", m_listAirSkillStateData, ZVM_UNIT_ATTACK_STATE_TYPE.AIR_SKILL),
            ("m_listHyperSkillStateData", "m_HyperSkillStateData", m_listHyperSkillStateData, ZVM_UNIT_ATTACK_STATE_TYPE.HYPER),
            (
                "m_listAirHyperSkillStateData",
                "m_AirHyperSkillStateData",
                m_listAirHyperSkillStateData,
                ZVM_UNIT_ATTACK_STATE_TYPE.AIR_HYPER
            ),
        ];

    /// <summary>False without a list of states: all that is inherited stays then.</summary>
    bool LoadStates(ZVMLua lua, ZVMUnitTempletBase templetBase)
    {
        if (!lua.HasTable(nameof(m_dicZVMUnitState)))
        {
            return false;
        }

        foreach (var _ in lua.OpenRows(nameof(m_dicZVMUnitState)))
        {
            var name = lua.GetString(nameof(ZVMUnitState.m_StateName), "");
            // A known name reuses the inherited object and with it its id. A new state starts with
            // id 0, which NumberStates takes as not yet numbered.
            var state = m_dicZVMUnitState.GetValueOrDefault(name) ?? new();
            state.LoadFromLUA(lua, templetBase);
            m_dicZVMUnitState.TryAdd(state.m_StateName, state);
        }

        return true;
    }

    /// <summary>
    /// Inherited states keep their ids and new ones follow. The ids travel, so the same files must always give the same.
    /// </summary>
    void NumberStates(Dictionary<string, ZVM_UNIT_ATTACK_STATE_TYPE> attacks)
    {
        // Has to be counted before the clear. The number also moves on past inherited states: if
        // nine of them come first, it starts at 20 and the first new state gets 29.
        var nextID = m_dicZVMUnitStateID.Count + FirstStateID;
        m_dicZVMUnitStateID.Clear();
        m_dicAttackStateType.Clear();
        foreach (var state in m_dicZVMUnitState.Values)
        {
            if (state.m_StateID == 0)
            {
                // The cast keeps the low eight bits, so 267 would come out as 11.
                state.m_StateID = unchecked((byte)nextID);
            }

            // The first state keeps a contested id; the later one can then be found by name only.
            if (!m_dicZVMUnitStateID.TryAdd(state.m_StateID, state))
            {
                Log.Error($"m_dicZVMUnitStateID Duplicate: {m_UnitTempletBase?.m_UnitStrID} : {state.m_StateName}");
            }

            if (attacks.TryGetValue(state.m_StateName, out var kind))
            {
                m_dicAttackStateType.Add(state.m_StateID, kind);
            }

            nextID++;
        }
    }
}
