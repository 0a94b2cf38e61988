namespace Veltrane.Engine;

/// <summary>
/// Children in one line. Each gets its minimum; what is left goes first towards the preferred lengths, in proportion to what they
/// lack, and then to the flexible ones by weight.
/// </summary>
public abstract class LinearGroup(int along) : LayoutGroup
{
    public float Spacing
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The children take the group's whole breadth across the line.</summary>
    public bool Stretch
    {
        get;
        set => Change(ref field, value);
    }

    private protected override LayoutWish MeasureChildren(int axis)
    {
        var (minimum, preferred, flexible) = (0f, 0f, 0f);
        foreach (var child in Placed)
        {
            var wish = WishOf(child, axis);
            (minimum, preferred, flexible) =
                axis == along
                    ? (minimum + wish.Minimum, preferred + wish.Preferred, flexible + wish.Flexible)
                    : (Math.Max(minimum, wish.Minimum), Math.Max(preferred, wish.Preferred), Math.Max(flexible, wish.Flexible));
        }

        var frame = MarginsAlong(axis) + (axis == along ? Gaps : 0);
        return new LayoutWish(minimum + frame, preferred + frame, flexible);
    }

    private protected override void ArrangeChildren(int axis)
    {
        var room = Object.Size[axis] - MarginsAlong(axis);
        if (axis == along)
        {
            ArrangeAlong(room - Gaps);
        }
        else
        {
            ArrangeAcross(axis, room);
        }
    }

    float Gaps => Spacing * Math.Max(Placed.Count - 1, 0);

    /// <summary>An object without wishes counts as long as it is, unless that is what the group made it.</summary>
    LayoutWish WishOf(SceneObject child, int axis) =>
        LayoutWish.Of(child, axis, isInRow: axis == along)
        ?? (Stretch && axis != along ? default : new LayoutWish(child.Size[axis], child.Size[axis], 0));

    void ArrangeAlong(float room)
    {
        var wish = Measure(along);
        var frame = MarginsAlong(along) + Gaps;
        var (minimum, preferred) = (wish.Minimum - frame, wish.Preferred - frame);
        var towardsPreferred = preferred > minimum ? Math.Clamp((room - minimum) / (preferred - minimum), 0, 1) : 1;
        var left = Math.Max(room - preferred, 0);
        // A row to the right that is too long runs over at its left.
        var at = wish.Flexible > 0 && left > 0 ? 0 : (room - Math.Clamp(room, minimum, preferred)) * ShareBefore(along);
        foreach (var child in Placed)
        {
            var own = WishOf(child, along);
            var length =
                float.Lerp(own.Minimum, own.Preferred, towardsPreferred) + (wish.Flexible > 0 ? left * own.Flexible / wish.Flexible : 0);
            LayoutPass.SetLength(child, along, length);
            Put(child, along, at, length);
            at += length + Spacing;
        }
    }

    void ArrangeAcross(int axis, float room)
    {
        foreach (var child in Placed)
        {
            var wish = WishOf(child, axis);
            var length = Stretch || wish.Flexible > 0 ? Math.Max(room, wish.Minimum) : wish.Clamp(room);
            LayoutPass.SetLength(child, axis, length);
            Put(child, axis, (room - length) * ShareBefore(axis), length);
        }
    }
}
