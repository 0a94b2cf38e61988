namespace Veltrane.Client;

/// <summary>For countdowns and other things that look at the clock once a second, and not in every frame.</summary>
/// <param name="isDueAtOnce">The first beat comes with the first frame.</param>
public sealed class Metronome(bool isDueAtOnce = false)
{
    const float Seconds = 1;

    float left = isDueAtOnce ? 0 : Seconds;

    /// <summary>Counts this frame, so it is asked once in each. A long frame gives one beat, not several.</summary>
    public bool Tick()
    {
        left -= Time.Delta;
        if (left > 0)
        {
            return false;
        }

        left = Seconds + (left % Seconds);
        return true;
    }

    public void Restart() => left = Seconds;
}
