using System.Numerics;

namespace Veltrane.Engine;

/// <summary>One of many: a place and a speed in the system's space, or the world's.</summary>
struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;

    /// <summary>The part of its life that is over, and how much of it passes in a second.</summary>
    public float Age;
    public float Aging;
    public float Size;

    /// <summary>Radians.</summary>
    public float Angle;
    public float Spin;

    /// <summary>Premultiplied; 0 for the system's colours.</summary>
    public uint OwnColor;
}
