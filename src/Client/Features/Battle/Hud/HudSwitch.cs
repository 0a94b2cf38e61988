/*
 * Repaints the line and the text whenever one of its two settings is assigned.
 */
namespace Veltrane.Client;

/// <summary>The face of a button that is lit while its setting is on.</summary>
public sealed class HudSwitch : Component
{
    public Label m_Text = null!;
    public Image m_Line = null!;

    [NotInLayout]
    public bool IsOn
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    }

    /// <summary>
    /// The initial true goes straight to the backing field without painting, so the layout's
    /// colours stay until a setter runs.
    /// </summary>
    [NotInLayout]
    public bool IsUsable
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    } = true;

    /// <summary>
    /// Being on outranks being unusable.
    /// </summary>
    void Paint()
    {
        m_Line.Color = IsOn ? Palette.Info : Palette.Line;
        m_Text.Color =
            IsOn ? Palette.Info
            : IsUsable ? Palette.Text
            : Palette.Line;
    }
}
