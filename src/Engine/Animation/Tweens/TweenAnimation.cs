using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// A tween written in a layout. It plays from the start whenever its object becomes active, or when code or a listener says so.
/// </summary>
public sealed class TweenAnimation : Component
{
    Tween? tween;

    public TweenKind Kind { get; set; }

    /// <summary>Null: the own object.</summary>
    public SceneObject? Target { get; set; }

    /// <summary>The end; for shakes and punches how far they go. A single number, such as an alpha, is the first one.</summary>
    public Vector3 To { get; set; }

    public Color ToColor { get; set; } = Color.White;

    /// <summary>The text that a text tween ends with. It has to be set before the tween plays.</summary>
    public string EndText { get; set; } = "";

    public bool ScrambleDigits { get; set; }

    /// <summary>The seconds of one pass.</summary>
    public float Duration { get; set; } = 0.3f;

    public float Delay { get; set; }

    public Ease Ease { get; set; } = Ease.OutQuad;

    /// <summary>How often it plays; -1: for ever.</summary>
    public int Loops { get; set; } = 1;

    /// <summary>Every second pass goes back to the start.</summary>
    public bool ThereAndBack { get; set; }

    public bool PlayOnActivation { get; set; } = true;

    public bool IsPlaying => tween is { IsRunning: true, IsPaused: false };

    /// <summary>Raised at the end of all passes.</summary>
    public ListenerList Ended { get; } = new();

    /// <summary>Goes on where it was paused, or starts.</summary>
    public void Play()
    {
        if (tween is { IsRunning: true })
        {
            tween.Resume();
        }
        else
        {
            Restart();
        }
    }

    /// <summary>Plays from the values that stood there the first time.</summary>
    public void Restart()
    {
        if (tween is null || Kind == TweenKind.Text)
        {
            tween?.Stop();
            tween = Make();
            return;
        }

        tween.Restart();
    }

    public void Pause() => tween?.Pause();

    /// <summary>Ends it where it stands.</summary>
    public void Stop() => tween?.Stop();

    protected override void OnActivated()
    {
        if (PlayOnActivation)
        {
            Restart();
        }
    }

    protected override void OnDestroyed() => Stop();

    Tween? Make()
    {
        var made = Start(Target ?? Object)?.Eased(Ease).After(Delay).Then(Ended.Invoke);
        return ThereAndBack ? made?.ThereAndBack(Loops) : made?.Repeat(Loops);
    }

    Tween? Start(SceneObject target) =>
        Kind switch
        {
            TweenKind.Anchored => target.TweenAnchored(new Vector2(To.X, To.Y), Duration),
            TweenKind.Local => target.TweenLocal(To, Duration),
            TweenKind.Scale => target.TweenScale(To, Duration),
            TweenKind.Size => target.TweenSize(new Vector2(To.X, To.Y), Duration),
            TweenKind.Angles => target.TweenAngles(To, Duration),
            TweenKind.Color => target.GetComponent<Drawable>()?.TweenColor(ToColor, Duration),
            TweenKind.Alpha => target.GetComponent<OpacityGroup>() is { } group
                ? group.TweenAlpha(To.X, Duration)
                : target.GetComponent<Drawable>()?.TweenAlpha(To.X, Duration),
            TweenKind.Fill => target.GetComponent<Image>()?.TweenFill(To.X, Duration),
            TweenKind.Text => target.GetComponent<Label>()?.TweenText(EndText, Duration, ScrambleDigits),
            TweenKind.ShakePosition => target.ShakePosition(Duration, new Shake(To)),
            TweenKind.ShakeAngles => target.ShakeAngles(Duration, new Shake(To)),
            _ => target.PunchScale(To, Duration),
        };
}
