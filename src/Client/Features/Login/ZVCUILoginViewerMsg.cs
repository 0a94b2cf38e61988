using System.Collections;

namespace Veltrane.Client;

/// <summary>A line from the game's operator on the title screen, such as the hours of a maintenance. It comes with the configuration document.</summary>
public sealed class ZVCUILoginViewerMsg : Component
{
    const float POLLING_PERIOD = 30;
    const float FadeSeconds = 1;
    const string KeyStart = "LOGIN_SCREEN_MSG_";

    bool m_bRunningPolling;
    double m_fLastUpdateTime = double.MinValue;

    public OpacityGroup? m_cgRoot;
    public Label? m_lbMessage;

    /// <summary>Asks for the message now, without waiting for its turn.</summary>
    public void ForceUpdateMsg()
    {
        if (m_bRunningPolling || !IsRunning)
        {
            return;
        }

        m_fLastUpdateTime = Time.UnscaledNow;
        StartRoutine(UpdateLoginMsg());
    }

    public void SetMsg(string? text)
    {
        if (m_lbMessage is null || m_cgRoot is null || string.IsNullOrWhiteSpace(text))
        {
            InvalidMsg();
            return;
        }

        Tweens.Stop(m_cgRoot);
        var isNew = m_lbMessage.Text != text;
        m_cgRoot.Alpha = isNew ? 0 : 1;
        m_lbMessage.Text = text;
        if (isNew)
        {
            m_cgRoot.TweenAlpha(1, FadeSeconds);
        }
    }

    public void InvalidMsg()
    {
        Tweens.Stop(m_cgRoot);
        ZVCUtil.SetLabelText(m_lbMessage, "");
        ZVCUtil.SetCanvasGroupAlpha(m_cgRoot, 0);
    }

    protected override void OnCreated() => InvalidMsg();

    protected override void OnFrame()
    {
        if (Time.UnscaledNow > m_fLastUpdateTime + POLLING_PERIOD)
        {
            ForceUpdateMsg();
        }
    }

    /// <summary>Whatever goes wrong on the way leaves no message, and the next turn tries again.</summary>
    IEnumerator UpdateLoginMsg()
    {
        m_bRunningPolling = true;
        string? message = null;
        try
        {
            var isSaved = false;
            if (ConfigDocuments.Read(ConfigDocuments.AddressPath) is { } addressFile)
            {
                yield return ConfigDocuments.Fetch(addressFile, false, success => isSaved = success);
            }

            if (isSaved)
            {
                message = ConfigDocuments.Read(ConfigDocuments.ConfigPath)?.TextOf(KeyStart + ZVCStringTable.m_NationalCode);
            }
        }
        finally
        {
            m_bRunningPolling = false;
            SetMsg(message);
        }
    }
}
