namespace Veltrane.Client;

/// <summary>Where one fighter is drawn, against where the simulation has it. Lengths are the lane's.</summary>
public sealed class Stand
{
    const float LeansIn = 0.2f;

    public required float Width { get; init; }
    public required float Height { get; init; }

    /// <summary>The height at which its bar hangs.</summary>
    public required float BarAt { get; init; }
    public bool IsTheirs { get; init; }
    public bool Flies { get; init; }

    /// <summary>Too large to make room for anybody.</summary>
    public bool IsBoss { get; init; }

    /// <summary>The row of what is drawn where the simulation has it, such as ships; null for who looks for a place.</summary>
    public float? FixedDepth { get; set; }

    /// <summary>The simulated place, and the height above the ground of what flies.</summary>
    public float X { get; set; }
    public float Up { get; set; }

    /// <summary>A figure that strikes leans in, so that the blow reaches.</summary>
    public bool Strikes { get; set; }

    /// <summary>How far along the lane it is drawn from its simulated place.</summary>
    public float Shift => Strikes ? Aside * (1 - LeansIn) : Aside;

    public float Depth { get; internal set; }

    internal bool IsHere { get; set; }

    internal float Aside { get; set; }

    /// <summary>Seconds until it may look for another place.</summary>
    internal float Rest { get; set; }

    /// <summary>Where the figure is moving to.</summary>
    internal (float Aside, float Depth) Goal { get; set; }
}
