using System.Collections;
using static Veltrane.Client.ZVCUIComVideoPlayer;

namespace Veltrane.Client;

/// <summary>Names a stage of the main story over a short film, before it begins. Once seen to its end, the film can be skipped.</summary>
[ScreenLayout(Operations.Bundle, "ZVM_UI_OPERATION_INTRO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIOperationIntro : SingleScreen<ZVCUIOperationIntro>
{
    const string SeenKey = "OPERATION_INTRO_SKIP";

    Action? m_ZVCUIOICallBack;
    bool m_bWaitingMovie;

    public Label m_ZVM_UI_OPERATION_INTRO_EPISODE_COUNT = null!;
    public Label m_ZVM_UI_OPERATION_INTRO_EPISODE_TITLE = null!;
    public Image m_imgPlace = null!;
    public Animator m_Film = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "작전인트로";

    /// <param name="callback">Goes on; the intro stays until its owner closes it.</param>
    public void Open(ZVMStageTemplet stage, Action callback)
    {
        m_ZVCUIOICallBack = callback;
        m_ZVM_UI_OPERATION_INTRO_EPISODE_COUNT.Text = $"{stage.EpisodeTemplet.GetEpisodeTitle()}  ·  {stage.Number}";
        m_ZVM_UI_OPERATION_INTRO_EPISODE_TITLE.Text = stage.GetDungeonName();
        m_imgPlace.Sprite = stage.Still;
        UIOpened();
        StartRoutine(Play());
    }

    public override void CloseInternal()
    {
        StopAllRoutines();
        ZVCCamera.GetSubUICameraVideoPlayer()?.CleanUp();
        m_ZVCUIOICallBack = null;
        base.CloseInternal();
    }

    public override void OnBackButton()
    {
        (var callback, m_ZVCUIOICallBack) = (m_ZVCUIOICallBack, null);
        callback?.Invoke();
    }

    void VideoPlayMessageCallback(eVideoMessage message) => m_bWaitingMovie &= message == eVideoMessage.PlayBegin;

    IEnumerator Play()
    {
        var canSkip = StoredSettings.Store.GetInt(SeenKey, 0) == 1;
        m_bWaitingMovie = false;
        if (ZVCCamera.GetSubUICameraVideoPlayer() is { } video)
        {
            // The stage's own place fades in over the film, and stands alone where that cannot be played.
            m_bWaitingMovie = true;
            video.renderMode = VideoRenderMode.CameraFarPlane;
            video.SetPlaybackSpeed(1);
            video.Play("MainStream_Transition.mp4", bLoop: false, bPlaySound: true, VideoPlayMessageCallback, bForcePlay: false);
        }

        // The press that opened it must not skip it.
        yield return Wait.NextFrame;
        yield return Wait.Until(() => (m_Film.Current.HasEnded && !m_bWaitingMovie) || (canSkip && Input.IsAnyPressed));
        StoredSettings.Store.SetInt(SeenKey, 1);
        OnBackButton();
    }
}
