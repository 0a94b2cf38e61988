/*
 * Shows a medal's condition as open or lost; Show sets text, colours and line for both cases, so
 * it can be repeated at each update.
 */
namespace Veltrane.Client;

/// <summary>One condition for a medal in the map's HUD.</summary>
public sealed class WarfareMedal : Component
{
    public Label m_lbText = null!;
    public SceneObject m_objLine = null!;
    public Image m_imgMedal = null!;

    public void Show(string text, bool isLost)
    {
        (m_lbText.Text, m_lbText.Color) = (text, isLost ? Palette.Muted : Palette.Text);
        m_imgMedal.Color = isLost ? Palette.Line : Palette.Gold;
        m_objLine.SetActive(isLost);
    }
}
