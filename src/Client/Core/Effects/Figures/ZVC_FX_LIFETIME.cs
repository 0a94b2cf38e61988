namespace Veltrane.Client;

/// <summary>
/// Switches its object off after a while. The time is that of the figure whose movement switched it on: it stands still while the figure
/// does, and follows its speed.
/// </summary>
public sealed class ZVC_FX_LIFETIME : Component
{
    float elapsedTime;
    bool isPassed;

    /// <summary>Seconds.</summary>
    public float Lifetime = 8;

    /// <summary>Whether a figure drives the time. Only then does each activation start it anew.</summary>
    public bool Init { get; set; }

    public void UpdateLifeTime(float dt)
    {
        elapsedTime += dt;
        if (!isPassed && elapsedTime >= Lifetime)
        {
            isPassed = true;
            Object.Hide();
        }
    }

    protected override void OnActivated()
    {
        if (Init)
        {
            (isPassed, elapsedTime) = (false, 0);
        }
    }
}
