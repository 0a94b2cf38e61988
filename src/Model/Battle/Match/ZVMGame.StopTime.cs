namespace Veltrane.Model;

// World stops: the clocks of the battle stand still while a blow or a skill is shown. They come one at a time.
public partial class ZVMGame
{
    const short NoUnit = -1;

    /// <summary>Seconds left of the current stop.</summary>
    float m_fWorldStopTime;

    readonly Queue<TimeStopEventInfo> m_qEventTimeStop = [];

    public float GetWorldStopTime() => m_fWorldStopTime;

    public void SetWorldStopTime(float fWorldStopTime) => m_fWorldStopTime = fWorldStopTime;

    /// <summary>A stop for every unit.</summary>
    public void SetStopTime(float fStopTime, ZVM_STOP_TIME_INDEX stopTimeIndex) =>
        SetStopTime(NoUnit, fStopTime, bStopSelf: true, stopTimeIndex);

    public void SetStopTime(short callUnitUID, float fStopTime, bool bStopSelf, ZVM_STOP_TIME_INDEX stopTimeIndex) =>
        m_qEventTimeStop.Enqueue(new(fStopTime, stopTimeIndex, callUnitUID, bStopSelf));

    public void ApplyStopTime(float fStopTime, ZVM_STOP_TIME_INDEX stopTimeIndex)
    {
        foreach (var unit in m_listZVMUnit)
        {
            unit.SetStopTime(fStopTime, stopTimeIndex);
        }
    }

    /// <summary>Nobody stops when the causing unit has left the field.</summary>
    public void ApplyStopTime(short callUnitUID, float fStopTime, bool bMyStop, ZVM_STOP_TIME_INDEX stopTimeIndex)
    {
        if (!m_dicZVMUnit.TryGetValue(callUnitUID, out var caller))
        {
            return;
        }

        foreach (var unit in m_listZVMUnit)
        {
            if (bMyStop || unit != caller)
            {
                unit.SetStopTime(fStopTime, stopTimeIndex);
            }
        }
    }

    /// <summary>Starts the next stop when none runs.</summary>
    public void ProcessStopTime()
    {
        if (m_fWorldStopTime > 0 || !m_qEventTimeStop.TryDequeue(out var stop))
        {
            return;
        }

        if (stop.callUnitUID == NoUnit)
        {
            ApplyStopTime(stop.fStopTime, stop.stopTimeIndex);
        }
        else
        {
            ApplyStopTime(stop.callUnitUID, stop.fStopTime, stop.bStopSelf, stop.stopTimeIndex);
        }

        m_fWorldStopTime = stop.fStopTime;
    }

    /// <summary>Has the units hold for a moment, and only the enemies of the causing one if asked.</summary>
    public void SetStopReserveTime(short callUnitUID, float fStopReserveTime, bool bEnemyOnly)
    {
        if (!m_dicZVMUnit.TryGetValue(callUnitUID, out var caller))
        {
            return;
        }

        foreach (var unit in m_listZVMUnit)
        {
            if (!bEnemyOnly || caller.IsEnemy(unit))
            {
                unit.SetStopReserveTime(fStopReserveTime);
            }
        }
    }

    /// <summary>Sets the speed at once; it eases back to 1.</summary>
    public void SetGameSpeed(float fSpeed, float fTrackingTime)
    {
        m_GameSpeed.SetNowValue(fSpeed);
        m_GameSpeed.SetTracking(1, fTrackingTime, TRACKING_DATA_TYPE.TDT_FASTER);
    }

    /// <summary>A waiting world stop.</summary>
    readonly record struct TimeStopEventInfo(float fStopTime, ZVM_STOP_TIME_INDEX stopTimeIndex, short callUnitUID, bool bStopSelf);
}
