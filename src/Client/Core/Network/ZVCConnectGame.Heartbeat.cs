namespace Veltrane.Client;

// The heartbeat, its time-out and the ping it measures.
public sealed partial class ZVCConnectGame
{
    const float HEARTBEAT_TIME_OUT = 13;
    const float HEARTBEAT_INTERVAL = 10;

    readonly ZVMPacket_HEART_BIT_REQ heartbitReq = new();
    float heartBitTimeOutNow = HEARTBEAT_TIME_OUT;
    float heartBitIntervalNow = HEARTBEAT_INTERVAL;
    float m_fPingTime;

    /// <summary>Seconds of the last round trip.</summary>
    public float GetPingTime() => m_fPingTime;

    /// <param name="ticks">Local time at which the answered heartbeat was sent.</param>
    public void SetPingTime(long ticks) => m_fPingTime = (float)TimeSpan.FromTicks(DateTime.Now.Ticks - ticks).TotalSeconds;

    /// <summary>The reply to a heartbeat starts the time-out anew; whoever stops the frames for long grants more.</summary>
    public void ResetHeartbitTimeout(float seconds = HEARTBEAT_TIME_OUT) => heartBitTimeOutNow = seconds;

    void ResetHeartbeat() => (heartBitTimeOutNow, heartBitIntervalNow) = (HEARTBEAT_TIME_OUT, HEARTBEAT_INTERVAL);

    void HeartBitProcess()
    {
        if (!HasLoggedIn)
        {
            return;
        }

        // Unscaled, since the speed of a battle must not change the server's heartbeat.
        heartBitIntervalNow -= Time.UnscaledDelta;
        if (heartBitIntervalNow <= 0)
        {
            heartBitIntervalNow = HEARTBEAT_INTERVAL;
            heartbitReq.time = DateTime.Now.Ticks;
            Send(heartbitReq, ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);
        }

        var wasAlive = heartBitTimeOutNow > 0;
        heartBitTimeOutNow -= Time.UnscaledDelta;
        if (heartBitTimeOutNow <= 0)
        {
            if (wasAlive)
            {
                NoteLoss();
            }

            Host.SetAppEnableConnectCheckTime(ConnectCheckSeconds);
        }
    }
}
