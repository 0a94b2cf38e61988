/*
 * Starts the events a dungeon has planned for either team. A regular pass tests conditions and
 * timers, and runs an event at once or reserves it when it has a delay. Events that wait for a
 * unit's state come in through OnUnitStateChangeEvent instead, which only reserves them; the next
 * pass carries them out. Both ways share the reserved flag and the reserve time in the event data,
 * and both ask IsDue before they act.
 */
namespace Veltrane.Model;

// What a dungeon has planned for its battle.
public abstract partial class ZVMGameServerHost
{
    protected void ProcessDungeonEvent()
    {
        var game = m_ZVMGameData!;
        // Team A's events come before team B's, and the units called by events are handled after
        // both lists. Waves are processed for team B only.
        ProcessDungeonEvent(m_listDungeonEventDataTeamA, ZVM_TEAM_TYPE.NTT_A1);
        ProcessDungeonEvent(m_listDungeonEventDataTeamB, ZVM_TEAM_TYPE.NTT_B1);
        ProcessEventRespawn(game.m_ZVMGameTeamDataA);
        ProcessEventRespawn(game.m_ZVMGameTeamDataB);
        ProcessDungeonWaveEvent(game.m_ZVMGameTeamDataB);
    }

    protected void ProcessDungeonEvent(List<ZVMDungeonEventData> listZVMDungeonEventData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        foreach (var data in listZVMDungeonEventData)
        {
            var (row, now) = (data.m_DungeonEventTemplet, m_ZVMGameRuntimeData.m_GameTime);
            if (data.m_bEvokeReserved)
            {
                // A time of zero or less means no wait. The condition is not tested again, so an
                // event once reserved runs even if its cause has passed.
                if (data.m_fEventExecuteReserveTime > 0 && now < data.m_fEventExecuteReserveTime)
                {
                    continue;
                }

                ExcuteDungeonEvent(data, eZVM_TEAM_TYPE);
                // Clearing the flag lets the event be tested again in later passes; IsDue then
                // decides about a repeat.
                data.m_bEvokeReserved = false;
            }
            else if (CheckDungeonEventCondition(data, eZVM_TEAM_TYPE) && IsDue(data, eZVM_TEAM_TYPE))
            {
                if (row.m_fEventDelay <= 0)
                {
                    ExcuteDungeonEvent(data, eZVM_TEAM_TYPE);
                }
                else
                {
                    // With a delay of 2 at time 10 the event is reserved for 12: a pass at 11.9
                    // skips it and one at 12 runs it.
                    Reserve(data);
                }
            }
        }
    }

    /// <summary>Events on states of units wait for <see cref="OnUnitStateChangeEvent"/>.</summary>
    protected bool CheckDungeonEventCondition(ZVMDungeonEventData cZVMDungeonEventData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        var row = cZVMDungeonEventData.m_DungeonEventTemplet;
        var number = row.m_EventConditionNumValue;
        // HP conditions compare percentages and need a strictly lower value: with 50, a ship at
        // 0.49 qualifies and one at 0.5 does not. For the cost condition a missing team compares
        // as false.
        return row.m_EventCondition switch
        {
            ZVM_EVENT_START_CONDITION_TYPE.NONE => true,
            ZVM_EVENT_START_CONDITION_TYPE.ENEMY_BOSS_HP_RATE_LESS => GetLiveShipHPRate(GetOtherSide(eZVM_TEAM_TYPE)) * 100 < number,
            ZVM_EVENT_START_CONDITION_TYPE.TARGET_ALLY_UNIT_HP_RATE_LESS => CheckLiveUnitHPRate(
                cZVMDungeonEventData.EventConditionCache1,
                number,
                eZVM_TEAM_TYPE
            ),
            ZVM_EVENT_START_CONDITION_TYPE.TARGET_ENEMY_UNIT_HP_RATE_LESS => CheckLiveUnitHPRate(
                cZVMDungeonEventData.EventConditionCache1,
                number,
                GetOtherSide(eZVM_TEAM_TYPE)
            ),
            ZVM_EVENT_START_CONDITION_TYPE.HAVE_SUMMON_COST => m_ZVMGameRuntimeData.GetMyRuntimeTeamData(eZVM_TEAM_TYPE)?.m_fRespawnCost
                >= number,
            _ => false,
        };
    }

    /// <summary>
    /// One matching unit below the limit is enough. If none is in play the answer is false, so a
    /// unit that has left does not count as having low HP.
    /// </summary>
    protected bool CheckLiveUnitHPRate(int unitID, int intHpRate, ZVM_TEAM_TYPE team)
    {
        foreach (var unit in m_listZVMUnit)
        {
            if (
                unit.IsPlaying
                && !unit.IsEnv
                && IsSameTeam(unit.GetTeam(), team)
                && unit.m_UnitData?.m_UnitID == unitID
                && unit.GetHPRate() < intHpRate / 100f
            )
            {
                // The limit was divided as a float, so 30 means 0.3; whole-number division would
                // have made it 0.
                return true;
            }
        }

        return false;
    }

    /// <summary>Units report here when some event waits for a state.</summary>
    protected void OnUnitStateChangeEvent(ZVM_UNIT_STATE_CHANGE_TYPE stateChangeType, ZVMUnit unit, ZVMUnitState unitState)
    {
        var events =
            unit.IsATeam() ? m_listDungeonEventDataTeamA
            : unit.IsBTeam() ? m_listDungeonEventDataTeamB
            : null;
        if (events is null)
        {
            return;
        }

        // A change other than a start is treated as an end.
        var condition =
            stateChangeType == ZVM_UNIT_STATE_CHANGE_TYPE.NUSCT_START
                ? ZVM_EVENT_START_CONDITION_TYPE.UNIT_STATE_START
                : ZVM_EVENT_START_CONDITION_TYPE.UNIT_STATE_END;
        foreach (var data in events)
        {
            var row = data.m_DungeonEventTemplet;
            // A reserved event is left alone, so repeated changes of state cannot push its time
            // back. Unit id and state name must both match.
            if (
                !data.m_bEvokeReserved
                && row.m_EventCondition == condition
                && data.EventConditionCache1 == unit.m_UnitData?.m_UnitID
                && row.m_EventConditionValue2 == unitState.m_StateName
                && IsDue(data, unit.GetTeam())
            )
            {
                // Reserved even without a delay, so the event does not run inside the unit's own
                // change of state but in a later pass.
                Reserve(data);
            }
        }
    }

    void Reserve(ZVMDungeonEventData data)
    {
        data.m_bEvokeReserved = true;
        // Without a delay the stored time is left untouched; an event whose time is still zero
        // then runs in the next pass.
        if (data.m_DungeonEventTemplet.m_fEventDelay > 0)
        {
            data.m_fEventExecuteReserveTime = m_ZVMGameRuntimeData.m_GameTime + data.m_DungeonEventTemplet.m_fEventDelay;
        }
    }

    /// <summary>
    /// The timer gets the last start and end of this event, so its timing rule can take earlier
    /// runs into account.
    /// </summary>
    bool IsDue(ZVMDungeonEventData data, ZVM_TEAM_TYPE team) =>
        DungeonEventTimer(data.m_DungeonEventTemplet.m_ZVMDungeonEventTiming, team, data.m_fEventLastStartTime, data.m_fEventLastEndTime);

    /// <summary>The leading team of the enemy's side.</summary>
    ZVM_TEAM_TYPE GetOtherSide(ZVM_TEAM_TYPE team) => IsATeam(team) ? ZVM_TEAM_TYPE.NTT_B1 : ZVM_TEAM_TYPE.NTT_A1;
}
