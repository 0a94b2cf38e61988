/*
 * Moves one content object through its anchored position and reports where it stands, while
 * ScrollArea drives it by drag, wheel and glide through Overshoot and Shift. Areas brings view and
 * content into the same coordinates, and position and overshoot are both worked out from that
 * pair. Overshoot and Shift need Content to be set, which the base checks before it calls them.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A window onto larger content.</summary>
public sealed class ScrollView : ScrollArea
{
    /// <summary>0 is the left and the lower end, 1 the right and the upper one: a list begins at (0, 1).</summary>
    [NotInLayout]
    public override Vector2 NormalizedPosition
    {
        get
        {
            if (Content is null)
            {
                return Vector2.UnitY;
            }

            var (view, content) = Areas();
            return new Vector2(Progress(view, content, 0), Progress(view, content, 1));
        }
        set
        {
            if (Content is null)
            {
                return;
            }

            // Layout runs first, because the spare length below comes from sizes that it may still
            // change.
            LayoutPass.Run();
            var (view, content) = Areas();
            var spare = Vector2.Max(content.Size - view.Size, Vector2.Zero);
            // View 100, content 300: value 1 puts the content's lower edge 200 below the view's,
            // so the upper edges meet. Values outside 0 to 1 are not clamped.
            var wanted = view.Min - (value * spare);
            Shift(new Vector2(spare.X > 0 ? wanted.X - content.Left : 0, spare.Y > 0 ? wanted.Y - content.Bottom : 0));
        }
    }

    private protected override Vector2 Overshoot
    {
        get
        {
            var (view, content) = Areas();
            return new Vector2(Horizontal ? Over(view, content, 0) : 0, Vertical ? Over(view, content, 1) : 0);
        }
    }

    private protected override void Shift(Vector2 distance) => Content!.AnchoredPosition += distance;

    /// <summary>Both rectangles in the coordinates in which the content moves.</summary>
    (Rect View, Rect Content) Areas()
    {
        var content = Content!;
        var (position, scale) = (content.LocalPosition, content.LocalScale);
        var own = content.Rect;
        var area = new Rect(
            new Vector2(position.X, position.Y) + (own.Min * new Vector2(scale.X, scale.Y)),
            own.Size * new Vector2(scale.X, scale.Y)
        );
        return (ViewArea, area);
    }

    static float Progress(Rect view, Rect content, int axis)
    {
        var spare = content.Size[axis] - view.Size[axis];
        return spare > 0.01f ? (view.Min - content.Min)[axis] / spare : axis;
    }

    /// <summary>Content that fits rests where its pivot says.</summary>
    float Over(Rect view, Rect content, int axis)
    {
        var spare = view.Size[axis] - content.Size[axis];
        var at = (content.Min - view.Min)[axis];
        // Larger content rests anywhere from spare to 0: with view 100 and content 300, at = 30
        // lies 30 too far.
        var rest = spare >= 0 ? spare * Content!.Pivot[axis] : Math.Clamp(at, spare, 0);
        // Tiny remainders become exactly 0, since the base compares with zero to end its movement.
        return MathF.Abs(at - rest) < 0.01f ? 0 : at - rest;
    }
}
