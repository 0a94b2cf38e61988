namespace Veltrane.Client;

/// <summary>The title of a chapter: first the small line is typed, then the large one.</summary>
public sealed class ZVCUICutScenTitleMgr : Component
{
    readonly ZVCUITypeWriter m_ZVCUITypeWriter = new();
    CUTSCEN_TITLE_PLAY_STATE m_CUTSCEN_TITLE_PLAY_STATE = CUTSCEN_TITLE_PLAY_STATE.CTPS_END;
    Tween? m_Seq;
    string m_titleStr = "";
    float m_fTitleTypeCoolTime;
    float? m_fTitleFadeOutTime;
    bool m_bPause;

    public Label m_lbTitle = null!;
    public Label m_lbSubTitle = null!;
    public OpacityGroup m_CanvasGroup = null!;

    enum CUTSCEN_TITLE_PLAY_STATE
    {
        CTPS_SUB,
        CTPS_MAIN,
        CTPS_END,
    }

    public bool IsFinshed() => m_CUTSCEN_TITLE_PLAY_STATE == CUTSCEN_TITLE_PLAY_STATE.CTPS_END;

    public void Open(
        bool bTitleFadeOut,
        float fTitleFadeOutTime,
        string subTitle,
        string title,
        float fSubTitleTypeCoolTime,
        float fTitleTypeCoolTime
    )
    {
        m_Seq?.Stop();
        (m_fTitleFadeOutTime, m_titleStr, m_fTitleTypeCoolTime) = (bTitleFadeOut ? fTitleFadeOutTime : null, title, fTitleTypeCoolTime);
        (m_CanvasGroup.Alpha, m_lbTitle.Text, m_lbSubTitle.Text) = (1, "", "");
        Object.Show();
        m_ZVCUITypeWriter.SetTypingSound(true);
        m_ZVCUITypeWriter.SetSpaceSound(false);
        m_CUTSCEN_TITLE_PLAY_STATE = CUTSCEN_TITLE_PLAY_STATE.CTPS_SUB;
        if (subTitle.Length > 0)
        {
            m_ZVCUITypeWriter.Start(m_lbSubTitle, subTitle, fSubTitleTypeCoolTime, false);
        }
        else
        {
            TypeNext();
        }
    }

    /// <summary>Completes the line that is being typed; one that had not begun stays empty.</summary>
    public void Finish()
    {
        if (!IsFinshed())
        {
            m_ZVCUITypeWriter.Finish();
            m_CUTSCEN_TITLE_PLAY_STATE = CUTSCEN_TITLE_PLAY_STATE.CTPS_END;
        }
    }

    /// <summary>A title that fades stays for half of its time, and goes in the other half.</summary>
    public void Close()
    {
        Finish();
        if (m_fTitleFadeOutTime is { } seconds)
        {
            m_fTitleFadeOutTime = null;
            m_Seq = m_CanvasGroup.TweenAlpha(0, seconds / 2).After(seconds / 2);
        }
        else if (m_Seq is not { IsRunning: true })
        {
            m_CanvasGroup.Alpha = 0;
        }
    }

    public void ForceClear()
    {
        m_Seq?.Stop();
        (m_fTitleFadeOutTime, m_CanvasGroup.Alpha) = (null, 0);
    }

    public void Reset()
    {
        SetPause(false);
        ForceClear();
    }

    public void SetPause(bool bPause)
    {
        m_bPause = bPause;
        m_lbTitle.Object.SetActive(!bPause);
        m_lbSubTitle.Object.SetActive(!bPause);
    }

    protected override void OnFrame()
    {
        if (!m_bPause && !IsFinshed())
        {
            m_ZVCUITypeWriter.Update();
            if (!m_ZVCUITypeWriter.IsTyping())
            {
                TypeNext();
            }
        }
    }

    void TypeNext()
    {
        var hasMore = m_CUTSCEN_TITLE_PLAY_STATE == CUTSCEN_TITLE_PLAY_STATE.CTPS_SUB && m_titleStr.Length > 0;
        m_CUTSCEN_TITLE_PLAY_STATE = hasMore ? CUTSCEN_TITLE_PLAY_STATE.CTPS_MAIN : CUTSCEN_TITLE_PLAY_STATE.CTPS_END;
        if (hasMore)
        {
            m_ZVCUITypeWriter.Start(m_lbTitle, m_titleStr, m_fTitleTypeCoolTime, false);
        }
    }
}
