namespace Veltrane.Model;

/// <summary>Collects what followers must know, and sends it in packs.</summary>
public abstract partial class ZVMGameServerHost
{
    protected ZVMGameSyncDataPack m_ZVMGameSyncDataPack = new();

    /// <summary>Seconds of game time until the next pack.</summary>
    protected float m_SyncFlushTime;

    public void SyncGameStateChange(ZVM_GAME_STATE eZVM_GAME_STATE, ZVM_TEAM_TYPE eWinTeam, int waveID = 0) => throw new NotImplementedException();

    public void SyncGameEvent(ZVM_GAME_EVENT_TYPE eZVM_GAME_EVENT_TYPE, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, int eventID, float fValue = 0) =>
        throw new NotImplementedException();

    public void SyncDungeonEvent(ZVMDungeonEventTemplet dungeonEventTemplet, ZVM_TEAM_TYPE eTeam) => throw new NotImplementedException();

    public void SyncDeckChange(
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        int deckIndex,
        long unitUID,
        long deckUsedAddUnitUID,
        int deckUsedRemoveIndex,
        long deckTombAddUnitUID,
        int autoRespawnIndex,
        long nextDeckUnitUID) => throw new NotImplementedException();

    public void SyncDeckChangeAssist(ZVM_TEAM_TYPE eZVM_TEAM_TYPE, int autoRespawnIndexAssist) => throw new NotImplementedException();

    public void SyncDieUnit(short gameUnitUID) => throw new NotImplementedException();

    /// <summary>Into the current pack, or into the one given.</summary>
    public void SyncUnitSync(ZVMUnit cUnit, ZVMGameSyncDataPack? cZVMGameSyncDataPack = null) => throw new NotImplementedException();

    public void SyncShipSkillSync(ZVMUnit cUnit) => throw new NotImplementedException();

    public void SyncUnitSimpleSync(ZVMUnit cUnit) => throw new NotImplementedException();

    /// <summary>The next frame's end sends the pack.</summary>
    public void ForceSyncDataPackFlushThisFrame() => m_SyncFlushTime = 0;

    /// <summary>For a follower that joins a running battle.</summary>
    public ZVMPacket_GAME_INTRUDE_START_NOT MakeFullSyncData() => throw new NotImplementedException();

    protected ZVMGameSyncData_Base GetCurrentSyncData() => throw new NotImplementedException();

    protected void SyncUnitSyncHalfData(ZVMUnit cUnit, ZVMUnitSyncData cZVMUnitSyncData) => throw new NotImplementedException();

    protected void SyncDataPackFlush() => throw new NotImplementedException();

    protected virtual void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT)
    {
    }
}
