namespace Veltrane.Client;

/// <summary>A line that appears over the screen for two seconds.</summary>
public sealed class PopupMessage(
    string message,
    ZVCPopupMessage.eMessagePosition messagePosition,
    float delayTime = 0,
    bool bPreemptive = false,
    bool bShowFX = false,
    bool bWaitForGameEnd = false,
    bool bIsRefusal = true
)
{
    public string m_message = message;
    public ZVCPopupMessage.eMessagePosition m_messagePosition = messagePosition;

    /// <summary>Seconds left until it is shown.</summary>
    public float m_delayTime = delayTime;

    /// <summary>Cuts in on whatever is shown.</summary>
    public bool m_bPreemptive = bPreemptive;

    public bool m_bShowFX = bShowFX;

    /// <summary>Never during a battle.</summary>
    public bool m_bWaitForGameEnd = bWaitForGameEnd;

    /// <summary>It says why something cannot be done.</summary>
    public bool m_bIsRefusal = bIsRefusal;
}
