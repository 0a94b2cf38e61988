using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keeps moving.</summary>
public sealed class ZVC_FXM_TRANSLATE : ZVC_FXM_TRANSFORM_EXT
{
    /// <summary>The speed is in world units, however large the target is.</summary>
    public bool Absolutely;

    protected override void Apply(SceneObject target, Vector3 value)
    {
        if (playbackTime > 0)
        {
            var step = value * (deltaTime * Speed) * (Absolutely ? Vector3.One : target.WorldScale);
            target.Translate(Along(target, step, flat: Dimension != DimensionMode.ThreeDimension), Space);
        }
        else
        {
            target.LocalPosition = Vector3.Zero;
        }
    }
}
