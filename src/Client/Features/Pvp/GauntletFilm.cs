/*
 * Plays one film, looped and without sound, on the video player of the sub UI camera; without that
 * player the calls do nothing.
 */
namespace Veltrane.Client;

/// <summary>The film behind the arena's screens. Where films are off, a screen shows its still.</summary>
static class GauntletFilm
{
    const string File = "Gauntlet_BG.mp4";

    public static bool IsOn => ZVCScenManager.GetScenManager()?.GetGameOptionData() is { UseVideoTexture: true };

    /// <summary>
    /// A missing player counts as not preparing, so GauntletScene does not hold up its loading for
    /// a film that cannot play.
    /// </summary>
    public static bool IsPreparing => ZVCCamera.GetSubUICameraVideoPlayer()?.IsPreparing() == true;

    public static void Play(float? alpha = null, float speed = 1)
    {
        if (ZVCCamera.GetSubUICameraVideoPlayer() is not { } video)
        {
            return;
        }

        video.renderMode = VideoRenderMode.CameraFarPlane;
        video.SetPlaybackSpeed(speed);
        video.Play(File, bLoop: true, bPlaySound: false);
        if (alpha is { } share)
        {
            video.SetAlpha(share);
        }
    }

    public static void CleanUp() => ZVCCamera.GetSubUICameraVideoPlayer()?.CleanUp();
}
