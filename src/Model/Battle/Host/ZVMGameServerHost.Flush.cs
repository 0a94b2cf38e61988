namespace Veltrane.Model;

public abstract partial class ZVMGameServerHost
{
    /// <summary>The next frame's end sends the pack.</summary>
    public void ForceSyncDataPackFlushThisFrame() => m_SyncFlushTime = 0;

    protected void SyncDataPackFlush()
    {
        m_SyncFlushTime -= m_fDeltaTime;
        if (m_SyncFlushTime > 0)
        {
            return;
        }

        m_SyncFlushTime = m_SyncFlushTimeMax;
        // Followers take the clock and the costs from it, whether something happened or not.
        if (m_ZVMGameSyncDataPack.m_listGameSyncData.Count == 0)
        {
            GetSyncData(m_ZVMGameSyncDataPack);
        }

        var notice = ZVCPacketObjectPool.OpenObject<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT>();
        notice.gameTime = m_ZVMGameRuntimeData.m_GameTime;
        notice.gameSyncDataPack = m_ZVMGameSyncDataPack;
        m_ZVMGameSyncDataPack = ZVCPacketObjectPool.OpenObject<ZVMGameSyncDataPack>();
        SendSyncDataPackFlush(notice);
    }

    /// <summary>The notice belongs to whoever takes it, and goes back to <see cref="ZVCPacketObjectPool"/> when it has been used.</summary>
    protected virtual void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT) { }
}
