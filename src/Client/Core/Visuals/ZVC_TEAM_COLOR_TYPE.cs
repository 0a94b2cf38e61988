namespace Veltrane.Client;

/// <summary>How much a unit's shadow tells of its team.</summary>
public enum ZVC_TEAM_COLOR_TYPE
{
    NTCT_NO,
    NTCT_ONLY_SHADOW,
    NTCT_SIMPLE,
    NTCT_FULL,
    NTCT_SIMPLE_NO_SHADOW,
}
