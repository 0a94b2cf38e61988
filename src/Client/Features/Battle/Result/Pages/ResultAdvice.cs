namespace Veltrane.Client;

/// <summary>One thing to do better, and a line about it.</summary>
public sealed class ResultAdvice : Component
{
    public Label m_Text = null!;
    public Label m_Note = null!;

    public void Show(string text, string note) => (m_Text.Text, m_Note.Text) = (text, note);
}
