namespace Veltrane.Client;

/// <summary>Words in the middle of the screen, over a shade that comes before them and may go before the next cut.</summary>
public sealed class ZVCUICutScenTalkBoxMgrForCenterText : ZVCUICutScenTalkBoxMgr
{
    const float ShadeAlpha = 0.7f;
    const float SecondsBeforeShade = 0.1f;

    Tween? fade;
    bool m_bFinishedFade;
    float m_fFadeOutTime;

    public Image m_ZVM_UI_CUTSCEN_PLAYER_TALK_BOX = null!;

    public bool WaitForFadOut => m_fFadeOutTime > 0;

    /// <summary>The shade is on its way out; the cutscene goes on when it is gone.</summary>
    public bool IsFadingOut { get; private set; }

    protected override bool FadesIn => false;

    protected override bool MayType => fade is not { IsRunning: true };

    Image Shade => m_ZVM_UI_CUTSCEN_PLAYER_TALK_BOX;

    /// <summary>Called only for the first of several lines.</summary>
    public void StartFadeIn(float fadeTime)
    {
        if (!m_bFinishedFade)
        {
            fade?.Stop();
            (m_bFinishedFade, Shade.Color) = (true, Shade.Color.WithAlpha(0));
            fade = Shade.TweenAlpha(ShadeAlpha, fadeTime).Eased(Ease.OutSine).After(SecondsBeforeShade);
        }
    }

    public void FadeOutBooking(float fadeTime) => m_fFadeOutTime = fadeTime;

    public void StartFadeOut(Action? onFadeComplete)
    {
        ClearTalk();
        fade?.Stop();
        IsFadingOut = true;
        fade = Shade
            .TweenAlpha(0, m_fFadeOutTime)
            .Eased(Ease.OutSine)
            .Then(() =>
            {
                Close();
                onFadeComplete?.Invoke();
            });
    }

    /// <summary>Ends the fade at once for a pause or the log, behind which no new cut may begin.</summary>
    public void EndFadeOut()
    {
        if (IsFadingOut)
        {
            fade?.Complete();
        }
    }

    public override void Close()
    {
        base.Close();
        fade?.Stop();
        (m_fFadeOutTime, m_bFinishedFade, IsFadingOut, Shade.Color) = (0, false, false, Shade.Color.WithAlpha(ShadeAlpha));
    }

    protected override string NameInLine(string name) => "";
}
