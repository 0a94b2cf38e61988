namespace Veltrane.Client;

/// <summary>For what a screen does now and then rather than in every frame, such as rewriting a countdown.</summary>
/// <param name="isDueAtOnce">The first time is the first frame.</param>
public sealed class FrameTimer(float seconds = 1, bool isDueAtOnce = false)
{
    float passed = isDueAtOnce ? seconds : 0;

    /// <summary>Ask once a frame.</summary>
    public bool IsDue()
    {
        passed += Time.Delta;
        if (passed <= seconds)
        {
            return false;
        }

        passed %= seconds;
        return true;
    }
}
