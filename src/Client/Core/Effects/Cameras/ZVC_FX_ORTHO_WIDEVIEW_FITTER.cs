using System.Numerics;

namespace Veltrane.Client;

/// <summary>Enlarges its object for an activation in which the main camera shows more than usual, as in raids.</summary>
public sealed class ZVC_FX_ORTHO_WIDEVIEW_FITTER : Component
{
    bool isWideView;

    public Vector3 ReferenceOffset;
    public Vector3 ReferenceScale = Vector3.One;
    public float OrthoNormalSize = 500;
    public float OrthoWideSize = 750;

    /// <summary>The offset from the parent grows, too.</summary>
    public bool AdjustOffsetSelf;
    public bool BypassScaleX;
    public bool BypassScaleY;

    public void SetReferenceOffset() => ReferenceOffset = Object.LocalPosition;

    public void SetReferenceScale() => ReferenceScale = Object.LocalScale;

    protected override void OnActivated()
    {
        if (EffectWorld.FindMainCamera() is { } cam)
        {
            isWideView = cam.Size > OrthoNormalSize;
        }

        SetScale();
    }

    void SetScale()
    {
        var ratio = isWideView && OrthoNormalSize > 0 ? OrthoWideSize / OrthoNormalSize : 1;
        var factor = new Vector3(BypassScaleX ? 1 : ratio, BypassScaleY ? 1 : ratio, 1);
        Object.LocalScale = ReferenceScale * factor;
        if (AdjustOffsetSelf)
        {
            Object.LocalPosition = ReferenceOffset * factor;
        }
    }
}
