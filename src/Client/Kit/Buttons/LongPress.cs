using System.Numerics;

namespace Veltrane.Client;

/// <summary>A press that is held until a ring around it is full. There is one ring for all buttons, and only its holder closes it.</summary>
sealed class LongPress
{
    float held;
    Vector2 place;

    public bool ShowsRing { get; private set; }

    public void Begin(Vector2 position)
    {
        held = 0;
        place = position;
    }

    /// <summary>One frame of the press; true when the ring is full. A second finger begins it anew.</summary>
    /// <param name="delay">Seconds until the ring shows.</param>
    /// <param name="fillTime">Seconds until it is full; below 0: its own time.</param>
    public bool Step(float delay, float fillTime = -1)
    {
        if (Input.TouchCount > 1)
        {
            End();
        }
        else if (held < delay)
        {
            held += Time.Delta;
        }
        else if (!ShowsRing || !ZVCUIHoldLoading.IsOpen)
        {
            ZVCUIHoldLoading.Instance?.Open(place, fillTime);
            ShowsRing = true;
        }
        else
        {
            return ZVCUIHoldLoading.Instance?.IsPlaying() != true;
        }

        return false;
    }

    public void End()
    {
        if (ShowsRing && ZVCUIHoldLoading.IsOpen)
        {
            ZVCUIHoldLoading.Instance?.Close();
        }

        ShowsRing = false;
        held = 0;
    }
}
