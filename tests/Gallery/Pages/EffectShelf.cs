/*
 * Plays one effect from a fixed list and starts it afresh when its time is up or a key chooses
 * another. A restart destroys the old place and builds a new one through Hold and Prepare, so
 * nothing is left over from the previous run. The title and the waiting time are set before the
 * effect starts.
 */
namespace Veltrane.Gallery;

/// <summary>Plays one effect again and again; the arrow keys choose which.</summary>
sealed class EffectShelf : Component
{
    const float Pause = 0.6f;
    const int Leap = 10;

    readonly List<EffectShot> shots = [.. EffectShot.FindAll()];
    SceneObject? place;
    int index;
    float timeLeft;

    public SceneObject m_Street = null!;
    public SceneObject m_Screen = null!;
    public Label m_Title = null!;

    protected override void OnFrame()
    {
        var step =
            Input.IsPressed(Key.Down) ? 1
            : Input.IsPressed(Key.Up) ? -1
            : Input.IsPressed(Key.PageDown) ? Leap
            : Input.IsPressed(Key.PageUp) ? -Leap
            : 0;
        timeLeft -= Time.Delta;
        // The time left begins at zero, so the first frame falls through and plays the first
        // effect.
        if (step == 0 && timeLeft > 0)
        {
            return;
        }

        // Adding the count keeps a step back from going negative: with 30 shots, index 4 and step
        // -10 give 24.
        index = (index + step + shots.Count) % shots.Count;
        var shot = shots[index];
        place?.Destroy();
        place = shot.Hold(m_Screen, m_Street, screenScale: 1);
        var (start, length) = shot.Prepare(place);
        m_Title.Text = shot.Title;
        timeLeft = length + Pause;
        start();
    }
}
