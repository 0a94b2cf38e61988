/*
 * Turns the curve-times-factor value from the base into an offset through Along and writes it as
 * the local position, replacing the last one instead of adding to it.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Sets the local position.</summary>
public sealed class ZVC_FXM_POSITION : ZVC_FXM_TRANSFORM
{
    const float MostDepth = 0.1f;

    protected override void Apply(SceneObject target, Vector3 value) => target.LocalPosition = GetValue(value, target);

    Vector3 GetValue(Vector3 value, SceneObject _target)
    {
        var place = Along(_target, value, flat: Dimension == DimensionMode.TwoDimension);
        // Depth follows value.Y even without separate axes: 0.05 stays, 3 becomes 0.1.
        return Dimension == DimensionMode.TwoAndHalfDimension ? place with { Z = Math.Clamp(value.Y, -MostDepth, MostDepth) } : place;
    }
}
