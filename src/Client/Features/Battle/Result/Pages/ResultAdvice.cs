namespace Veltrane.Client;

/// <summary>One thing to do better, and a line about it.</summary>
public sealed class ResultAdvice : Component
{
    public Label m_Text = null!;
    public Label m_Note = null!;

    /// <summary>With up to two lines about it.</summary>
    public float m_fLeastHeight;

    /// <summary>Of all but those lines.</summary>
    public float m_fFrameHeight;

    public void Show(string text, string note)
    {
        (m_Text.Text, m_Note.Text) = (text, note);
        Object.SizeDelta = Object.SizeDelta with { Y = Math.Max(m_fLeastHeight, m_fFrameHeight + m_Note.PreferredHeight) };
    }
}
