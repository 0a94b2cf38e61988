namespace Veltrane.Model;

// How long records wait: the worse the connection, the longer, so that the battle runs evenly.
public abstract partial class ZVMGameFollower
{
    public const float MinLatencyLevel = 3;
    const float MaxLatencyLevel = 10;
    const float LatencyStep = 0.5f;

    /// <summary>Seconds of play in which the connection may settle.</summary>
    const float SettlingTime = 5;

    /// <summary>However long a step is, it counts as no more: a slow device is no slow connection.</summary>
    const float LongestSilentStep = 1f / 60;

    /// <summary>For how many packs of game time a record waits before it is applied.</summary>
    public float m_fLatencyLevel = MinLatencyLevel;

    /// <summary>Seconds since the last pack.</summary>
    public float m_fLastRecvTime;

    /// <summary>Seconds without a record; below 0 after the level has risen.</summary>
    public float m_fNoSyncDataTime;

    public virtual void SetNetworkLatencyLevel(float fLatencyLevel) =>
        m_fLatencyLevel = Math.Clamp(fLatencyLevel, MinLatencyLevel, MaxLatencyLevel);

    protected virtual void SetNetworkWeak(bool bWeak) { }

    protected void CountSilence() => m_fLastRecvTime += Math.Min(m_fDeltaTime, LongestSilentStep);

    void AdaptLatency()
    {
        if (m_linklistGameSyncData.Count == 0 && m_fLastRecvTime > m_SyncFlushTimeMax)
        {
            m_fNoSyncDataTime += Math.Min(m_fDeltaTime, LongestSilentStep);
        }
        else
        {
            m_fNoSyncDataTime = 0;
            SetNetworkWeak(bWeak: false);
        }

        if (
            m_ZVMGameRuntimeData.m_GameTime <= SettlingTime
            || m_fNoSyncDataTime <= m_SyncFlushTimeMax
            || m_ZVMGameData is not { m_bLocal: false }
        )
        {
            return;
        }

        SetNetworkLatencyLevel(m_fLatencyLevel + LatencyStep);
        if (m_ZVMGameRuntimeData.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_PLAY)
        {
            SetNetworkWeak(bWeak: true);
        }

        Log.Warn($"레이턴시 레벨 증가 m_fNoSyncDataTime: {m_fNoSyncDataTime:F2}, m_fLatencyLevel: {m_fLatencyLevel:F2}");
        m_fNoSyncDataTime = m_fLatencyLevel * -m_SyncFlushTimeMax;
    }
}
