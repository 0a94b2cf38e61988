/*
 * Carries out dungeon events on the battle. ExcuteDungeonEvent stamps the event's times and hands
 * its templet row to Act, which changes the battle and answers whether followers must hear of it.
 * Only on true does the event reach SyncDungeonEvent, and a pausing row flushes the pending pack
 * first. Act reads the same number and text of the row differently from case to case, so a new
 * action type needs both its own reading and its own return value.
 */
namespace Veltrane.Model;

// What dungeon events do.
public abstract partial class ZVMGameServerHost
{
    protected virtual void ExcuteDungeonEvent(ZVMDungeonEventData cZVMDungeonEventData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        var row = cZVMDungeonEventData.m_DungeonEventTemplet;
        // Both times take m_GameTime, the clock that HasGapPassed measures with. They are set
        // before Act runs, so an event whose action returns false is stamped as well.
        cZVMDungeonEventData.m_fEventLastStartTime = cZVMDungeonEventData.m_fEventLastEndTime = m_ZVMGameRuntimeData.m_GameTime;
        cZVMDungeonEventData.m_fEventExecuteReserveTime = 0;
        if (!Act(row, eZVM_TEAM_TYPE))
        {
            return;
        }
        // Followers run 0.4 seconds behind. They have to catch up before a pause begins.
        if (row.m_bPause)
        {
            ForceSyncDataPackFlushThisFrame();
        }

        SyncDungeonEvent(row, eZVM_TEAM_TYPE);
    }

    /// <summary>Carries out the event's action. True when followers have a part in it.</summary>
    bool Act(ZVMDungeonEventTemplet row, ZVM_TEAM_TYPE team)
    {
        var (value, text, other) = (row.m_EventActionValue, row.m_EventActionStrValue, GetOtherSide(team));
        switch (row.m_dungeonEventType)
        {
            // These four change nothing in the battle here. Returning true is their whole effect,
            // because it lets the row through to SyncDungeonEvent.
            case ZVM_EVENT_ACTION_TYPE.GAME_EVENT:
            case ZVM_EVENT_ACTION_TYPE.UNLOCK_TUTORIAL_GAME_RE_RESPAWN:
            case ZVM_EVENT_ACTION_TYPE.CHANGE_BGM:
            case ZVM_EVENT_ACTION_TYPE.CHANGE_BGM_TRACK:
                return true;
            case ZVM_EVENT_ACTION_TYPE.SET_ENEMY_BOSS_HP_RATE:
                // The value is a percentage: 25 sets the rate to 0.25. The boss is the one facing
                // the event's side, and without a live one nothing happens.
                GetLiveBossUnit(bTeamA: !IsATeam(team))?.SetHPRate(value / 100f);
                return false;
            case ZVM_EVENT_ACTION_TYPE.SET_UNIT_HYPER_FULL:
                FillHyperSkills(value);
                return true;
            case ZVM_EVENT_ACTION_TYPE.KILL_ALL_TAGGED_UNIT:
                KillTagged(text);
                return false;
            case ZVM_EVENT_ACTION_TYPE.ADD_EVENTTAG:
                AddEventTag(text, value);
                return false;
            case ZVM_EVENT_ACTION_TYPE.SET_EVENTTAG:
                SetEventTag(text, value);
                return false;
            case ZVM_EVENT_ACTION_TYPE.NEAT_RESPAWN_COST_A_TEAM:
                // Replaces the gauge instead of adding to it, in whole points: -5 ends as 0, and a
                // value above MAX_RESPAWN_COST ends as that maximum. The case names the team, so
                // the event's own side plays no part.
                m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost = Math.Clamp(value, 0, MAX_RESPAWN_COST);
                return true;
            case ZVM_EVENT_ACTION_TYPE.NEAT_RESPAWN_COST_B_TEAM:
                m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB.m_fRespawnCost = Math.Clamp(value, 0, MAX_RESPAWN_COST);
                return true;
            case ZVM_EVENT_ACTION_TYPE.ADD_TEAM_A_EXTRA_RESPAWN_COST:
                // Counts in hundredths and adds up over events: a value of 50 adds 0.5, and a
                // second such event brings the sum to 1.
                m_ZVMGameData!.fExtraRespawnCostAddForA += value * 0.01f;
                return true;
            case ZVM_EVENT_ACTION_TYPE.FORCE_WIN:
                // With 0 the losing boss is killed and the win check decides afterwards; any other
                // value finishes the battle at once. In wave dungeons ForceWin takes its own path
                // and ignores the flag.
                ForceWin(team, bKillBoss: value == 0);
                return false;
            case ZVM_EVENT_ACTION_TYPE.FORCE_LOSE:
                ForceWin(other, bKillBoss: value == 0);
                return false;
            case ZVM_EVENT_ACTION_TYPE.SET_UNIT_STATE:
                SetUnitState(value, text, team);
                return false;
            case ZVM_EVENT_ACTION_TYPE.SET_ENEMY_UNIT_STATE:
                SetUnitState(value, text, other);
                return false;
            default:
                return false;
        }
    }

    void KillTagged(string tag)
    {
        // The dying may summon, which waits for the end of the frame.
        for (var i = 0; i < m_listZVMUnit.Count; i++)
        {
            var unit = m_listZVMUnit[i];
            // A unit without a dungeon spawn yields null here, which differs from any tag, so it
            // is passed over.
            if (unit.m_UnitData?.DungeonRespawnUnitTemplet?.m_EventRespawnUnitTag != tag)
            {
                continue;
            }

            unit.m_UnitSyncData.SetHP(0);
            unit.SetDying(bForce: true);
        }
    }

    /// <summary>0: all units of the side but its boss.</summary>
    void SetUnitState(int unitID, string stateName, ZVM_TEAM_TYPE side)
    {
        if (unitID != 0)
        {
            // With an ID only the one unit found is changed, and it may be the boss: the boss is
            // left out only in the walk over the whole side.
            Set(GetUnitByUnitID(unitID, side, bChain: true, bPool: false));
            return;
        }

        foreach (var unit in m_listZVMUnit)
        {
            if (unit.IsAlly(side) && !unit.IsBoss())
            {
                Set(unit);
            }
        }

        // A state that the unit lacks is ignored.
        void Set(ZVMUnit? unit)
        {
            // For a missing unit the comparison is null == false, which is not true, so missing
            // and dying units are both skipped.
            if (unit?.IsDyingOrDie() == false)
            {
                unit.StateChange(stateName, bForceChange: true, bImmediate: true);
            }
        }
    }
}
