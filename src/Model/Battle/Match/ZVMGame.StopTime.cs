namespace Veltrane.Model;

/// <summary>World stops: the clocks of the battle stand still while a blow or a skill is shown. They come one at a time.</summary>
public partial class ZVMGame
{
    /// <summary>Seconds left of the current stop.</summary>
    float m_fWorldStopTime;

    readonly Queue<TimeStopEventInfo> m_qEventTimeStop = [];

    public float GetWorldStopTime() => m_fWorldStopTime;

    public void SetWorldStopTime(float fWorldStopTime) => m_fWorldStopTime = fWorldStopTime;

    /// <summary>A stop for every unit.</summary>
    public void SetStopTime(float fStopTime, ZVM_STOP_TIME_INDEX stopTimeIndex) => throw new NotImplementedException();

    public void SetStopTime(short callUnitUID, float fStopTime, bool bStopSelf, ZVM_STOP_TIME_INDEX stopTimeIndex) =>
        throw new NotImplementedException();

    public void ApplyStopTime(float fStopTime, ZVM_STOP_TIME_INDEX stopTimeIndex) => throw new NotImplementedException();

    public void ApplyStopTime(short callUnitUID, float fStopTime, bool bMyStop, ZVM_STOP_TIME_INDEX stopTimeIndex) =>
        throw new NotImplementedException();

    public void ProcessStopTime() => throw new NotImplementedException();

    /// <summary>Has the units hold for a moment, and only the enemies of the causing one if asked.</summary>
    public void SetStopReserveTime(short callUnitUID, float fStopReserveTime, bool bEnemyOnly) => throw new NotImplementedException();

    /// <summary>Sets the speed at once; it eases back to 1.</summary>
    public void SetGameSpeed(float fSpeed, float fTrackingTime) => throw new NotImplementedException();

    /// <summary>A waiting world stop; -1 for one that no unit caused.</summary>
    readonly record struct TimeStopEventInfo(float fStopTime, ZVM_STOP_TIME_INDEX stopTimeIndex, short callUnitUID, bool bStopSelf);
}
