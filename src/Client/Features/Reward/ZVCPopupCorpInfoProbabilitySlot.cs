namespace Veltrane.Client;

/// <summary>A row of a list of chances.</summary>
public sealed class ZVCPopupCorpInfoProbabilitySlot : Component
{
    public Label m_lbName = null!;
    public Label m_lbProbability = null!;

    /// <summary>The probability is in percent.</summary>
    public void SetData(string name, float probability)
    {
        m_lbName.Text = name;
        m_lbProbability.Text = $"{probability:0.0000}%";
    }
}
