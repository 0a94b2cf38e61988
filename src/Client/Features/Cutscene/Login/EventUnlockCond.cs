namespace Veltrane.Client;

public enum EventUnlockCond
{
    None,

    /// <summary>A step of the tutorial.</summary>
    EventClear,
    DungeonClear,
    WarfareClear,
    PhaseClear,
    StageClear,
}
