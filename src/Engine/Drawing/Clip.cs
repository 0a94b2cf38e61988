using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A rectangle of some object, as its four world corners, that cuts what is drawn inside it.</summary>
public readonly record struct Clip(Vector3 LowerLeft, Vector3 UpperLeft, Vector3 UpperRight, Vector3 LowerRight)
{
    /// <summary>The clip around this one in the same list, or -1.</summary>
    public int Outer { get; init; } = -1;

    /// <summary>A picture whose own shape cuts, in place of the whole rectangle.</summary>
    public Sprite? Shape { get; init; }
}
