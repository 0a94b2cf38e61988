/*
 * Plays a film on the camera found on the same object, in front of the view unless renderMode is
 * changed.
 */
namespace Veltrane.Client;

/// <summary>A film that fills the view of the camera beside it.</summary>
public sealed class ZVCUIComVideoCamera : ZVCUIComVideoPlayer
{
    [NotInLayout]
    public VideoRenderMode renderMode
    {
        get => m_VideoPlayer.IsInFront ? VideoRenderMode.CameraNearPlane : VideoRenderMode.CameraFarPlane;
        set => m_VideoPlayer.IsInFront = value == VideoRenderMode.CameraNearPlane;
    }

    /// <summary>
    /// A camera that is not running blocks the film, which Play then reports as complete at once.
    /// </summary>
    public override bool CanPlayVideo() => m_VideoPlayer.Target is null or { IsRunning: true };

    protected override void OnCreated()
    {
        SetCamera(GetComponent<Camera>());
        renderMode = VideoRenderMode.CameraNearPlane;
    }
}
