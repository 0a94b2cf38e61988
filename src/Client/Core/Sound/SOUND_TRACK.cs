namespace Veltrane.Client;

/// <summary>What a sound's loudness follows. Music is on no track.</summary>
public enum SOUND_TRACK
{
    NORMAL,
    VOICE,
}
