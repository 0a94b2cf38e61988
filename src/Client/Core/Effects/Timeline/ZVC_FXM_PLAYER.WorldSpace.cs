using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVC_FXM_PLAYER
{
    SceneObject? world;
    SceneObject? CaptureParent;
    Vector3 CaptureLocalPos;
    Vector3 CaptureLocalRot;
    Vector3 captureLocalScale;
    bool isDoomed;

    /// <summary>In world mode: the object stands under its parent, not in the world.</summary>
    public bool IsLocal { get; private set; }

    void CaptureTransform() =>
        (CaptureParent, CaptureLocalPos, CaptureLocalRot, captureLocalScale) = (
            Object.Parent,
            Object.LocalPosition,
            Object.LocalAngles,
            Object.LocalScale
        );

    void Detach()
    {
        if (!IsLocal)
        {
            ResetTransform();
        }

        if (IsLocal)
        {
            UpdateTransform();
        }
    }

    void ResetTransform()
    {
        if (CaptureParent != null)
        {
            // The scale, too: figures change their size with their depth, and every run would add to the difference.
            Object.SetParent(CaptureParent, keepWorld: false);
            (Object.LocalPosition, Object.LocalAngles, Object.LocalScale) = (CaptureLocalPos, CaptureLocalRot, captureLocalScale);
            IsLocal = true;
        }
        else if (!isDoomed)
        {
            isDoomed = true;
            EngineLog.Warning("VFX Player Destroyed with self on World Space :: " + Name);
            Object.DestroyAfter(EffectWorld.Grace);
        }
    }

    void UpdateTransform()
    {
        if (Object.IsActive)
        {
            Object.SetParent(world);
            IsLocal = false;
        }
    }
}
