/*
 * Voice languages to choose from; KOREAN, as zero, is the initial one.
 */
namespace Veltrane.Client;

public enum ZVC_GAME_OPTION_VOICE_LANGUAGE
{
    KOREAN,
    CHINESE,
    JAPANESE,
}
