namespace Veltrane.Client;

/// <summary>What an event of a movement does to an effect that is on already.</summary>
public enum SPINE_EVENT_OPTION
{
    SEO_NORMAL,
    SEO_NORMAL_NO_RESTART,
}
