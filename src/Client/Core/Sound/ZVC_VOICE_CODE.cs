/*
 * Voice languages, saved in the settings by number, so their order must stay.
 */
namespace Veltrane.Client;

public enum ZVC_VOICE_CODE : short
{
    NVC_KOR,
    NVC_CHN,
    NVC_JPN,
}
