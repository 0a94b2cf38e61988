namespace Veltrane.Client;

/// <summary>How a request blocks the screen until its answer.</summary>
public enum ZVC_OPEN_WAIT_BOX_TYPE
{
    /// <summary>Not at all.</summary>
    NOWBT_INVALID,

    NOWBT_NORMAL,
    NOWBT_SMALL,
    NOWBT_CLOSE,
}
