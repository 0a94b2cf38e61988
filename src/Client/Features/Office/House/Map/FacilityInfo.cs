namespace Veltrane.Client;

/// <summary>How a facility looks on the map.</summary>
[LayoutRecord]
public sealed class FacilityInfo
{
    public string key = "";

    /// <summary>The dusk over the room.</summary>
    public Color m_bgColor;

    /// <summary>The light that falls out of it.</summary>
    public Color m_glowColor;

    public Color m_strokeColor;
    public Color m_titleColor;
    public Color m_npcColor;
    public Sprite? m_strIcon;
}
