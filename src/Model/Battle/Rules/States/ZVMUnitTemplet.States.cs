/*
 * Looks up states by name or id and ties the cooldowns of related attacks together. A missing name
 * goes to a replaceable handler, a missing id straight to the log, and both give null.
 * SetCoolTimeLink relies on these lookups and compares ids, so it needs a templet whose states are
 * loaded and numbered.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitTemplet
{
    /// <summary>Called with the name of a state that is asked for and missing.</summary>
    static Action<ZVMUnitTemplet, string> stateErrorCallback = DefaultStateErrorHandler;

    /// <summary>
    /// The handler is static: it replaces the previous one for all templets at once.
    /// </summary>
    public static void HookStateErrorHandler(Action<ZVMUnitTemplet, string> handler) => stateErrorCallback = handler;

    public static void DefaultStateErrorHandler(ZVMUnitTemplet templet, string stateName) =>
        Log.Error($"unit state not found. unitName:{templet.m_UnitTempletBase?.m_UnitStrID} stateName:{stateName}");

    public ZVMUnitState? GetUnitState(string stateName, bool bLog = true)
    {
        if (m_dicZVMUnitState.TryGetValue(stateName, out var state))
        {
            return state;
        }

        if (bLog)
        {
            stateErrorCallback(this, stateName);
        }

        return null;
    }

    public ZVMUnitState? GetUnitState(short stateID)
    {
        if (m_dicZVMUnitStateID.TryGetValue(stateID, out var state))
        {
            return state;
        }

        Log.Error($"No Exist StateID: {stateID}");
        return null;
    }

    /// <summary>
    /// An id that is not an attack gives the enum's zero value.
    /// </summary>
    public ZVM_UNIT_ATTACK_STATE_TYPE GetAttackStateType(int stateID) => m_dicAttackStateType.GetValueOrDefault(stateID);

    /// <summary>
    /// Nothing random is added.
    /// </summary>
    public float GetNearTargetRandomRange() => m_TargetNearRange;

    /// <summary>Lets all attacks cool down together, and so the skills and the hyper skills, whatever they aim at.</summary>
    public void SetCoolTimeLink()
    {
        LinkPair(m_listAttackStateData, m_listAirAttackStateData);
        LinkPair(m_listSkillStateData, m_listAirSkillStateData);
        LinkPair(m_listHyperSkillStateData, m_listAirHyperSkillStateData);
    }

    /// <summary>
    /// The clearing pass has to come first for each side, or it would wipe the links to the other.
    /// With land attacks A and B and air attack C, A ends with B and C, B with A and C, and C with
    /// A and B.
    /// </summary>
    void LinkPair(List<ZVMAttackStateData> land, List<ZVMAttackStateData> air)
    {
        SetCoolTimeLink(land, land, bClear: true);
        SetCoolTimeLink(land, air, bClear: false);
        SetCoolTimeLink(air, air, bClear: true);
        SetCoolTimeLink(air, land, bClear: false);
    }

    void SetCoolTimeLink(List<ZVMAttackStateData> listAttackStateDataDest, List<ZVMAttackStateData> listAttackStateDataSrc, bool bClear)
    {
        foreach (var attack in listAttackStateDataDest)
        {
            if (GetUnitState(attack.m_StateName) is not { } state)
            {
                continue;
            }

            if (bClear)
            {
                state.m_listCoolTimeLink.Clear();
            }

            foreach (var linked in listAttackStateDataSrc)
            {
                if (GetUnitState(linked.m_StateName) is not { } other || other.m_StateID == state.m_StateID)
                {
                    continue;
                }

                state.m_listCoolTimeLink.Add(other.m_StateName);
                // Copied from state to other, so in that example A's cooldown reaches B first,
                // then C, and the later passes only hand the same one back.
                other.m_StateCoolTime = state.m_StateCoolTime;
            }
        }
    }
}
