namespace Veltrane.Client;

public sealed class ZVCMessageData
{
    public ZVC_EVENT_MESSAGE m_ZVC_EVENT_MESSAGE { get; init; }

    /// <summary>For packets the packet id of the first parameter.</summary>
    public int m_MsgID2 { get; init; }

    public object? m_Param1 { get; init; }

    public object? m_Param2 { get; init; }

    public object? m_Param3 { get; init; }

    /// <summary>Seconds left until the delivery.</summary>
    public float m_fLatency { get; set; }
}
