namespace Veltrane.Roads;

/// <summary>How a publisher's service answers a call.</summary>
public enum ServiceAnswer
{
    Success,
    Failure,

    /// <summary>The player has closed its window.</summary>
    Cancel,

    /// <summary>It succeeds when nobody waits any more.</summary>
    Late,
    Never,

    /// <summary>It reports the success two times.</summary>
    Twice,
}
