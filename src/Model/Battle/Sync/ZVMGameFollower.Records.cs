/*
 * Replays queued records on the battle's own clock. ProcessSyncData adapts the latency, then
 * applies each record that is due, unlinks it and gives it back to the pool. Apply runs through
 * units, decks, game states, events, costs and speed in a fixed order, and later steps rely on
 * earlier ones. The empty hooks are called from within these steps, so an override sees the battle
 * as it stands at that point of the record.
 */
namespace Veltrane.Model;

// Applies what the authority has told, in the order in which records list it. The hooks are for what is seen and heard.
public abstract partial class ZVMGameFollower
{
    /// <summary>The remaining time that the last record told.</summary>
    protected float m_fRemainGameTimeBeforeSync;

    /// <summary>Applies every record whose time has come, each as a whole.</summary>
    public void ProcessSyncData()
    {
        // Runs before the queue is worked off: a queue that is empty here had nothing waiting,
        // which counts as silence once the last pack is long enough ago.
        AdaptLatency();
        // The walk does not stop at a record that is not due yet, since a latency level lowered in
        // between can make a later record due first.
        for (var node = m_linklistGameSyncData.First; node is not null; )
        {
            // Removing a node cuts its links, so the successor is read beforehand.
            var next = node.Next;
            if (SyncGameTimer(node.Value.m_fGameTime))
            {
                Apply(node.Value);
                // Init closes whatever is still queued, so a record that stayed in the list would
                // go to the pool twice.
                m_linklistGameSyncData.Remove(node);
                ZVCPacketObjectPool.CloseObject(node.Value);
            }

            node = next;
        }
    }

    /// <summary>
    /// The time must have passed, not just been reached: a record for 2.0 still waits while the
    /// clock shows 2.0. Only 0 on both sides counts as due, which lets the first records through
    /// before the clock runs.
    /// </summary>
    public bool SyncGameTimer(float fTime) =>
        m_ZVMGameRuntimeData.m_GameTime > fTime || (m_ZVMGameRuntimeData.m_GameTime == 0 && fTime == 0);

    public virtual void GameStateChange(ZVM_GAME_STATE newState, ZVM_TEAM_TYPE eWinTeam, int waveID)
    {
        var runtime = m_ZVMGameRuntimeData;
        // A step back is logged as an error, but the new state is taken over all the same.
        if (newState < runtime.m_ZVM_GAME_STATE)
        {
            Log.Error($"GameStateChange Back : {runtime.m_ZVM_GAME_STATE} to {newState} (waveID {waveID})");
        }

        Log.Debug($"Game State Change : {runtime.m_ZVM_GAME_STATE} to {newState} (waveID {waveID})");
        (runtime.m_ZVM_GAME_STATE, runtime.m_WinTeam, runtime.m_WaveID) = (newState, eWinTeam, waveID);
    }

    protected virtual void ProcessGameEventSync(ZVMGameSyncData_GameEvent cSyncData) { }

    /// <summary>
    /// Called when all changes of the entry are in the deck; entries that ApplyDeck drops do not
    /// get here.
    /// </summary>
    protected virtual void DeckSynced(ZVMGameTeamData team, ZVMGameSyncData_Deck cSyncData) { }

    protected virtual void AssistDeckSynced(ZVMGameTeamData team, ZVMGameSyncData_DeckAssist cSyncData) { }

    /// <summary>Called before the new remaining time is stored.</summary>
    protected virtual void RemainGameTimeSynced(float fRemainGameTime) { }

    /// <summary>
    /// Called after the costs of both teams are stored, and not at all if m_MyTeam is neither A1
    /// nor B1.
    /// </summary>
    protected virtual void RespawnCostSynced() { }

    protected virtual ZVM_GAME_SPEED_TYPE ChooseSpeed(ZVM_GAME_SPEED_TYPE told) => told;

    /// <summary>
    /// The last step of a record. The record goes back to the pool right afterwards, so an override
    /// must not hold on to it.
    /// </summary>
    protected virtual void ScoreSynced(ZVMGameSyncData_Base cSyncData) { }

    void Apply(ZVMGameSyncData_Base record)
    {
        // Units go first, so that deaths and spawns are done before state changes and events of
        // the same record refer to them.
        ApplyUnits(record);
        foreach (var deck in record.m_ZVMGameSyncData_Deck)
        {
            ApplyDeck(deck);
        }

        foreach (var deck in record.m_ZVMGameSyncData_DeckAssist)
        {
            ApplyAssistDeck(deck);
        }

        foreach (var state in record.m_ZVMGameSyncData_GameState)
        {
            if (state.m_ZVM_GAME_STATE != ZVM_GAME_STATE.NGS_INVALID)
            {
                GameStateChange(state.m_ZVM_GAME_STATE, state.m_WinTeam, state.m_WaveID);
            }
        }

        foreach (var happened in record.m_ZVMGameSyncData_GameEvent)
        {
            ProcessGameEventSync(happened);
        }

        RemainGameTimeSynced(record.m_fRemainGameTime);
        m_ZVMGameRuntimeData.m_fRemainGameTime = m_fRemainGameTimeBeforeSync = record.m_fRemainGameTime;
        // Has to stay before the dungeon events: these can set a respawn cost, which would
        // otherwise be overwritten at once.
        ApplyCosts(record);
        m_ZVMGameRuntimeData.m_fShipDamage = record.m_fShipDamage;
        m_ZVMGameRuntimeData.m_ZVM_GAME_SPEED_TYPE = ChooseSpeed(record.m_ZVM_GAME_SPEED_TYPE);
        foreach (var happened in record.m_ZVMGameSyncData_DungeonEvent)
        {
            ProcessDungeonEventSync(happened);
        }

        ScoreSynced(record);
    }

    /// <summary>
    /// Each part of the entry is skipped on its own when it is -1, while a negative m_UnitDeckIndex
    /// drops the whole entry. The used card is added before one is removed, so
    /// m_DeckUsedRemoveIndex applies to the list that already has the new card.
    /// </summary>
    void ApplyDeck(ZVMGameSyncData_Deck told)
    {
        var team = IsWatching ? m_ZVMGameData?.GetTeamData(told.m_ZVM_TEAM_TYPE) : GetMyTeamData();
        // The other side's cards are none of this player's business, and would end up among the own ones.
        if (team is null || told.m_UnitDeckIndex < 0 || !IsSameTeam(team.m_eZVM_TEAM_TYPE, told.m_ZVM_TEAM_TYPE))
        {
            return;
        }

        var deck = team.m_DeckData;
        deck.SetListUnitDeck(told.m_UnitDeckIndex, told.m_UnitDeckUID);
        if (told.m_DeckUsedAddUnitUID != -1)
        {
            deck.AddListUnitDeckUsed(told.m_DeckUsedAddUnitUID);

            // No record tells how often somebody was sent out, but each time a card is used.
            m_ZVMGameRuntimeData.GetMyRuntimeTeamData(told.m_ZVM_TEAM_TYPE)?.m_respawn_count += 1;
        }

        if (told.m_DeckUsedRemoveIndex != -1)
        {
            deck.RemoveAtListUnitDeckUsed(told.m_DeckUsedRemoveIndex);
        }

        if (told.m_DeckTombAddUnitUID != -1)
        {
            deck.AddListUnitDeckTomb(told.m_DeckTombAddUnitUID);
        }

        if (told.m_AutoRespawnIndex != -1)
        {
            deck.SetAutoRespawnIndex(told.m_AutoRespawnIndex);
        }

        if (told.m_NextDeckUnitUID != -1)
        {
            deck.SetNextDeck(told.m_NextDeckUnitUID);
        }

        DeckSynced(team, told);
    }

    /// <summary>
    /// Works for the own side only, even while watching. The index is stored as told, -1 included.
    /// </summary>
    void ApplyAssistDeck(ZVMGameSyncData_DeckAssist told)
    {
        if (GetMyTeamData() is not { } team || !IsSameTeam(team.m_eZVM_TEAM_TYPE, told.m_ZVM_TEAM_TYPE))
        {
            return;
        }

        team.m_DeckData.SetAutoRespawnIndexAssist(told.m_AutoRespawnIndexAssist);
        if (told.m_ZVM_TEAM_TYPE == m_MyTeam)
        {
            AssistDeckSynced(team, told);
        }
    }

    /// <summary>What the enemy has spent, and how it uses its skills, stays with the enemy.</summary>
    void ApplyCosts(ZVMGameSyncData_Base told)
    {
        // For another value of m_MyTeam both teams keep their old costs.
        if (m_MyTeam is not (ZVM_TEAM_TYPE.NTT_A1 or ZVM_TEAM_TYPE.NTT_B1))
        {
            return;
        }

        var (teamA, teamB) = (m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA, m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB);
        (teamA.m_fRespawnCost, teamA.m_fRespawnCostAssist) = (told.m_fRespawnCostA1, told.m_fRespawnCostAssistA1);
        (teamB.m_fRespawnCost, teamB.m_fRespawnCostAssist) = (told.m_fRespawnCostB1, told.m_fRespawnCostAssistB1);
        if (m_MyTeam == ZVM_TEAM_TYPE.NTT_A1)
        {
            (teamA.m_fUsedRespawnCost, teamA.m_ZVM_GAME_AUTO_SKILL_TYPE) = (told.m_fUsedRespawnCostA1, told.m_ZVM_GAME_AUTO_SKILL_TYPE_A);
        }
        else
        {
            (teamB.m_fUsedRespawnCost, teamB.m_ZVM_GAME_AUTO_SKILL_TYPE) = (told.m_fUsedRespawnCostB1, told.m_ZVM_GAME_AUTO_SKILL_TYPE_B);
        }

        RespawnCostSynced();
    }
}
