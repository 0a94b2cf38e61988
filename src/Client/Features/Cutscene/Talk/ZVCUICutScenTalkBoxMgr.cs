namespace Veltrane.Client;

/// <summary>The box in which a cutscene's lines are typed, each after its talker's name.</summary>
public class ZVCUICutScenTalkBoxMgr : Component
{
    const float AlphaPerSecond = 3;

    readonly ZVCUITypeWriter m_ZVCUITypeWriter = new();
    string m_goalTalk = "";
    bool m_bWaitClick;
    bool m_bOpenStateBeforePause;
    bool m_bPause;
    bool isTyped;

    public Label m_lbTalk = null!;
    public Label? m_lbTalkerName;

    /// <summary>Says that a click leads on.</summary>
    public SceneObject m_goTalkNext = null!;
    public OpacityGroup m_CanvasGroup = null!;

    public enum TalkBoxType
    {
        Default,
        JapanNeeds,
        CenterText,
    }

    public bool IsFinished { get; private set; } = true;

    protected virtual bool FadesIn => true;

    protected virtual bool MayType => true;

    /// <param name="fCoolTime">Seconds for each letter; with 0 the line is there at once.</param>
    public void Open(string _TalkerName, string _Talk, float fCoolTime, bool bWaitClick, bool _bTalkAppend)
    {
        if (!Object.ActiveSelf)
        {
            m_CanvasGroup.Alpha = FadesIn ? 0 : 1;
            Object.Show();
        }

        (m_bWaitClick, isTyped, m_goalTalk) = (bWaitClick, fCoolTime > 0, _bTalkAppend ? m_goalTalk + _Talk : _Talk);
        ShowName(ZVCUITypeWriter.ReplaceNameString(_TalkerName, bBlock: false));
        if (!isTyped)
        {
            m_lbTalk.Text = _Talk;
            Finish();
            return;
        }

        IsFinished = false;
        m_goTalkNext.Hide();
        if (!_bTalkAppend)
        {
            m_lbTalk.Text = "";
        }

        m_ZVCUITypeWriter.Start(m_lbTalk, NameInLine(_TalkerName), m_goalTalk, fCoolTime, _bTalkAppend);
    }

    public void Finish()
    {
        if (isTyped)
        {
            m_ZVCUITypeWriter.Finish();
        }

        (IsFinished, m_CanvasGroup.Alpha) = (true, 1);
        m_goTalkNext.SetActive(m_bWaitClick);
    }

    public void ClearTalk()
    {
        (isTyped, m_bWaitClick, m_lbTalk.Text) = (false, false, "");
        ShowName("");
        Finish();
    }

    public virtual void Close() => Object.Hide();

    /// <summary>The box is out of the way during a pause.</summary>
    public void SetPause(bool bPause)
    {
        if (bPause != m_bPause)
        {
            (m_bPause, m_bOpenStateBeforePause) = (bPause, bPause ? Object.ActiveSelf : m_bOpenStateBeforePause);
            Object.SetActive(!bPause && m_bOpenStateBeforePause);
        }
    }

    public void ResetTalkBox()
    {
        (m_bPause, m_bOpenStateBeforePause) = (false, false);
        Close();
    }

    protected virtual void ShowName(string name) => m_lbTalkerName?.Text = name;

    protected virtual string NameInLine(string name) => name;

    protected override void OnFrame()
    {
        if (IsFinished || !MayType)
        {
            return;
        }

        m_CanvasGroup.Alpha = Math.Min(1, m_CanvasGroup.Alpha + (AlphaPerSecond * Time.Delta));
        m_ZVCUITypeWriter.Update();
        if (!m_ZVCUITypeWriter.IsTyping())
        {
            m_goTalkNext.SetActive(m_bWaitClick);
            IsFinished = m_CanvasGroup.Alpha >= 1;
        }
    }
}
