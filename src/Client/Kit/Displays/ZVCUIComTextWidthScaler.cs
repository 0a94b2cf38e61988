namespace Veltrane.Client;

/// <summary>Squeezes its label whenever the text is too wide for it.</summary>
public sealed class ZVCUIComTextWidthScaler : Component
{
    Label? m_Text;

    /// <summary>A label within a group gets its width after its text.</summary>
    (string Text, float Width) fitted = ("", 0);

    protected override void OnFirstFrame()
    {
        m_Text = GetComponent<Label>();
        Enabled = m_Text is not null;
    }

    protected override void OnFrame()
    {
        if (m_Text is not null && (m_Text.Text, m_Text.Object.GetWidth()) is var current && current != fitted)
        {
            fitted = current;
            ZVCUtil.SetLabelWidthScale(m_Text);
        }
    }
}
