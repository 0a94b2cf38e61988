namespace Veltrane.Client;

/// <summary>Lets the cameras of a cut-in draw into their textures only while it is shown.</summary>
public sealed class ZVC_FX_SKILL_CUTIN_RENDER : Component
{
    /// <summary>Entries that lack their camera or their texture are left alone.</summary>
    public SkillCutinRender[] RenderCam = [];

    public void PrepareRender() => ForEach(static (camera, texture) => (camera.Enabled, camera.Target) = (true, camera.Target ?? texture));

    public void ReleaseRender() => ForEach(static (camera, _) => (camera.Enabled, camera.Target) = (false, null));

    /// <summary>Frees the textures' memory; they get new one when they are next used.</summary>
    public void ClearRender() =>
        ForEach(
            static (camera, texture) =>
            {
                camera.Enabled = false;
                texture.Release();
            }
        );

    protected override void OnActivated() => PrepareRender();

    protected override void OnDeactivated() => ReleaseRender();

    protected override void OnDestroyed() => ClearRender();

    void ForEach(Action<Camera, RenderTexture> action)
    {
        foreach (var entry in RenderCam)
        {
            if (entry is { m_Camara: { } camera, m_RendTexture: { } texture })
            {
                action(camera, texture);
            }
        }
    }

    [LayoutRecord]
    public sealed class SkillCutinRender
    {
        public Camera? m_Camara;
        public RenderTexture? m_RendTexture;
    }
}
