namespace Veltrane.Engine;

/// <summary>
/// Works on the whole picture after the camera on the same object has drawn, all that earlier cameras drew included. Later cameras
/// stay sharp. Without graphics nothing happens.
/// </summary>
public abstract class ImageEffect : Component
{
    /// <summary>Several effects of a camera work from low to high.</summary>
    public virtual int Order => 0;

    /// <summary>Draws the changed picture.</summary>
    public abstract void OnRenderImage(RenderTexture source, RenderTexture destination);
}
