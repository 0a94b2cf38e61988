namespace Veltrane.Engine;

/// <summary>
/// Stands in for films until there is a decoder: every film is ready at once, shows nothing and is over in the next frame, so that nobody
/// waits for it.
/// </summary>
public sealed class VideoPlayer : Component
{
    int framesLeft;

    /// <summary>The path of the film's file.</summary>
    public string File { get; set; } = "";

    public bool Loop { get; set; }

    /// <summary>0 pauses.</summary>
    public float Speed { get; set; } = 1;

    public float Volume { get; set; } = 1;

    public bool Mute { get; set; }

    public float Alpha { get; set; } = 1;

    public Camera? Target { get; set; }

    public Texture? Picture => null;

    public bool IsPrepared { get; private set; }

    public bool IsPlaying => framesLeft > 0;

    /// <summary>The film has come to its end.</summary>
    public event Action? Ended;

    public void Prepare() => IsPrepared = true;

    public void Play()
    {
        Prepare();
        framesLeft = 2;
    }

    public void Stop() => (IsPrepared, framesLeft) = (false, 0);

    protected override void OnFrame()
    {
        if (framesLeft > 0 && Speed > 0 && --framesLeft == 0)
        {
            Ended?.Invoke();
        }
    }

    protected override void OnDeactivated() => Stop();
}
