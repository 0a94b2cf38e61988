using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Keeps a canvas at the size that layouts are made for, whatever the window's size is.</summary>
public sealed class CanvasScaler : Component
{
    public Vector2 ReferenceResolution { get; set; } = new(1920, 1080);

    /// <summary>1: the height is always the reference's; 0: the width is. The other one follows the window's shape.</summary>
    public float MatchHeight { get; set; } = 1;

    internal float FactorFor(Vector2 screen)
    {
        var factors = screen / Vector2.Max(ReferenceResolution, Vector2.One);

        // The factors are mixed by ratio, so that twice and half as large cancel out.
        return MathF.Pow(factors.X, 1 - MatchHeight) * MathF.Pow(factors.Y, MatchHeight);
    }
}
