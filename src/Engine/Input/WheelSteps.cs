namespace Veltrane.Engine;

/// <summary>Makes whole steps of what the wheel tells. For one flick of two fingers, a touch pad tells dozens of parts of a step.</summary>
sealed class WheelSteps
{
    /// <summary>In seconds. Whatever comes later is a movement of its own, and its first part counts as a step.</summary>
    const double Rest = 0.2;

    double last = double.NegativeInfinity;
    float turned;
    bool isFlick;

    /// <summary>The last movement was the first part of a flick, or a step of an ordinary wheel.</summary>
    public bool HasBegun { get; private set; }

    /// <returns>1, 0 or -1.</returns>
    public int Count(float movement)
    {
        if (movement == 0)
        {
            return 0;
        }

        // What comes late because a frame was long has not rested.
        var hasRested = Time.UnscaledNow - Time.UnscaledDelta - last > Rest;
        last = Time.UnscaledNow;
        // In the middle of a flick, the parts of a frame may add up to a whole step.
        isFlick = !float.IsInteger(movement) || (isFlick && !hasRested);
        HasBegun = hasRested || !isFlick;
        turned += movement;
        if (!HasBegun && Math.Abs(turned) < 1)
        {
            return 0;
        }

        turned = 0;
        return Math.Sign(movement);
    }
}
