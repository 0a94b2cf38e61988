using System.Numerics;

namespace Veltrane.Engine;

public sealed partial class LoopingList
{
    Journey? journey;
    Vector2 builtFor;

    /// <summary>
    /// Along the list 0 is the first entry and 1 the end: the reverse of a plain scroll view. Pulled beyond the end it is above 1; a list
    /// that fits into its view rests at 1.
    /// </summary>
    [NotInLayout]
    public override Vector2 NormalizedPosition
    {
        get => Vertical ? new Vector2(0, Part) : new Vector2(Part, 0);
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

    float Part
    {
        get
        {
            var (from, to) = Ends;
            var over = Overrun;
            return over > 0 ? 1 + (over / Math.Max(ViewLength, 1))
                : over < 0 ? over / Math.Max(ViewLength, 1)
                : to - from < 0.5f ? 1 : (scroll - from) / (to - from);
        }
    }

    /// <summary>Moves there without filling the cells in view again.</summary>
    public void ScrollTo(int index, float seconds, bool centered = false, Action? done = null)
    {
        StopMovement();
        journey = new Journey(Math.Clamp(index, 0, Math.Max(TotalCount - 1, 0)), Math.Max(seconds, 0), centered, done);
        if (seconds <= 0 || lines.Count == 0 || !IsRunning)
        {
            Travel(1);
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
        journey = null;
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
        journey = null;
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

    /// <summary>A finger or the wheel takes over. Whoever waits for the end of the journey must not wait forever.</summary>
    private protected override void Interrupt()
    {
        var done = journey?.Done;
        base.Interrupt();
        done?.Invoke();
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
    private protected override Vector2 WheelMovement(Vector2 steps) => Vertical ? new Vector2(0, -steps.Y) : new Vector2(steps.Y - steps.X, 0);

    /// <summary>Ends beyond which there is nothing are estimates until their lines are live.</summary>
    void Rest()
    {
        for (var i = 0; i < 3 && lines.Count > 0 && Overrun is var over and not 0; i++)
        {
            scroll -= over;
            Populate();
        }
    }

    void Travel(float part)
    {
        var way = journey!;
        if (lines.Count > 0)
        {
            // Of the way that is still left, so that the end is met whatever the lines in between turn out to be.
            var (eased, before) = (Ease(part), way.Covered);
            way.Covered = eased;
            scroll += (PlaceOf(way) - scroll) * (before >= 1 ? 1 : (eased - before) / (1 - before));
            Moved();
        }

        if (part < 1 || !ReferenceEquals(journey, way))
        {
            return;
        }

        scroll = lines.Count > 0 ? PlaceOf(way) : scroll;
        Moved();
        journey = null;
        way.Done?.Invoke();
    }

    float PlaceOf(Journey way)
    {
        var index = way.Entry / builtColumns;
        var line = lines.Find(line => line.Index == index);
        var length = line?.Length ?? LineLength;
        var start = line?.Start ?? (lines[0].Start + ((index - lines[0].Index) * (LineLength + Spacing)));
        var (from, to) = Ends;
        return Math.Clamp(way.IsCentered ? start - ((ViewLength - length) / 2) : start - RestOf(index), from, to);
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

    static float Ease(float part) => 1 - ((1 - part) * (1 - part));

    sealed class Journey(int entry, float seconds, bool isCentered, Action? done)
    {
        public int Entry => entry;

        public float Seconds => seconds;

        public bool IsCentered => isCentered;

        public Action? Done => done;

        public float Elapsed { get; set; }

        public float Covered { get; set; }
    }
}
