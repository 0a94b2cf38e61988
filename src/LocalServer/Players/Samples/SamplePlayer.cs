namespace Veltrane.LocalServer;

/// <summary>The made-up players that roads are played with. Each has all that the one before has.</summary>
public enum SamplePlayer
{
    /// <summary>Past the tutorials, with the starting roster.</summary>
    Rookie,

    /// <summary>High level, everything open, some of everything.</summary>
    Veteran,

    /// <summary>Every list is full.</summary>
    Hoarder,
}
