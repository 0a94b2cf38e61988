namespace Veltrane.Client;

/// <summary>Squeezes its label whenever the text is too wide for it.</summary>
public sealed class ZVCUIComTextWidthScaler : Component
{
    Label? m_Text;
    string? LastText;

    protected override void OnFirstFrame()
    {
        m_Text = GetComponent<Label>();
        Enabled = m_Text is not null;
    }

    protected override void OnFrame()
    {
        if (m_Text is not null && m_Text.Text != LastText)
        {
            LastText = m_Text.Text;
            ZVCUtil.SetLabelWidthScale(m_Text);
        }
    }
}
