namespace Veltrane.Client;

public enum ZVC_CUTSCEN_SOUND_CONTROL
{
    /// <summary>Ends the loops of that sound which the cutscene has started.</summary>
    NCSC_STOP,
    NCSC_ONE_TIME_PLAY,
    NCSC_LOOP_PLAY,
}
