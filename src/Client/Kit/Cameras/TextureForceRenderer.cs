namespace Veltrane.Client;

/// <summary>Has the main camera draw onto a picture that covers the screen, in place of a cleared one.</summary>
public sealed class TextureForceRenderer : Component
{
    public Texture? m_tex;

    protected override void OnLateFrame()
    {
        if (m_tex is not null)
        {
            ZVCCamera.GetCamera()?.Backdrop = m_tex;
        }
    }

    protected override void OnDeactivated()
    {
        if (ZVCCamera.GetCamera() is { } camera && camera.Backdrop == m_tex)
        {
            camera.Backdrop = null;
        }
    }
}
