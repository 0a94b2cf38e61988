namespace Veltrane.Client;

/// <summary>
/// Covers the screen in black or white while scenes and screens change. It changes nothing by itself: whoever fades out fades in
/// again, or lets the time-out do it.
/// </summary>
public static class ZVCUIFadeInOut
{
    /// <summary>A long frame must not swallow a whole fade.</summary>
    const float LongestFrame = 0.04f;

    static SceneObject? m_ZVM_FADE_IN_OUT;
    static Image? m_Image;
    static bool m_bFadeIn;
    static bool m_bFadeOut;
    static float m_fTotalTime;
    static float m_fElapsedTime;
    static FadeCallBack? m_CallBack;
    static bool m_bReservedTimeOutForFadeOut;
    static bool m_bTimeOutForFadeOut;
    static float m_fTimeOutForFadeOut;

    public delegate void FadeCallBack();

    /// <summary>Finds the cover in the main scene.</summary>
    public static void InitUI()
    {
        m_ZVM_FADE_IN_OUT = ZVCUIManager.OpenUI("ZVM_FADE_IN_OUT");
        m_Image = m_ZVM_FADE_IN_OUT?.GetComponent<Image>();
        m_ZVM_FADE_IN_OUT?.Hide();
    }

    /// <summary>Fades from the cover to the screen.</summary>
    public static void FadeIn(float fTime, FadeCallBack? callBack = null, bool bWhite = false)
    {
        InitFade(fTime);
        (m_bFadeIn, m_bFadeOut, m_CallBack) = (true, false, callBack);
        SetColor(bWhite, alpha: 1);
    }

    /// <param name="fTimeOutForFadeOut">Seconds after which the cover goes by itself; never at 0.</param>
    public static void FadeOut(float fTime, FadeCallBack? callBack = null, bool bWhite = false, float fTimeOutForFadeOut = 0)
    {
        InitFade(fTime);
        (m_bFadeIn, m_bFadeOut, m_CallBack) = (false, true, callBack);
        (m_bReservedTimeOutForFadeOut, m_fTimeOutForFadeOut) = (fTimeOutForFadeOut > 0, fTimeOutForFadeOut);
        SetColor(bWhite, alpha: 0);
    }

    /// <summary>No fade runs; the cover may still be there.</summary>
    public static bool IsFinshed() => !m_bFadeIn && !m_bFadeOut;

    public static void Update(float deltaTime)
    {
        deltaTime = Math.Min(deltaTime, LongestFrame);
        if (m_bFadeIn)
        {
            StepFadeIn(deltaTime);
        }
        else if (m_bFadeOut)
        {
            StepFadeOut(deltaTime);
        }

        if (!m_bTimeOutForFadeOut)
        {
            return;
        }

        m_fTimeOutForFadeOut -= deltaTime;
        if (m_fTimeOutForFadeOut <= 0)
        {
            m_bTimeOutForFadeOut = false;
            Close(false);
        }
    }

    /// <summary>Ends the running fade as if its time were over, without its callback.</summary>
    public static void Finish()
    {
        if (m_bFadeIn)
        {
            m_ZVM_FADE_IN_OUT?.Hide();
            SetAlpha(1);
            (m_bReservedTimeOutForFadeOut, m_bTimeOutForFadeOut, m_fTimeOutForFadeOut) = (false, false, 0);
        }
        else if (m_bFadeOut)
        {
            m_ZVM_FADE_IN_OUT?.Show();
            SetAlpha(1);
            StartReservedTimeOut();
        }

        (m_bFadeIn, m_bFadeOut, m_CallBack) = (false, false, null);
    }

    /// <summary>Takes the cover away.</summary>
    public static void Close(bool bRunCallBack)
    {
        m_ZVM_FADE_IN_OUT?.Hide();
        SetAlpha(1);
        (m_bFadeIn, m_bFadeOut) = (false, false);
        (m_bReservedTimeOutForFadeOut, m_fTimeOutForFadeOut) = (false, 0);
        var callBack = TakeCallBack();
        if (bRunCallBack)
        {
            callBack?.Invoke();
        }
    }

    static void InitFade(float fTime)
    {
        m_ZVM_FADE_IN_OUT?.Show();
        (m_fTotalTime, m_fElapsedTime) = (fTime, 0);
        (m_bReservedTimeOutForFadeOut, m_bTimeOutForFadeOut, m_fTimeOutForFadeOut) = (false, false, 0);
    }

    static void StepFadeIn(float deltaTime)
    {
        SetAlpha(Part(m_fTotalTime - m_fElapsedTime));
        if (m_fElapsedTime > m_fTotalTime)
        {
            m_bFadeIn = false;
            m_ZVM_FADE_IN_OUT?.Hide();
            TakeCallBack()?.Invoke();
            return;
        }

        m_fElapsedTime += deltaTime;
    }

    static void StepFadeOut(float deltaTime)
    {
        m_fElapsedTime += deltaTime;
        SetAlpha(Part(m_fElapsedTime));
        if (m_fElapsedTime <= m_fTotalTime)
        {
            return;
        }

        m_bFadeOut = false;
        StartReservedTimeOut();
        TakeCallBack()?.Invoke();
    }

    static void StartReservedTimeOut()
    {
        if (m_bReservedTimeOutForFadeOut)
        {
            (m_bReservedTimeOutForFadeOut, m_bTimeOutForFadeOut) = (false, true);
        }
    }

    /// <summary>Taken before it runs: a callback may start the next fade with one of its own.</summary>
    static FadeCallBack? TakeCallBack()
    {
        var callBack = m_CallBack;
        m_CallBack = null;
        return callBack;
    }

    static float Part(float time) => m_fTotalTime > 0 ? Math.Clamp(time / m_fTotalTime, 0, 1) : 1;

    static void SetColor(bool white, float alpha)
    {
        if (m_Image is { IsDestroyed: false } image)
        {
            image.Color = white ? new Color(1, 1, 1, alpha) : new Color(0, 0, 0, alpha);
        }
    }

    static void SetAlpha(float alpha)
    {
        if (m_Image is { IsDestroyed: false } image)
        {
            image.Color = image.Color with { A = alpha };
        }
    }
}
