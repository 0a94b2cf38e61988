namespace Veltrane.Client;

/// <summary>A film in an image of a screen, with a still for the time when none plays.</summary>
public sealed class ZVCUIComVideoTexture : ZVCUIComVideoPlayer
{
    public RawImage? m_rimgTarget;
    public SceneObject? m_objLoading;
    public SceneObject? m_objFallback;

    protected override void OnCreated()
    {
        m_rimgTarget ??= GetComponent<RawImage>();
        OnStateChange(VideoState.Stop);
    }

    protected override void OnStateChange(VideoState state)
    {
        base.OnStateChange(state);
        m_rimgTarget?.Enabled = state == VideoState.Playing;
        m_rimgTarget?.Texture = m_VideoPlayer.Picture;
        m_objFallback?.SetActive(state != VideoState.Playing);
        m_objLoading?.SetActive(state == VideoState.PreparingPlay);
    }

    protected override void OnLateFrame() => m_rimgTarget?.UvRect = m_VideoPlayer.PartFor(m_rimgTarget.Object.Size);
}
