/*
 * Moves the pointer through road.Hands and runs frames after the changes, so that the game sees
 * moves, presses and releases as a player's. A target is a thing's name or a place in percent,
 * which Place tells apart. Aim gives a point where the thing can be reached, Locate just its
 * middle; PointAt goes to a point, Press puts the button down and Release lets it up. DragAndHold
 * and DragTo leave it down, so a Release has to follow.
 */
using System.Globalization;

namespace Veltrane.Roads;

public static class PointerSteps
{
    const int DragFrames = 8;
    const int MostWheelSteps = 400;

    [Step("clicks it once it can be reached and stands still; also a place, such as 50%,80% from the upper left")]
    public static void Click(this Road road, string thing)
    {
        road.PointAt(road.Aim(thing));
        // A place has nothing to check. A thing may have been covered while the pointer moved; it
        // is aimed at once more and then clicked in any case.
        if (Place(thing) is null && !Things.Find(thing).Exists(one => Places.IsReached(one, road.Hands.Pointer)))
        {
            // Somebody who walks about has stepped before it.
            road.PointAt(road.Aim(thing));
        }

        road.Press();
        road.Release();
    }

    /// <summary>
    /// The second press does not go through PointAt, whose wait would keep the two clicks from
    /// making a double click.
    /// </summary>
    [Step("clicks the same point again, at once or so many seconds later, whatever is there by then")]
    public static void ClickTwice(this Road road, string thing, float apart = 0)
    {
        road.Click(thing);
        road.Frames(apart);
        road.Press();
        road.Release();
    }

    [Step("presses it for so long")]
    public static void Hold(this Road road, string thing, float seconds = 1)
    {
        road.PressAt(road.Aim(thing));
        road.Frames(seconds);
        road.Release();
    }

    [Step("moves the pointer over it")]
    public static void Hover(this Road road, string thing) => road.MoveTo(road.Aim(thing));

    [Step("drags a thing onto another one, or onto a place")]
    public static void Drag(this Road road, string thing, string target)
    {
        road.DragAndHold(thing, target);
        road.Release();
    }

    [Step("drags without letting go, for a picture of it")]
    public static void DragAndHold(this Road road, string thing, string target)
    {
        road.PressAt(road.Aim(thing));
        road.DragTo(road.Locate(target));
    }

    [Step("lets go of what is dragged or held")]
    public static void Release(this Road road)
    {
        // Keys go up as well, which is how a HoldKey ends.
        road.Hands.HeldKeys.Clear();
        road.Hands.IsPointerDown = false;
        road.Frame();
        road.Frame();
    }

    [Step("turns the wheel over a list; down for steps above 0")]
    public static void Scroll(this Road road, string list, int steps)
    {
        road.MoveTo(road.Locate(list));
        for (var i = 0; i < Math.Abs(steps); i++)
        {
            // One notch a frame: 3 steps are three frames of -1, and -3 steps three frames of 1.
            road.Hands.Wheel = -Math.Sign(steps);
            road.Frame();
        }

        road.Frames(0.3f);
    }

    [Step("turns the wheel down over a list until the thing is there")]
    public static void ScrollTo(this Road road, string thing, string list)
    {
        // Looks before it turns, so a thing that is there already leaves the list alone. Being
        // found is enough here, whether the pointer can reach it or not.
        for (var steps = 0; Things.Find(thing).Count == 0; steps++)
        {
            if (steps == MostWheelSteps)
            {
                throw new RoadFailure($"{list} has no {thing}");
            }

            road.Scroll(list, 1);
        }
    }

    public static void ClickAt(this Road road, Vector2 point)
    {
        road.PressAt(point);
        road.Release();
    }

    public static void MoveTo(this Road road, Vector2 point)
    {
        road.Hands.Pointer = point;
        road.Frame();
    }

    public static void PressAt(this Road road, Vector2 point)
    {
        road.PointAt(point);
        road.Press();
    }

    static void PointAt(this Road road, Vector2 point)
    {
        if (Vector2.Distance(point, road.Hands.Pointer) < PointerEvents.DragThreshold)
        {
            // At once it would be half a double click, which a person does not mean either.
            road.Frames((float)PointerEvents.DoubleClickSeconds);
        }

        road.MoveTo(point);
    }

    internal static void Press(this Road road)
    {
        road.Hands.IsPointerDown = true;
        road.Frame();
    }

    /// <summary>From where the pointer is, in several frames. It rests at the end, so that a list does not fly on.</summary>
    public static void DragTo(this Road road, Vector2 point)
    {
        var from = road.Hands.Pointer;
        // Starts at 1, as the pointer is at the beginning already: from 100 to 900 it passes 200,
        // 300 and so on, and ends on 900.
        for (var i = 1; i <= DragFrames; i++)
        {
            road.MoveTo(Vector2.Lerp(from, point, (float)i / DragFrames));
        }

        road.Frames(0.2f);
    }

    /// <summary>Waits until the pointer reaches the thing and it has stopped moving.</summary>
    public static Vector2 Aim(this Road road, string thing)
    {
        if (Place(thing) is { } place)
        {
            road.Settle();
            return place;
        }

        Vector2? point = null;
        // Still means less than 1 apart in two checks running, so the first check never passes. A
        // thing that gets out of reach sets the point to null, and the comparison starts over. The
        // message is a function because it depends on the last check.
        road.Until(
            () =>
            {
                var before = point;
                var found = Things.Find(thing, static one => Places.Reach(one) is not null);
                point = found.Count > 0 ? Places.Reach(found[0]) : null;
                return point is { } now && before is { } then && Vector2.Distance(now, then) < 1;
            },
            () => point is null ? WhyOutOfReach(thing) : $"{thing} does not stand still"
        );
        return point!.Value;
    }

    /// <summary>The middle of a thing, whether it takes the pointer or not.</summary>
    public static Vector2 Locate(this Road road, string thing) => Place(thing) ?? Places.Of(road.Find(thing)).Center;

    /// <summary>
    /// Names the first reason that fits: not found, covered at its middle by something that is not
    /// below it, or not taking clicks.
    /// </summary>
    static string WhyOutOfReach(string thing) =>
        Things.Find(thing) is not [var found, ..] ? $"{thing} is not to be seen"
        : PointerEvents.HitAt(Places.Of(found).Center) is { } cover && !cover.IsBelow(found) ? $"{found} is covered by {cover}"
        : $"{found} takes no clicks";

    /// <summary>
    /// Percentages count from the upper left but screen points from the bottom, hence 100 - y:
    /// 50%,80% on 1920 by 1080 gives (960, 216). Text of another form gives null and is taken as a
    /// thing's name.
    /// </summary>
    static Vector2? Place(string text) =>
        text.Split(',') is [[.. var left, '%'], [.. var top, '%']]
        && float.TryParse(left, CultureInfo.InvariantCulture, out var x)
        && float.TryParse(top, CultureInfo.InvariantCulture, out var y)
            ? Screen.Size * new Vector2(x, 100 - y) / 100
            : null;
}
