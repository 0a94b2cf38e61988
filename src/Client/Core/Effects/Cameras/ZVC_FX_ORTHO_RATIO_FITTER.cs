using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keeps a backdrop as large as the main camera's view while that zooms, and on wish in its middle.</summary>
public sealed class ZVC_FX_ORTHO_RATIO_FITTER : Component
{
    Camera? cam;
    float oldSize;
    float widthFactor;

    public Vector2 ReferenceResolution = new(1920, 1080);
    public Vector3 ReferenceScale = Vector3.One;

    /// <summary>The camera's size at which the reference scale holds.</summary>
    public float ReferenceSize = 500;
    public bool AllowPosition;

    /// <summary>Stretches the width for screens of another shape than the reference.</summary>
    public bool AdjustAspect;
    public bool BypassScaleX;
    public bool BypassScaleY;

    protected override void OnActivated()
    {
        (cam, oldSize) = (EffectWorld.FindMainCamera(), ReferenceSize);
        AdjustScaleByAspect();
    }

    protected override void OnFrame()
    {
        if (cam == null)
        {
            return;
        }

        if (AllowPosition)
        {
            Object.Position = cam.Object.Position with { Z = Object.Position.Z };
        }

        if (oldSize != cam.Size && ReferenceSize > 0)
        {
            SetScale(cam.Size);
        }
    }

    void AdjustScaleByAspect()
    {
        var pixels = AdjustAspect && cam != null ? cam.PixelSize : ReferenceResolution;
        widthFactor = pixels.X / pixels.Y / (ReferenceResolution.X / ReferenceResolution.Y);
        Object.LocalScale = ReferenceScale with { X = ReferenceScale.X * widthFactor };
    }

    void SetScale(float size)
    {
        oldSize = size;
        var (now, wanted) = (Object.LocalScale, ReferenceScale * (size / ReferenceSize));
        Object.LocalScale = new Vector3(BypassScaleX ? now.X : wanted.X * widthFactor, BypassScaleY ? now.Y : wanted.Y, ReferenceScale.Z);
    }
}
