using System.Collections;
using static Veltrane.Client.ZVCUIComVideoPlayer;

namespace Veltrane.Client;

// A victory begins with a film, which can be skipped once it has been seen. Another lies behind the result.
public sealed partial class ZVCUIWarfareResult
{
    const string SeenKey = "WARFARE_RESULT_INTRO_SKIP";

    bool m_bWaitingMovie;

    void VideoPlayMessageCallback(eVideoMessage message) => m_bWaitingMovie &= message == eVideoMessage.PlayBegin;

    IEnumerator PlayIntro()
    {
        if (ZVCCamera.GetSubUICameraVideoPlayer() is not { } video)
        {
            yield break;
        }

        m_bWaitingMovie = true;
        video.renderMode = VideoRenderMode.CameraNearPlane;
        video.SetPlaybackSpeed(MoviePlaySpeed);
        video.Play("WarfareResultIntro.mp4", bLoop: false, bPlaySound: false, VideoPlayMessageCallback);
        yield return Wait.NextFrame;
        ZVCSoundManager.PlaySound("FX_UI_WARFARE_RESULT_START", 1, 0, 0);
        var canSkip = StoredSettings.Store.GetInt(SeenKey, 0) == 1;
        yield return Wait.Until(() => !m_bWaitingMovie || (canSkip && Input.IsAnyPressed));
        video.Stop();
        StoredSettings.Store.SetInt(SeenKey, 1);
    }

    /// <summary>The still stands for the film until that begins, and for good where there is none.</summary>
    void ShowBackground()
    {
        m_objBGFallBack.Show();
        if (ZVCCamera.GetSubUICameraVideoPlayer() is { } video && Operations.Manager.GetGameOptionData().UseVideoTexture)
        {
            video.renderMode = VideoRenderMode.CameraFarPlane;
            video.SetPlaybackSpeed(MoviePlaySpeed);
            video.Play(
                "WarfareResultBG.mp4",
                bLoop: true,
                bPlaySound: false,
                message => m_objBGFallBack.SetActive(message != eVideoMessage.PlayBegin)
            );
        }
    }
}
