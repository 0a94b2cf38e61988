namespace Veltrane.Model;

public abstract partial class ZVMGameServerHost
{
    /// <summary>The next frame's end sends the pack.</summary>
    public void ForceSyncDataPackFlushThisFrame() => m_SyncFlushTime = 0;

    protected void SyncDataPackFlush()
    {
        m_SyncFlushTime -= m_fDeltaTime;
        if (m_SyncFlushTime > 0)
            return;
        m_SyncFlushTime = m_SyncFlushTimeMax;
        // Followers take the clock and the costs from it, whether something happened or not.
        if (m_ZVMGameSyncDataPack.m_listGameSyncData.Count == 0)
            GetSyncData(m_ZVMGameSyncDataPack);
        SendSyncDataPackFlush(new() { gameTime = m_ZVMGameRuntimeData.m_GameTime, gameSyncDataPack = m_ZVMGameSyncDataPack });
        m_ZVMGameSyncDataPack = new();
    }

    /// <summary>The notice belongs to whoever takes it.</summary>
    protected virtual void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT)
    {
    }
}
