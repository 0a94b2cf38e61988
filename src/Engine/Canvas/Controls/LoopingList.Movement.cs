using System.Numerics;

namespace Veltrane.Engine;

public sealed partial class LoopingList
{
    Vector2 builtFor;

    /// <summary>
    /// Along the list 0 is the first entry and 1 the end: the reverse of a plain scroll view. Pulled beyond the end it is above 1; a list
    /// that fits into its view rests at 1.
    /// </summary>
    [NotInLayout]
    public override Vector2 NormalizedPosition
    {
        get => Vertical ? new Vector2(0, Progress) : new Vector2(Progress, 0);
        set
        {
            if (lines.Count > 0)
            {
                var (from, to) = Ends;
                scroll = float.Lerp(from, to, value[Along]);
                Moved();
            }
        }
    }

    /// <summary>Screens hold a list still by a sensitivity of 0.</summary>
    private protected override bool CanDrag => Sensitivity != 0;

    private protected override Vector2 Overshoot => Vertical ? new Vector2(0, Overrun * Way) : new Vector2(Overrun * Way, 0);

    /// <summary>How far the view reaches beyond the end, or below 0 beyond the start.</summary>
    float Overrun
    {
        get
        {
            var (from, to) = Ends;
            var over = scroll - Math.Clamp(scroll, from, to);
            return MathF.Abs(over) < 0.01f ? 0 : over;
        }
    }

    /// <summary>The view's first and last resting place on the track. Lines that are not live count with the usual length.</summary>
    (float From, float To) Ends
    {
        get
        {
            if (lines.Count == 0)
            {
                return (0, 0);
            }

            var pitch = LineLength + Spacing;
            var from = lines[0].Start - (lines[0].Index * pitch) - MarginBefore;
            var to = lines[^1].End + (Math.Max(LineCount - 1 - lines[^1].Index, 0) * pitch) + MarginAfter - ViewLength;
            return (from, Math.Max(from, to));
        }
    }

    float Progress
    {
        get
        {
            var (from, to) = Ends;
            var over = Overrun;
            return over > 0 ? 1 + (over / Math.Max(ViewLength, 1))
                : over < 0 ? over / Math.Max(ViewLength, 1)
                : to - from < 0.5f ? 1
                : (scroll - from) / (to - from);
        }
    }

    /// <summary>Moves the content by a distance, as a finger would.</summary>
    public void MoveContent(Vector2 distance)
    {
        StopMovement();
        Pull(distance);
    }

    public override void StopMovement()
    {
        base.StopMovement();
        AbandonJourney();
    }

    public override void OnScroll(PointerEventData eventData)
    {
        var before = NormalizedPosition;
        base.OnScroll(eventData);
        Wheeled?.Invoke(eventData, before, NormalizedPosition);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        AbandonJourney();
    }

    protected override void OnLateFrame()
    {
        if (journey is { } way)
        {
            way.Elapsed += Time.UnscaledDelta;
            Travel(way.Seconds <= 0 ? 1 : Math.Min(way.Elapsed / way.Seconds, 1));
        }

        base.OnLateFrame();
        FollowSizes();
    }

    private protected override void Shift(Vector2 distance) => scroll += distance[Along] * Way;

    private protected override void Moved()
    {
        if (!isBuilding && lines.Count > 0)
        {
            isBuilding = true;
            try
            {
                Populate();
            }
            finally
            {
                isBuilding = false;
            }

            RunBuilds();
        }
    }

    /// <summary>Wheel steps towards the player go on in the list, whichever way it lies.</summary>
    private protected override Vector2 WheelMovement(Vector2 steps) =>
        Vertical ? new Vector2(0, -steps.Y) : new Vector2(steps.Y - steps.X, 0);

    /// <summary>Ends beyond which there is nothing are estimates until their lines are live.</summary>
    void Rest()
    {
        for (var i = 0; i < 3 && lines.Count > 0 && Overrun is var over and not 0; i++)
        {
            scroll -= over;
            Populate();
        }
    }

    /// <summary>Cells may grow after they were filled, and windows are resized.</summary>
    void FollowSizes()
    {
        if (lines.Count == 0)
        {
            return;
        }

        if (builtFor != View.Size)
        {
            Repopulate();
        }
        else if (group is not GridGroup && AnyLengthChanged())
        {
            Chain();
            Moved();
        }
    }

    bool AnyLengthChanged()
    {
        var changed = false;
        foreach (var line in lines)
        {
            var longest = 0f;
            foreach (var cell in line.Cells)
            {
                longest = cell is null ? longest : Math.Max(longest, LengthOf(cell));
            }

            changed |= MathF.Abs(longest - line.Length) > 0.01f;
            line.Length = longest;
        }

        return changed;
    }
}
