namespace Veltrane.Model;

/// <summary>How a unit shows the colour of its side.</summary>
public enum ZVC_TEAM_COLOR_TYPE
{
    NTCT_NO,
    NTCT_ONLY_SHADOW,
    NTCT_SIMPLE,
    NTCT_FULL,
    NTCT_SIMPLE_NO_SHADOW,
}
