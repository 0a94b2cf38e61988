namespace Veltrane.Client;

/// <summary>When a module goes back to its start, where what it shows is hidden.</summary>
public enum ResetAction
{
    /// <summary>Resets as soon as its own time is over.</summary>
    SyncSelf,

    /// <summary>When its player stops or starts over; until then it holds its end.</summary>
    SyncPlayer,
    NoReset,
}
