namespace Veltrane.Client;

/// <summary>For what a screen does now and then rather than in every frame, such as rewriting a countdown.</summary>
public sealed class FrameTimer(float seconds = 1)
{
    float passed;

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
