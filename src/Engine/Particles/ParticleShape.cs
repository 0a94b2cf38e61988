namespace Veltrane.Engine;

/// <summary>Where particles begin and which way they fly.</summary>
public enum ParticleShape
{
    Point,

    /// <summary>Within the angle around the emitter's right-hand side, from a short line across it.</summary>
    Cone,

    /// <summary>From a disc outward.</summary>
    Circle,

    /// <summary>From its rim outward.</summary>
    Ring,

    /// <summary>Anywhere in a rectangle, upward.</summary>
    Box,
}
