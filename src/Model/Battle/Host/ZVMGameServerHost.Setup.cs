/*
 * Prepares the host for a battle and places what stands on the field from the start. SetGameData
 * resets the state, stores the record, looks up the dungeon and map, readies commands and events,
 * and then sets the clock and places ships and environment units. The order matters, since later
 * steps read the fields that earlier ones fill. A runtime with a remaining time of its own must be
 * handed to SetGameRuntimeData after SetGameData, which would otherwise overwrite that time.
 */
namespace Veltrane.Model;

// Builds a battle from its setup record.
public abstract partial class ZVMGameServerHost
{
    /// <summary>Practice ends when the player has had enough.</summary>
    const float PracticeTime = 999_999;

    public override void Init()
    {
        base.Init();
        m_listZVMGameUnitDynamicRespawnData.Clear();
        // A new pack drops whatever the last battle had gathered but not sent, and the zero timer
        // lets the first SyncDataPackFlush send without waiting for an interval.
        m_ZVMGameSyncDataPack = new();
        m_SyncFlushTime = 0;
        m_DEManager.Init(this);
        m_dicRespawnUnitUID_ByDeckUsed.Clear();
        m_ZVMReservedTacticalCommandTeamA.Invalidate();
        m_ZVMReservedTacticalCommandTeamB.Invalidate();
        m_bUserFirstRespawn = false;
    }

    /// <summary>Resets the authority and builds the battle. The record is changed during the battle.</summary>
    public virtual void SetGameData(ZVMGameData cZVMGameData)
    {
        Init();
        m_ZVMGameData = cZVMGameData;
        // IDs below 1 mean a battle without a dungeon. The null templet then steers the boss
        // position, team B's initial HP and the starting time.
        m_ZVMDungeonTemplet = cZVMGameData.m_DungeonID >= 1 ? ZVMDungeonManager.GetDungeonTemplet(cZVMGameData.m_DungeonID) : null;
        SetOperatorBanSkillLevel();
        SetDefaultTacticalCommand();
        InitDungeonEventData();
        // Scans both sides' event lists, so it has to follow InitDungeonEventData. One event that
        // waits for a unit's state to start or end is enough.
        m_bUseStateChangeEvent = m_listDungeonEventDataTeamA.Exists(WaitsForState) || m_listDungeonEventDataTeamB.Exists(WaitsForState);
        m_ZVMMapTemplet = ZVMMapManager.GetMapTempletByID(cZVMGameData.m_MapID);
        // Ship positions are read from the map's bounds, so without a map neither the clock nor
        // the units are set up.
        if (m_ZVMMapTemplet is null)
        {
            Log.Error($"No Exist cZVMMapTemplet m_MapID: {cZVMGameData.m_MapID}");
            return;
        }

        SetRemainGameTime();
        SetUnit();

        static bool WaitsForState(ZVMDungeonEventData data) =>
            data.m_DungeonEventTemplet.m_EventCondition
                is ZVM_EVENT_START_CONDITION_TYPE.UNIT_STATE_START
                    or ZVM_EVENT_START_CONDITION_TYPE.UNIT_STATE_END;
    }

    /// <summary>Taken as it is, with its own remaining time.</summary>
    public virtual void SetGameRuntimeData(ZVMGameRuntimeData cZVMRuntimeGameData) => m_ZVMGameRuntimeData = cZVMRuntimeGameData;

    public override void SetDefaultTacticalCommand()
    {
        base.SetDefaultTacticalCommand();
        // Without a record there are no teams to add commands to, and only the base's part
        // applies.
        if (m_ZVMGameData is not { } game)
        {
            return;
        }

        AddTacticalCommand(game.m_ZVMGameTeamDataA);
        AddTacticalCommand(game.m_ZVMGameTeamDataB);
    }

    protected void SetRemainGameTime() => m_ZVMGameRuntimeData.m_fRemainGameTime = GetStartTime(m_ZVMGameData!);

    protected void SetUnit()
    {
        var game = m_ZVMGameData!;
        CreateGameUnitUID();
        CreatePoolUnit(bAsync: true);
        CreateDynaminRespawnPoolUnit(bAsync: true);
        var (teamA, teamB, pvp) = (game.m_ZVMGameTeamDataA, game.m_ZVMGameTeamDataB, game.IsPVP());
        // Team B's initial HP from the record counts only with a dungeon. Between players both
        // values are replaced by the out results below.
        var (hpA, hpB) = (teamA.m_fInitHP, m_ZVMDungeonTemplet is null ? 0 : teamB.m_fInitHP);
        // && stops at team A's failure. If either rate can't be had, no ship and no environment
        // unit is placed.
        if (pvp && !(TryGetShipHPRate(teamA, ZVM_TEAM_TYPE.NTT_A1, out hpA) && TryGetShipHPRate(teamB, ZVM_TEAM_TYPE.NTT_B1, out hpB)))
        {
            return;
        }

        // A share of the map's depth: with Z from 0 to 200, 0.25 puts the ship at 50. The default
        // of 1 is the far edge, m_fMaxZ.
        var bossPosZ = m_ZVMDungeonTemplet is { } dungeon && game.IsPVE() ? dungeon.m_fBossPosZ : 1;
        if (teamA.m_MainShip is { } shipA)
        {
            RespawnUnit(shipA, GetShipRespawnPosX(bTeamA: true), GetShipRespawnPosZ(1), hpA, pvp);
        }

        if (teamB.m_MainShip is { } shipB)
        {
            RespawnUnit(shipB, GetShipRespawnPosX(bTeamA: false), GetShipRespawnPosZ(bossPosZ), hpB, pvp);
        }

        // Environment units stand at their side's end of the map, like the ship, but are placed
        // without an initial HP.
        foreach (var unit in teamA.m_listEnvUnitData)
        {
            RespawnUnit(unit, GetShipRespawnPosX(bTeamA: true), GetShipRespawnPosZ(1));
        }

        foreach (var unit in teamB.m_listEnvUnitData)
        {
            RespawnUnit(unit, GetShipRespawnPosX(bTeamA: false), GetShipRespawnPosZ(1));
        }
    }

    protected float GetStartTime(ZVMGameData game)
    {
        // Practice is tested before the dungeon, so a practice battle in a dungeon still gets
        // PracticeTime. A wave dungeon starts with the first wave's time until the next, or the
        // general initial time if it has no wave 1; other dungeons bring their own time.
        if (!game.IsPVE())
        {
            return GetInitialGameTimeSec();
        }

        if (game.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PRACTICE)
        {
            return PracticeTime;
        }

        return m_ZVMDungeonTemplet switch
        {
            null => GetInitialGameTimeSec(),
            { m_DungeonTempletBase.m_DungeonType: ZVM_DUNGEON_TYPE.NDT_WAVE } waves => waves.GetWaveTemplet(1)?.m_fNextWavetime
                ?? GetInitialGameTimeSec(),
            var dungeon => dungeon.m_DungeonTempletBase.m_fGameTime,
        };
    }
}
