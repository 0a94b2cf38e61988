namespace Veltrane.Client;

public enum ZVC_EVENT_MESSAGE
{
    NEM_INVALID,

    /// <summary>For the battle host on this device.</summary>
    NEM_ZVCPACKET_SEND_TO_SERVER,

    /// <summary>Its answer.</summary>
    NEM_ZVCPACKET_SEND_TO_CLIENT,

    NEM_UI_GAME_QUIT,
}
