namespace Veltrane.Client;

/// <summary>Hands on what an animation calls: its events name this method.</summary>
public sealed class ZVCUIComAniEventHandler : Component
{
    public ListenerList m_ZVCUIComAniEvent { get; } = new();

    public void ZVCUIComAniEvent() => m_ZVCUIComAniEvent.Invoke();
}
