namespace Veltrane.Hosting;

/// <summary>How a publisher's service answers a call.</summary>
public enum ServiceAnswer
{
    Success,
    Failure,

    /// <summary>The player has closed its window.</summary>
    Cancel,

    /// <summary>The service succeeds, but after the game has stopped waiting.</summary>
    Late,
    Never,

    /// <summary>The service reports its success twice.</summary>
    Twice,
}
