namespace Veltrane.Roads;

/// <summary>Where objects are on the screen, and where the pointer reaches them. Pixels from the lower left corner.</summary>
public static class Places
{
    static readonly float[] Samples = [0.5f, 0.3f, 0.7f, 0.1f, 0.9f];

    /// <summary>The box around an object, as far as the screen and the masks above it let it be seen.</summary>
    public static Rect Of(SceneObject thing) => Seen(thing, Whole(thing));

    /// <summary>What can be seen of a box that belongs to an object.</summary>
    public static Rect Seen(SceneObject thing, Rect whole)
    {
        var box = Cut(whole, new Rect(Vector2.Zero, Screen.Size));
        for (var above = thing.Parent; above is not null; above = above.Parent)
        {
            box = above.GetComponent<Mask>() is { IsRunning: true } ? Cut(box, Whole(above)) : box;
        }

        return box;
    }

    public static bool IsOnScreen(SceneObject thing) => Of(thing).Size is { X: >= 0, Y: >= 0 };

    /// <summary>A point at which a press goes to the thing's own button, or to one inside it; null where it is covered or has none.</summary>
    public static Vector2? Reach(SceneObject thing)
    {
        var box = Of(thing);
        foreach (var point in Samples.SelectMany(y => Samples.Select(x => box.Min + (box.Size * new Vector2(x, y)))))
        {
            if (IsReached(thing, point))
            {
                return point;
            }
        }

        return null;
    }

    public static bool IsReached(SceneObject thing, Vector2 point) =>
        HandlerOf(PointerEvents.HitAt(point)) is { } hit && (ReferenceEquals(hit, HandlerOf(thing)) || hit.IsBelow(thing));

    /// <summary>The nearest object, from this one upwards, that does something with the pointer.</summary>
    internal static SceneObject? HandlerOf(SceneObject? thing) =>
        thing is null || thing.Components.Any(Handles) ? thing : HandlerOf(thing.Parent);

    static bool Handles(Component component) =>
        component.IsRunning
        && (
            component is IPointerFilter filter
                ? filter.Takes(PointerEventKind.PointerClick)
                    || filter.Takes(PointerEventKind.PointerDown)
                    || filter.Takes(PointerEventKind.Drag)
                : component is IPointerClick or IPointerDown or IDrag
        );

    /// <summary>Boxes that do not meet leave a negative size; an object may well have none.</summary>
    static Rect Cut(Rect box, Rect by)
    {
        var min = Vector2.Max(box.Min, by.Min);
        return new Rect(min, Vector2.Min(box.Max, by.Max) - min);
    }

    internal static Rect Whole(SceneObject thing)
    {
        var corners = new Vector3[4];
        thing.GetWorldCorners(corners);
        var points = corners.Select(corner => ToScreen(Canvas.Of(thing), corner)).ToArray();
        var min = points.Aggregate(Vector2.Min);
        return new Rect(min, points.Aggregate(Vector2.Max) - min);
    }

    static Vector2 ToScreen(Canvas? canvas, Vector3 world)
    {
        if ((canvas is null ? ZVCCamera.GetCamera() : canvas.Camera) is { } camera)
        {
            return camera.WorldToScreen(world).AsVector4().AsVector2();
        }

        while (canvas?.Outer is { } outer)
        {
            canvas = outer;
        }

        return canvas is null
            ? Vector2.Zero
            : (canvas.Object.ToLocal(world).AsVector4().AsVector2() + (canvas.Object.Size * canvas.Object.Pivot)) * canvas.ScaleFactor;
    }
}
