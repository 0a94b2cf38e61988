/*
 * Writes the curve-times-factor value as the local scale, from x alone without separate axes, with
 * z held at 1 in both flat dimensions.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Sets the local scale.</summary>
public sealed class ZVC_FXM_SCALE : ZVC_FXM_TRANSFORM
{
    protected override void Apply(SceneObject target, Vector3 value)
    {
        var scale = SeparateAxes ? value : new Vector3(value.X);
        target.LocalScale = Dimension == DimensionMode.ThreeDimension ? scale : scale with { Z = 1 };
    }
}
