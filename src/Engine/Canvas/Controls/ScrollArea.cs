using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// What plain scroll views and looping lists share: content that follows the finger, glides on, gives way beyond its ends and comes
/// back.
/// </summary>
public abstract class ScrollArea : Component, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    /// <summary>Layout units for one step of the wheel at a sensitivity of 1.</summary>
    const float WheelStep = 100;

    /// <summary>The share of a gliding content's speed that is left after a second.</summary>
    const float Glide = 0.135f;

    /// <summary>How fast, per second, content comes back from beyond its ends.</summary>
    const float Return = 12;

    /// <summary>The smaller, the harder it is to pull content beyond its ends.</summary>
    const float Give = 0.55f;

    Vector2 lastPointer;
    int finger;
    Vector2 movedByDrag;
    Vector2 told = new(float.NaN);

    /// <summary>The object that moves.</summary>
    public SceneObject? Content { get; set; }

    /// <summary>The window onto the content; none: the own object.</summary>
    public SceneObject? Viewport { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>The content glides on after a drag.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>The content can be pulled beyond its ends and comes back.</summary>
    public bool Elastic { get; set; } = true;

    /// <summary>For the wheel; below 0 it turns the other way.</summary>
    public float Sensitivity { get; set; } = 1;

    /// <summary>The content's movement in units a second.</summary>
    [NotInLayout]
    public Vector2 Velocity { get; set; }

    [NotInLayout]
    public abstract Vector2 NormalizedPosition { get; set; }

    [NotInLayout]
    public float VerticalPosition
    {
        get => NormalizedPosition.Y;
        set => NormalizedPosition = new Vector2(NormalizedPosition.X, value);
    }

    public bool IsDragging { get; private set; }

    /// <summary>Gets the normalized position.</summary>
    public ListenerList<Vector2> ValueChanged { get; } = new();

    /// <summary>How far the content stands beyond the place where it comes to rest.</summary>
    private protected abstract Vector2 Overshoot { get; }

    private protected virtual bool CanDrag => true;

    private protected SceneObject View => Viewport ?? Object;

    public virtual void StopMovement() => Velocity = Vector2.Zero;

    public void OnInitializePotentialDrag(PointerEventData eventData) => StopMovement();

    public void OnBeginDrag(PointerEventData eventData)
    {
        // One finger moves the content; a second one would tear it to and fro.
        if (!IsDragging && CanDrag)
        {
            finger = eventData.PointerId;
            IsDragging = ScreenPoints.TryToLocal(View, eventData.Position - eventData.Delta, null, out lastPointer);
        }
    }

    public void OnDrag(PointerEventData eventData)
    {
        if (!IsDragging || eventData.PointerId != finger || !ScreenPoints.TryToLocal(View, eventData.Position, null, out var pointer))
        {
            return;
        }

        var moved = OnAxes(pointer - lastPointer);
        lastPointer = pointer;
        movedByDrag += moved;
        Pull(moved);
    }

    public void OnEndDrag(PointerEventData eventData) => IsDragging &= eventData.PointerId != finger;

    public virtual void OnScroll(PointerEventData eventData)
    {
        StopMovement();
        Pull(WheelMovement(eventData.ScrollDelta) * (Sensitivity * WheelStep));
    }

    /// <summary>The view's rectangle in the coordinates in which the content moves.</summary>
    private protected Rect ViewArea
    {
        get
        {
            var view = View.Rect;
            if (Content?.Parent is not { } parent || ReferenceEquals(parent, View))
            {
                return view;
            }

            var low = parent.ToLocal(View.ToWorld(new Vector3(view.Min, 0)));
            var high = parent.ToLocal(View.ToWorld(new Vector3(view.Max, 0)));
            return new Rect(low.X, low.Y, high.X - low.X, high.Y - low.Y);
        }
    }

    /// <summary>Moves the content itself, without regard to its ends.</summary>
    private protected abstract void Shift(Vector2 distance);

    /// <summary>Called after a movement is complete.</summary>
    private protected virtual void Moved() { }

    /// <summary>Turns wheel steps into movement. An area that scrolls only sideways follows the ordinary wheel too.</summary>
    private protected virtual Vector2 WheelMovement(Vector2 steps) =>
        Vertical ? new Vector2(Horizontal ? steps.X : 0, -steps.Y) : new Vector2(steps.X != 0 ? steps.X : -steps.Y, 0);

    protected override void OnDeactivated()
    {
        IsDragging = false;
        Velocity = Vector2.Zero;
    }

    protected override void OnLateFrame()
    {
        var seconds = Time.UnscaledDelta;
        if (Content is null || seconds <= 0)
        {
            return;
        }

        if (IsDragging)
        {
            Velocity = Inertia ? Vector2.Lerp(Velocity, movedByDrag / seconds, Math.Min(seconds * 10, 1)) : Vector2.Zero;
            movedByDrag = Vector2.Zero;
        }
        else
        {
            MoveAlone(seconds);
        }

        Tell();
    }

    /// <summary>Moves the content with the finger. Beyond an end it gives way less and less.</summary>
    private protected void Pull(Vector2 distance)
    {
        if (Content is null || distance == Vector2.Zero)
        {
            return;
        }

        // The place where the content would be without resistance, moved, and then held back again.
        var before = Overshoot;
        Shift(Free(before) - before + distance);
        var after = Overshoot;
        Shift((Elastic ? Held(after) : Vector2.Zero) - after);
        Moved();
    }

    void MoveAlone(float seconds)
    {
        var over = Overshoot;
        if (over == Vector2.Zero && Velocity == Vector2.Zero)
        {
            return;
        }

        Velocity *= MathF.Pow(Glide, seconds);
        Velocity = new Vector2(Slowed(Velocity.X, over.X, seconds), Slowed(Velocity.Y, over.Y, seconds));
        var back = 1 - MathF.Exp(-Return * seconds);
        Shift((Velocity * seconds) - new Vector2(Returned(over.X, back), Returned(over.Y, back)));
        if (!Elastic)
        {
            Shift(-Overshoot);
        }

        Moved();
    }

    void Tell()
    {
        var position = NormalizedPosition;
        if (told == position)
        {
            return;
        }

        var isFirst = float.IsNaN(told.X);
        told = position;
        if (!isFirst)
        {
            ValueChanged.Invoke(position);
        }
    }

    Vector2 OnAxes(Vector2 distance) => new(Horizontal ? distance.X : 0, Vertical ? distance.Y : 0);

    static float Slowed(float speed, float over, float seconds)
    {
        speed *= over == 0 ? 1 : MathF.Exp(-2 * Return * seconds);
        return MathF.Abs(speed) < 1 ? 0 : speed;
    }

    static float Returned(float over, float part) => MathF.Abs(over) < 0.1f ? over : over * part;

    Vector2 Held(Vector2 free) => new(Held(free.X, View.Size.X), Held(free.Y, View.Size.Y));

    Vector2 Free(Vector2 held) => new(Free(held.X, View.Size.X), Free(held.Y, View.Size.Y));

    static float Held(float free, float length) => length <= 0 ? 0 : free * Give * length / ((MathF.Abs(free) * Give) + length);

    static float Free(float held, float length)
    {
        var room = length - MathF.Abs(held);
        return room <= 0.01f * length ? held : held * length / (Give * room);
    }
}
