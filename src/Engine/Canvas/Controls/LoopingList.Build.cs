/*
 * Decides when the list is built again and which lines are live. Request records the strongest
 * build that is due, RunBuilds works it off, and Run fits the columns, refills the live lines and
 * calls Populate, which adds and drops lines until the view is covered. The live lines are kept in
 * rising index order without gaps, and scroll and each line's Start are places on the same track.
 * The anchor says where to begin when no line is live.
 */
namespace Veltrane.Engine;

public sealed partial class LoopingList
{
    /// <summary>Owners that ask for a new build while they fill a cell get it afterwards, but not forever.</summary>
    const int MostBuilds = 4;

    readonly List<LoopingLine> lines = [];
    readonly Stack<LoopingLine> spareLines = new();
    Anchor anchor = new(0, null);
    int builtColumns = 1;
    Build due;
    bool isBuilding;

    /// <summary>In rising order: a greater one does all that a smaller one does.</summary>
    enum Build
    {
        None,
        Refill,
        Jump,
        Anew,
    }

    /// <summary>An entry and its line's distance from the start of the view; none: where the list rests with it.</summary>
    readonly record struct Anchor(int Entry, float? Distance);

    protected override void OnActivated()
    {
        // Requests made while the list was not running have waited in due.
        if (due != Build.None)
        {
            RunBuilds();
        }
    }

    void Request(Build build, bool force = false)
    {
        due = build > due ? build : due;
        if ((IsRunning || force) && !isBuilding)
        {
            RunBuilds();
        }
    }

    void RunBuilds()
    {
        for (var i = 0; i < MostBuilds && due != Build.None; i++)
        {
            var build = due;
            // Cleared before the run, so that a request from the owner's callbacks counts as a new
            // one and gets the next round.
            due = Build.None;
            isBuilding = true;
            try
            {
                Run(build);
            }
            finally
            {
                isBuilding = false;
            }
        }
    }

    void Run(Build build)
    {
        if (Content is null)
        {
            return;
        }

        if (build == Build.Anew)
        {
            ReturnAll();
            Repopulating?.Invoke();
        }

        if (build != Build.Refill || lines.Count == 0 || scale > 1 || MostScale > 1)
        {
            var before = scale;
            FitColumns();
            if (build == Build.Refill && scale != before)
            {
                (build, anchor) = (Build.Jump, new Anchor(0, null));
            }
        }

        TakeGroup();
        builtFor = View.Size;
        if (builtColumns != Columns && lines.Count > 0)
        {
            anchor = build == Build.Refill ? new Anchor(lines[0].Index * builtColumns, lines[0].Start - scroll) : anchor;
            ReturnAll();
        }

        builtColumns = Math.Max(Columns, 1);
        if (build == Build.Jump)
        {
            GoToAnchor();
        }

        RefillLines();
        Populate();
        if (build != Build.Refill || (!IsDragging && Math.Abs(Overrun) > ViewLength / 2))
        {
            Rest();
        }
    }

    /// <summary>Cells that stay in view are only filled again.</summary>
    void GoToAnchor()
    {
        var wanted = anchor.Entry / builtColumns;
        var line = lines.Find(line => line.Index == wanted);
        if (line is null)
        {
            ReturnAll();
            return;
        }

        scroll = line.Start - (anchor.Distance ?? RestOf(wanted));
        Trim();
    }

    /// <summary>Creates and returns lines until just the view is covered.</summary>
    void Populate()
    {
        if (LineCount == 0 || GetCell is null)
        {
            ReturnAll();
            PlaceContent();
            return;
        }

        if (lines.Count == 0)
        {
            var first = Math.Clamp(anchor.Entry / builtColumns, 0, LineCount - 1);
            // The first line starts at 0 on the track, so a line that rests 30 into the view needs
            // a scroll of -30.
            scroll = -(anchor.Distance ?? RestOf(first));
            lines.Add(MakeLine(first));
        }

        SkipAhead();
        Trim();
        while (lines[^1] is var last && last.Index < LineCount - 1 && last.End + Spacing < scroll + ViewLength)
        {
            var next = MakeLine(last.Index + 1);
            next.Start = last.End + Spacing;
            lines.Add(next);
        }

        while (lines[0] is var first && first.Index > 0 && first.Start - Spacing > scroll)
        {
            // The line is made before it is placed, since its start depends on its measured
            // length.
            var next = MakeLine(first.Index - 1);
            next.Start = first.Start - Spacing - next.Length;
            lines.Insert(0, next);
        }

        SortCells();
        // PlaceCells may shift scroll and all starts together, so the content has to be placed
        // after it.
        PlaceCells();
        PlaceContent();
    }

    /// <summary>After a jump of more than a view the lines between are never made.</summary>
    void SkipAhead()
    {
        var (first, last) = (lines[0], lines[^1]);
        var pitch = Math.Max(LineLength + Spacing, 1);
        if (last.End + Spacing < scroll && last.Index < LineCount - 1)
        {
            // With a pitch of 110, a last end of 200, a spacing of 10 and a scroll of 650, (650 -
            // 210) / 110 gives 4, so the new line is 5 further on and starts at 650. The cap stops
            // at the last line.
            var steps = Math.Min((int)((scroll - last.End - Spacing) / pitch), LineCount - 2 - last.Index) + 1;
            StartAgain(last.Index + steps, last.End + Spacing + ((steps - 1) * pitch));
        }
        else if (first.Start - Spacing > scroll + ViewLength && first.Index > 0)
        {
            var steps = Math.Min((int)((first.Start - Spacing - scroll - ViewLength) / pitch), first.Index - 1) + 1;
            StartAgain(first.Index - steps, first.Start - (steps * pitch));
        }
    }

    void StartAgain(int index, float start)
    {
        ReturnAll();
        var line = MakeLine(index);
        line.Start = start;
        lines.Add(line);
    }

    /// <summary>Gives back what left the view, before new cells are asked for.</summary>
    void Trim()
    {
        // One line stays even when it is out of view, because SkipAhead and Populate read the
        // first and the last.
        while (lines.Count > 1 && lines[^1].Start >= scroll + ViewLength)
        {
            Return(lines[^1]);
            lines.RemoveAt(lines.Count - 1);
        }

        var gone = 0;
        while (gone < lines.Count - 1 && lines[gone].End <= scroll)
        {
            Return(lines[gone++]);
        }

        lines.RemoveRange(0, gone);
    }

    LoopingLine MakeLine(int index)
    {
        var line = spareLines.Count > 0 ? spareLines.Pop() : new LoopingLine();
        (line.Index, line.Start) = (index, 0);
        FillLine(line);
        return line;
    }

    void RefillLines()
    {
        while (lines.Count > 0 && lines[^1].Index >= LineCount)
        {
            Return(lines[^1]);
            lines.RemoveAt(lines.Count - 1);
        }

        if (lines.Count == 0)
        {
            // Populate begins at the anchor when no line is left, so the entry is brought back
            // into the list's range.
            anchor = anchor with { Entry = Math.Clamp(anchor.Entry, 0, Math.Max(TotalCount - 1, 0)) };
            return;
        }

        foreach (var line in lines)
        {
            FillLine(line);
        }

        // Refilled lines may have new lengths; the first keeps its start and the others are put
        // behind it again.
        Chain();
    }
}
