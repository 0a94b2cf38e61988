/*
 * Writes the global time scale in every frame, from the chosen speed and the pause state. Buttons
 * and keys change just these fields, and OnFrame turns them into the scale. It relies on frames
 * still arriving while the scale is 0, as the keys are read there.
 */
namespace Veltrane.Client;

/// <summary>Slows a preview down or speeds it up. Z pauses it; then X lets one frame pass, and C as many as it is held for.</summary>
public sealed class ZVC_FX_TIMESCALE : Component
{
    const float Fastest = 3;

    bool init;
    bool IsOn;
    bool IsStepping;

    public float TimeScale = 1;
    public Label? TextBoxTimeScale;
    public Label? TextBoxPaused;

    public void SetTimeScale(float timeScale)
    {
        // Ignored until the first frame has found both labels; that frame then applies the
        // TimeScale set in the layout.
        if (init)
        {
            Time.Scale = TimeScale = Math.Clamp(timeScale, 0, Fastest);
            TextBoxTimeScale!.Text = $"{Time.Scale:N2}";
        }
    }

    /// <summary>
    /// Counts from the chosen speed, not from the 0 of a pause, and is clamped: 2.9 + 0.5 gives 3.
    /// </summary>
    public void IncDecTimeScale(float timeScale) => SetTimeScale(TimeScale + timeScale);

    public void Toggle()
    {
        IsOn = !IsOn;
        TextBoxPaused?.Enabled = IsOn;
    }

    public void Step() => IsStepping = true;

    protected override void OnFirstFrame()
    {
        init = TextBoxTimeScale != null && TextBoxPaused != null;
        TextBoxPaused?.Enabled = false;
        SetTimeScale(TimeScale);
    }

    protected override void OnFrame()
    {
        if (!init)
        {
            return;
        }

        if (Input.IsPressed(Key.Z))
        {
            Toggle();
        }
        else if (Input.IsPressed(Key.X) || Input.IsHeld(Key.C))
        {
            Step();
        }

        // A step lifts the pause for one frame and is used up below, so holding C asks for a new
        // one each frame. When not paused, a step changes nothing.
        Time.Scale = IsOn && !IsStepping ? 0 : Math.Clamp(TimeScale, 0, Fastest);
        IsStepping = false;
    }
}
