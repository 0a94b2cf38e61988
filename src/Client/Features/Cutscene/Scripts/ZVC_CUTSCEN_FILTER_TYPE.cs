namespace Veltrane.Client;

public enum ZVC_CUTSCEN_FILTER_TYPE
{
    /// <summary>The filter stays as it was.</summary>
    NCFT_NONE,
    NCFT_NORMAL,
    NCFT_SEPIA,
}
