namespace Veltrane.Client;

/// <summary>Listeners that get a number, usually the button's <see cref="ZVCUIComStateButtonBase.m_DataInt"/>.</summary>
public sealed class ZVCEventInt : ListenerList<int>;
