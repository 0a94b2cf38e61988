using System.Numerics;

namespace Veltrane.Client;

/// <summary>Sets the local angles, in degrees. Without separate axes the curve of x turns around z.</summary>
public sealed class ZVC_FXM_ROTATION : ZVC_FXM_TRANSFORM
{
    protected override void Apply(SceneObject target, Vector3 value) =>
        target.LocalAngles = SeparateAxes ? value : target.LocalAngles with { Z = value.X };
}
