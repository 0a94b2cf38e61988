/*
 * Writes a figure's old and new values into two labels with thousands separators; the colour of
 * the new one tells whether it rose.
 */
namespace Veltrane.Client;

/// <summary>A figure before and after.</summary>
public sealed class GrowthRow : Component
{
    public Label m_lbName = null!;
    public Label m_lbBefore = null!;
    public Label m_lbAfter = null!;

    public void SetData(string nameKey, int before, int after)
    {
        m_lbName.Text = ZVCStringTable.GetString(nameKey);
        SetData(before, after);
    }

    public void SetData(int before, int after)
    {
        (m_lbBefore.Text, m_lbAfter.Text) = ($"{before:N0}", $"{after:N0}");
        // An unchanged figure is muted like a falling one.
        m_lbAfter.Color = after > before ? Palette.Good : Palette.Muted;
    }
}
