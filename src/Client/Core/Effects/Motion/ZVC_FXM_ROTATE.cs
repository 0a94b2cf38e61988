/*
 * Adds a turn at each call once playbackTime is above zero, and before that resets the local
 * angles so that a run starts unturned.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keeps turning; without separate axes around z.</summary>
public sealed class ZVC_FXM_ROTATE : ZVC_FXM_TRANSFORM_EXT
{
    protected override void Apply(SceneObject target, Vector3 value)
    {
        if (playbackTime > 0)
        {
            // A value of 1 at Speed 100 over 0.02 seconds adds 2 degrees.
            target.Rotate((SeparateAxes ? value : new Vector3(0, 0, value.X)) * (deltaTime * Speed), Space);
        }
        else
        {
            target.LocalAngles = Vector3.Zero;
        }
    }
}
