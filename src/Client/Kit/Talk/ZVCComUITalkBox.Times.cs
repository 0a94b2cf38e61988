namespace Veltrane.Client;

// First a delay, then the letters, then the time to read them.
public sealed partial class ZVCComUITalkBox
{
    float m_fSpreadTimeNow;
    float m_fadeTimeNow;
    float m_delayTime;
    float m_delayTimeNow;
    int m_SpreadIndex;

    /// <summary>Seconds for each letter; 0: all at once.</summary>
    public float m_fSpreadTime;

    /// <summary>Seconds until the bubble goes; 0: it stays.</summary>
    public float m_fadeTime;

    protected override void OnFrame()
    {
        if (m_Text.Length == 0)
        {
            return;
        }

        if (m_delayTimeNow < m_delayTime)
        {
            m_delayTimeNow += Time.Delta;
        }
        else if (m_fSpreadTime > 0 && m_SpreadIndex < m_Text.Length)
        {
            Spell();
        }
        else if (m_fadeTime > 0)
        {
            m_fadeTimeNow += Time.Delta;
            if (m_fadeTimeNow >= m_fadeTime)
            {
                Object.Hide();
            }
        }
    }

    void RestartTimes(float fadeTime, float delayTime)
    {
        if (delayTime > 0)
        {
            (m_delayTime, m_delayTimeNow) = (delayTime, 0);
        }

        m_fadeTimeNow = 0;
        if (fadeTime > 0 || m_fSpreadTime > 0)
        {
            m_fadeTime = fadeTime;
        }

        if (m_fSpreadTime > 0)
        {
            (m_fSpreadTimeNow, m_SpreadIndex) = (0, 0);
            m_AB_UI_TALK_BOX_TEXT_Text?.Text = "";
        }
    }

    /// <summary>The letters to come are there already, unseen: no word moves to another line while it grows.</summary>
    void Spell()
    {
        m_fSpreadTimeNow += Time.Delta;
        var letters = (int)(m_fSpreadTimeNow / m_fSpreadTime);
        if (letters == 0)
        {
            return;
        }

        m_fSpreadTimeNow -= letters * m_fSpreadTime;
        m_SpreadIndex = Math.Min(m_SpreadIndex + letters, m_Text.Length);
        m_AB_UI_TALK_BOX_TEXT_Text?.Text = $"{m_Text[..m_SpreadIndex]}<color=#00000000>{m_Text[m_SpreadIndex..]}</color>";
    }
}
