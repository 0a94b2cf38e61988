namespace Veltrane.Client;

/// <summary>When a unit speaks in a negotiation.</summary>
public enum SpeechType
{
    Ready,
    GreatSuccess,
    Success,
}
