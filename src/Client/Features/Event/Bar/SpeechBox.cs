using System.Collections;

namespace Veltrane.Client;

/// <summary>What somebody says to the player: typed out, left standing for a while, and gone. A tap hurries it.</summary>
public sealed class SpeechBox : Component
{
    readonly ZVCUITypeWriter m_typeWriter = new();
    Routine? hiding;
    float m_fScriptTimer;

    /// <summary>Plays "OUTRO" on the box, which has to end in full transparency.</summary>
    public Animator m_aniScript = null!;
    public OpacityGroup m_scriptCanvasGroup = null!;
    public SceneObject m_objScriptRoot = null!;
    public Label m_lbScriptMsg = null!;
    public ZVCUIComStateButton m_csbtnScriptPanel = null!;

    /// <summary>The buttons that answer a question. While they stand there, a tap does not send it away.</summary>
    public SceneObject? m_objAnswers;

    /// <summary>Seconds.</summary>
    public float m_showScriptTime = 5;
    public bool m_bWaitForVoice;

    public bool IsSpeaking => m_objScriptRoot.ActiveSelf;

    public void Init() => ZVCUtil.SetBindFunction(m_csbtnScriptPanel, OnClickScriptPanel);

    public void Say(string text) => Show(text, isQuestion: false);

    public void Ask(string text) => Show(text, isQuestion: true);

    public void Hide()
    {
        StopRoutine(hiding);
        hiding = null;
        m_objScriptRoot.Hide();
        ZVCUtil.SetGameobjectActive(m_objAnswers, false);
        m_lbScriptMsg.Text = "";
    }

    protected override void OnFrame() => m_typeWriter.Update();

    /// <summary>What covers the speaker ends the wait, but not what was said.</summary>
    protected override void OnActivated() => hiding = hiding is null ? null : StartRoutine(HideLater());

    void Show(string text, bool isQuestion)
    {
        // Also brings back a box that was just about to fade.
        Hide();
        m_objScriptRoot.Show();
        ZVCUtil.SetGameobjectActive(m_objAnswers, isQuestion);
        m_typeWriter.Start(m_lbScriptMsg, text, fCoolTime: 0, _bTalkAppend: false);
        m_fScriptTimer = m_showScriptTime;
        hiding = StartRoutine(HideLater());
    }

    IEnumerator HideLater()
    {
        for (; m_fScriptTimer > 0; m_fScriptTimer -= Time.Delta)
        {
            yield return Wait.NextFrame;
        }

        while (m_typeWriter.IsTyping() || (m_bWaitForVoice && ZVCUIVoiceManager.IsPlayingVoice()))
        {
            yield return Wait.NextFrame;
        }

        m_aniScript.SetTrigger("OUTRO");
        while (m_scriptCanvasGroup.Alpha > 0)
        {
            yield return Wait.NextFrame;
        }

        Hide();
    }

    void OnClickScriptPanel()
    {
        if (m_objAnswers is { ActiveSelf: true })
        {
            return;
        }

        if (m_typeWriter.IsTyping())
        {
            m_typeWriter.Finish();
        }
        else
        {
            Hide();
        }
    }
}
