/*
 * Builds the records that tell followers how the battle goes. The Sync methods get the open record
 * from GetCurrentSyncData and add an entry to one of its lists. GetSyncData opens a new record
 * once game time has moved on, and otherwise returns the last one with its match values refreshed.
 * SyncDieUnit can split one game time into two records to keep units and deaths in order.
 * MakeFullSyncData fills a separate pack for a single follower and leaves the shared one as it is.
 */
namespace Veltrane.Model;

// Collects what followers must know, and sends it in packs. All that happens at one game time shares a record.
public abstract partial class ZVMGameServerHost
{
    /// <summary>
    /// Records lie in order of game time, and GetSyncData looks only at the last one, so a record
    /// must be added at the end to be written to.
    /// </summary>
    protected ZVMGameSyncDataPack m_ZVMGameSyncDataPack = new();

    /// <summary>Seconds of game time until the next pack.</summary>
    protected float m_SyncFlushTime;

    /// <summary>
    /// A new wave is told this way too, with state and winner unchanged and only the wave ID new. A
    /// caller that leaves waveID out sends 0.
    /// </summary>
    public void SyncGameStateChange(ZVM_GAME_STATE eZVM_GAME_STATE, ZVM_TEAM_TYPE eWinTeam, int waveID = 0) =>
        GetCurrentSyncData()
            .m_ZVMGameSyncData_GameState.Add(
                new()
                {
                    m_ZVM_GAME_STATE = eZVM_GAME_STATE,
                    m_WinTeam = eWinTeam,
                    m_WaveID = waveID,
                }
            );

    /// <summary>
    /// What eventID and fValue hold depends on the event type. For a combo step they are the
    /// command's m_TCID and the steps done so far, so the second fitting unit sends 2.
    /// </summary>
    public void SyncGameEvent(ZVM_GAME_EVENT_TYPE eZVM_GAME_EVENT_TYPE, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, int eventID, float fValue = 0) =>
        GetCurrentSyncData()
            .m_ZVMGameSyncData_GameEvent.Add(
                new()
                {
                    m_ZVM_GAME_EVENT_TYPE = eZVM_GAME_EVENT_TYPE,
                    m_ZVM_TEAM_TYPE = eZVM_TEAM_TYPE,
                    m_EventID = eventID,
                    m_fValue = fValue,
                }
            );

    public void SyncDungeonEvent(ZVMDungeonEventTemplet dungeonEventTemplet, ZVM_TEAM_TYPE eTeam) =>
        GetCurrentSyncData()
            .m_ZVMGameSyncData_DungeonEvent.Add(
                new()
                {
                    m_eEventActionType = dungeonEventTemplet.m_dungeonEventType,
                    m_EventID = dungeonEventTemplet.m_EventID,
                    m_iEventActionValue = dungeonEventTemplet.m_EventActionValue,
                    m_strEventActionValue = dungeonEventTemplet.m_EventActionStrValue,
                    m_bPause = dungeonEventTemplet.m_bPause,
                    m_eTeam = eTeam,
                }
            );

    /// <summary>
    /// The three indexes travel as sbyte, and unchecked lets a larger number wrap without an
    /// exception: -1 stays -1, but 200 would arrive as -56.
    /// </summary>
    public void SyncDeckChange(
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        int deckIndex,
        long unitUID,
        long deckUsedAddUnitUID,
        int deckUsedRemoveIndex,
        long deckTombAddUnitUID,
        int autoRespawnIndex,
        long nextDeckUnitUID
    ) =>
        GetCurrentSyncData()
            .m_ZVMGameSyncData_Deck.Add(
                new()
                {
                    m_ZVM_TEAM_TYPE = eZVM_TEAM_TYPE,
                    m_UnitDeckIndex = unchecked((sbyte)deckIndex),
                    m_UnitDeckUID = unitUID,
                    m_DeckUsedAddUnitUID = deckUsedAddUnitUID,
                    m_DeckUsedRemoveIndex = unchecked((sbyte)deckUsedRemoveIndex),
                    m_DeckTombAddUnitUID = deckTombAddUnitUID,
                    m_AutoRespawnIndex = unchecked((sbyte)autoRespawnIndex),
                    m_NextDeckUnitUID = nextDeckUnitUID,
                }
            );

    public void SyncDeckChangeAssist(ZVM_TEAM_TYPE eZVM_TEAM_TYPE, int autoRespawnIndexAssist) =>
        GetCurrentSyncData()
            .m_ZVMGameSyncData_DeckAssist.Add(
                new() { m_ZVM_TEAM_TYPE = eZVM_TEAM_TYPE, m_AutoRespawnIndexAssist = unchecked((sbyte)autoRespawnIndexAssist) }
            );

    /// <summary>-1: every unit that is not on the field, for a follower that has lost count.</summary>
    public void SyncDieUnit(short gameUnitUID)
    {
        var record = GetCurrentSyncData();
        if (record.m_ZVMGameSyncData_Unit.Exists(entry => entry.m_ZVMGameUnitSyncData?.m_GameUnitUID == gameUnitUID))
        {
            // The death needs a new record: followers apply a record's deaths before its units, and the unit would live on.
            m_ZVMGameSyncDataPack.m_listGameSyncData.Add(new() { m_fGameTime = record.m_fGameTime });
            // The record just added has the present game time, so this call returns it instead of
            // opening another, and fills in its match values. A unit synced at 12.5 that dies at
            // 12.5 thus has its entry in one record and its death in the next.
            record = GetCurrentSyncData();
        }

        var entries = record.m_ZVMGameSyncData_DieUnit;
        if (gameUnitUID == -1)
        {
            // Copies the pool's keys as they are now; units that enter the field later do not
            // change the entry.
            entries.Add(new() { m_DieGameUnitUID = [.. m_dicZVMUnitPool.Keys] });
        }
        else if (entries.Count > 0)
        {
            // Single deaths gather in the record's last entry: when units 7 and 9 die at one game
            // time, one entry lists both.
            entries[^1].m_DieGameUnitUID.Add(gameUnitUID);
        }
        else
        {
            // The inner braces add to the list that the new entry already has; they do not assign
            // a new list.
            entries.Add(new() { m_DieGameUnitUID = { gameUnitUID } });
        }
    }

    /// <summary>For a follower that joins a running battle.</summary>
    public ZVMPacket_GAME_INTRUDE_START_NOT MakeFullSyncData()
    {
        // Call this only when the match data is set, since m_ZVMGameData is used without a null
        // check.
        var (game, runtime) = (m_ZVMGameData!, m_ZVMGameRuntimeData);
        var pack = new ZVMGameSyncDataPack();
        var notice = new ZVMPacket_GAME_INTRUDE_START_NOT
        {
            gameTime = runtime.m_GameTime,
            gameSyncDataPack = pack,
            gameTeamDeckDataA = game.m_ZVMGameTeamDataA.m_DeckData.DeepCopy(),
            gameTeamDeckDataB = game.m_ZVMGameTeamDataB.m_DeckData.DeepCopy(),
            usedRespawnCost = runtime.m_ZVMGameRuntimeTeamDataA.m_fUsedRespawnCost,
            respawnCount = runtime.m_ZVMGameRuntimeTeamDataA.m_respawn_count,
        };
        if (FindShip(game.m_ZVMGameTeamDataA) is { } shipA)
        {
            notice.mainShipAStateCoolTimeMap = shipA.GetDicStateCoolTime();
        }

        if (FindShip(game.m_ZVMGameTeamDataB) is { } shipB)
        {
            notice.mainShipBStateCoolTimeMap = shipB.GetDicStateCoolTime();
        }

        // One that has only just entered is in no state yet: all are told of it with its first.
        foreach (var unit in m_listZVMUnit.Where(static unit => unit.m_UnitSyncData.m_StateID != 0))
        {
            // The others do not get this pack, so nothing counts as told. Marks come to all with the unit's next record.
            AddUnitRecord(unit, pack).m_listZVM_UNIT_EVENT_MARK.Clear();
        }

        // If no unit is in a state yet, the pack holds no record, because only AddUnitRecord opens
        // one here. Otherwise all units share one record, as game time does not move during the
        // loop.
        return notice;

        // The list pattern matches only a main ship with exactly one body. With none or several,
        // or when that body is not in m_dicZVMUnit, the result is null and the notice's cool time
        // map is not set.
        ZVMUnit? FindShip(ZVMGameTeamData team) =>
            team.m_MainShip is { m_listGameUnitUID: [var uid] } ? m_dicZVMUnit.GetValueOrDefault(uid) : null;
    }

    /// <summary>
    /// Adds the running score to the record for the two game types that have one; the cast to int
    /// drops any fraction. SyncUnitSync goes to GetSyncData directly, so its call does not refresh
    /// the score.
    /// </summary>
    protected ZVMGameSyncData_Base GetCurrentSyncData()
    {
        var record = GetSyncData(m_ZVMGameSyncDataPack);
        if (m_ZVMGameData?.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_FIERCE)
        {
            (record.m_ZVMGameSyncData_Fierce ??= new()).m_fFiercePoint = (int)m_GameRecord.TotalFiercePoint;
        }
        else if (m_ZVMGameData?.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_TRIM)
        {
            (record.m_ZVMGameSyncData_Trim ??= new()).m_fTrimPoint = (int)m_GameRecord.TotalTrimPoint;
        }

        return record;
    }

    /// <summary>The record of the present game time, with the match's values of this moment.</summary>
    ZVMGameSyncData_Base GetSyncData(ZVMGameSyncDataPack pack)
    {
        var records = pack.m_listGameSyncData;
        var runtime = m_ZVMGameRuntimeData;
        // With the last record at 10.0, a call at game time 10.0 gets that record back, and a call
        // at 10.1 opens a new one.
        if (records.Count == 0 || records[^1].m_fGameTime < runtime.m_GameTime)
        {
            records.Add(ZVCPacketObjectPool.OpenObject<ZVMGameSyncData_Base>());
        }

        var (record, teamA, teamB) = (records[^1], runtime.m_ZVMGameRuntimeTeamDataA, runtime.m_ZVMGameRuntimeTeamDataB);
        // Written on every call, not just for a new record, so a record shows the values of the
        // last call that touched it. UseTacticalCommand takes the price before it reports the
        // event, so the event's record already shows the lower cost.
        record.m_fGameTime = runtime.m_GameTime;
        record.m_fRemainGameTime = runtime.m_fRemainGameTime;
        record.m_fShipDamage = runtime.m_fShipDamage;
        record.m_fRespawnCostA1 = teamA.m_fRespawnCost;
        record.m_fRespawnCostB1 = teamB.m_fRespawnCost;
        record.m_fRespawnCostAssistA1 = teamA.m_fRespawnCostAssist;
        record.m_fRespawnCostAssistB1 = teamB.m_fRespawnCostAssist;
        record.m_fUsedRespawnCostA1 = teamA.m_fUsedRespawnCost;
        record.m_fUsedRespawnCostB1 = teamB.m_fUsedRespawnCost;
        record.m_ZVM_GAME_SPEED_TYPE = runtime.m_ZVM_GAME_SPEED_TYPE;
        record.m_ZVM_GAME_AUTO_SKILL_TYPE_A = teamA.m_ZVM_GAME_AUTO_SKILL_TYPE;
        record.m_ZVM_GAME_AUTO_SKILL_TYPE_B = teamB.m_ZVM_GAME_AUTO_SKILL_TYPE;
        return record;
    }
}
