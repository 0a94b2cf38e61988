/*
 * Places its own object between Source and Destination by a weight of blend factor times curve,
 * taken apart for position and rotation. Init only checks that both ends are set; OnExecute reads
 * their world places anew at each rendered call, so the object follows ends that move.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keeps its own object between two others: at the source with weight 0, at the destination with 1.</summary>
public sealed class ZVC_FXM_BLENDING_TRANSFORM : ZVC_FXM_EVALUATER
{
    public SceneObject? Source;
    public SceneObject? Destination;
    public bool EnablePosition;
    public bool EnableRotation;

    /// <summary>Off: on an arc around the origin of the world.</summary>
    public bool IsLinearBlendPosition;
    public bool IsLinearBlendRotation;
    public float BlendPosition;
    public float BlendRotation;
    public Curve CurvePosition = Zero;
    public Curve CurveRotation = Zero;

    public override void Init() => init = Source != null && Destination != null;

    protected override void OnExecute(bool _render)
    {
        if (!_render || Source == null || Destination == null)
        {
            return;
        }

        if (EnablePosition)
        {
            // The clamp keeps the object from passing either end: a blend of 0.5 and a curve value
            // of 3 give 1.
            var weight = Math.Clamp(BlendPosition * Evaluate(CurvePosition), 0, 1);
            var (from, to) = (Source.Position, Destination.Position);
            Object.Position = IsLinearBlendPosition ? Vector3.Lerp(from, to, weight) : Slerp(from, to, weight);
        }

        if (EnableRotation)
        {
            var weight = Math.Clamp(BlendRotation * Evaluate(CurveRotation), 0, 1);
            var (from, to) = (Source.Rotation, Destination.Rotation);
            Object.Rotation = IsLinearBlendRotation ? Quaternion.Lerp(from, to, weight) : Quaternion.Slerp(from, to, weight);
        }
    }

    static Vector3 Slerp(Vector3 from, Vector3 to, float weight)
    {
        var axis = Vector3.Cross(from, to);
        // Parallel, opposite or zero vectors span no plane to turn in, and normalizing their zero
        // axis would give NaN, so these take the straight line.
        if (axis.LengthSquared().IsNearlyZero())
        {
            return Vector3.Lerp(from, to, weight);
        }

        var angle = MathF.Atan2(axis.Length(), Vector3.Dot(from, to));
        // Direction and length blend apart: from (1,0,0) to (0,3,0) at 0.5 turns 45 degrees with
        // length 2, about (1.41, 1.41, 0).
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), angle * weight);
        return Vector3.Transform(Vector3.Normalize(from), turn) * float.Lerp(from.Length(), to.Length(), weight);
    }
}
