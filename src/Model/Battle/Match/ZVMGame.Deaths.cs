namespace Veltrane.Model;

// Whether a unit with several bodies is dead, and how one still on the field makes room for its return.
public partial class ZVMGame
{
    public bool IsInDynamicRespawnUnitReserve(short gameUnitUID)
    {
        foreach (var reserve in m_listZVMGameUnitDynamicRespawnData)
        {
            if (reserve.m_GameUnitUID == gameUnitUID)
            {
                return true;
            }
        }

        return false;
    }

    public bool IsGameUnitAllDie(long unitUID) =>
        m_ZVMGameData?.GetUnitDataByUnitUID(unitUID) is { } unit && IsGameUnitAllDie(unit, dieCallerGameUnitUID: NoUnit);

    /// <summary>The body that dies right now does not count.</summary>
    public bool IsGameUnitAllDie(ZVMUnitData cZVMUnitData, short dieCallerGameUnitUID) =>
        AreDead(cZVMUnitData.m_listGameUnitUID, dieCallerGameUnitUID)
        && AreDead(cZVMUnitData.m_listGameUnitUIDChange, dieCallerGameUnitUID);

    /// <summary>
    /// Whether a unit on the field may be deployed again. Not while it arrives, uses a skill or has lost some of its bodies; but always in the
    /// tutorial's battles, whose lessons ask for it at moments that nobody chooses.
    /// </summary>
    public ZVM_ERROR_CODE IsGameUnitAllInBattle(long unitUID)
    {
        if (m_ZVMGameData?.GetUnitDataByUnitUID(unitUID) is not { } unit || m_ZVMGameData.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_TUTORIAL)
        {
            return ZVM_ERROR_CODE.NEC_OK;
        }

        var (dying, living) = (0, 0);
        foreach (var uid in unit.m_listGameUnitUID)
        {
            if (!m_dicZVMUnit.TryGetValue(uid, out var body) || body.GetUnitStateNow() is not { } state)
            {
                continue;
            }

            if (state.m_ZVM_UNIT_STATE_TYPE == ZVM_UNIT_STATE_TYPE.NUST_START)
            {
                return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RE_RESPAWN_UNIT_START;
            }

            if (state.m_ZVM_SKILL_TYPE is ZVM_SKILL_TYPE.NST_SKILL or ZVM_SKILL_TYPE.NST_HYPER)
            {
                return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RE_RESPAWN_UNIT_SKILL;
            }

            Count(body);
        }

        foreach (var uid in unit.m_listGameUnitUIDChange)
        {
            if (m_dicZVMUnit.TryGetValue(uid, out var body))
            {
                Count(body);
            }
        }

        return dying > 0 && living <= 1 ? ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RE_RESPAWN_UNIT_DYING : ZVM_ERROR_CODE.NEC_OK;

        void Count(ZVMUnit body)
        {
            if (body.IsDying())
            {
                dying++;
            }
            else
            {
                living++;
            }
        }
    }

    /// <summary>The unit is deployed again: its bodies leave at once.</summary>
    public void EventDieForReRespawn(long unitUID)
    {
        if (m_ZVMGameData?.GetUnitDataByUnitUID(unitUID) is not { } unit)
        {
            return;
        }

        foreach (var uid in unit.m_listGameUnitUID)
        {
            EventDieForReRespawnInner(uid);
        }

        foreach (var uid in unit.m_listGameUnitUIDChange)
        {
            EventDieForReRespawnInner(uid);
        }
    }

    public void EventDieForReRespawnInner(short gameUnitUID)
    {
        if (!m_dicZVMUnit.TryGetValue(gameUnitUID, out var unit))
        {
            return;
        }

        unit.AddEventMark(ZVM_UNIT_EVENT_MARK.NUEM_RE_RESPAWN_EFFECT);
        unit.EventDie(bImmediate: true, bCheckAllDie: false, bUnitChange: false);
        unit.PushSyncData();
        LeaveField(gameUnitUID);
    }

    /// <summary>
    /// And not on their way back. The dead leave the field at the frame's end: two bodies that die in the same frame are
    /// dead for each other.
    /// </summary>
    bool AreDead(List<short> gameUnitUIDs, short dying)
    {
        foreach (var uid in gameUnitUIDs)
        {
            if (uid == dying)
            {
                continue;
            }

            var gone = m_dicZVMUnitPool.ContainsKey(uid) || (m_dicZVMUnit.TryGetValue(uid, out var body) && body.IsDie());
            if (!gone || IsInDynamicRespawnUnitReserve(uid))
            {
                return false;
            }
        }

        return true;
    }
}
