using System.Numerics;

namespace Veltrane.Engine;

/// <summary>What is different for particles that code lets go; what is null follows the system.</summary>
public sealed class ParticleEmission
{
    /// <summary>In the space that particles fly in.</summary>
    public Vector3? Position { get; set; }

    /// <summary>Spreads them around that position as the system's shape has it.</summary>
    public bool AppliesShape { get; set; }

    public Vector3? Velocity { get; set; }

    public float? Life { get; set; }

    public float? Size { get; set; }

    /// <summary>Degrees.</summary>
    public float? Angle { get; set; }

    public float? Spin { get; set; }

    public Color? Color { get; set; }

    public uint? Seed { get; set; }
}
