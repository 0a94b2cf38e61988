/*
 * Turns Target once on creation, then again in each frame in which either object has moved or
 * turned since the last check. OnCreated fills in the missing objects, so OnFrame needs a null
 * check only for TargetLook, which stays null when no main camera is found.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Turns an object's z axis towards another one.</summary>
public sealed class ZVC_FX_BILLBOARD : Component
{
    const float SmoothPace = 10;

    PlaceWatch target;
    PlaceWatch look;

    /// <summary>None: the own object.</summary>
    public SceneObject? Target;

    /// <summary>None: the main camera.</summary>
    public SceneObject? TargetLook;

    /// <summary>While this one is not shown, nothing turns.</summary>
    public Drawable? CastRenderer;
    public bool Horizontal;
    public bool Smooth;
    public float LookSpeed = 1;

    public void Execute()
    {
        if (Target == null || TargetLook == null)
        {
            return;
        }

        var rotLook = Turns.Looking(TargetLook.Position - Target.Position, level: Horizontal);
        // The share of the remaining turn taken in one call: at 60 frames a second and LookSpeed 1
        // about 0.17. The clamp keeps a long frame from overshooting.
        var part = Smooth ? Math.Clamp(Time.UnscaledDelta * LookSpeed * SmoothPace, 0, 1) : 1;
        Target.Rotation = Quaternion.Slerp(Target.Rotation, rotLook, part);
    }

    protected override void OnCreated()
    {
        (Target, TargetLook) = (Target ?? Object, TargetLook ?? EffectWorld.FindMainCamera()?.Object);
        Execute();
    }

    protected override void OnFrame()
    {
        if (
            CastRenderer is not { IsRunning: false }
            && TargetLook is not null
            && (target.HasChanged(Target!) || look.HasChanged(TargetLook))
        )
        {
            // Noted before the turn, so that the turn itself counts as a change in the next frame
            // and a smooth one goes on while both objects stand still.
            target.Note(Target!);
            look.Note(TargetLook);
            Execute();
        }
    }
}
