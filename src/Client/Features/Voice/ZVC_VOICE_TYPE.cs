namespace Veltrane.Client;

public enum ZVC_VOICE_TYPE
{
    BATTLE,
    NORMAL,

    /// <summary>Played without a caption.</summary>
    ETC,
}
