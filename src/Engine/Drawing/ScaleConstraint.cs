using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Keeps its object as large in the world as another one is, whatever stands above it.</summary>
public sealed class ScaleConstraint : Component
{
    public SceneObject? Source { get; set; }

    /// <summary>At 0 the source does not count.</summary>
    public float Weight { get; set; } = 1;

    protected override void OnLateFrame()
    {
        var outer = Object.Parent?.WorldScale ?? Vector3.One;
        if (Source != null && Weight > 0 && outer.X * outer.Y * outer.Z != 0)
        {
            Object.LocalScale = Source.WorldScale / outer;
        }
    }
}
