using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// A list of any length that has objects only for the entries in view. The owner lends cells, fills them and takes them back. The
/// group on the content says how they stand: a grid gives all of them one size; below a linear group each has its own, taken after it
/// was filled.
/// </summary>
public sealed partial class LoopingList : ScrollArea
{
    int columns = 1;

    /// <summary>Lends a cell for an entry. It may be an old one in any state: the list shows it before it is filled.</summary>
    [NotInLayout]
    public Func<int, SceneObject?>? GetCell { get; set; }

    /// <summary>Takes a cell back, to park or destroy it. The list does not touch it any more.</summary>
    [NotInLayout]
    public Action<SceneObject>? ReturnCell { get; set; }

    /// <summary>Fills a cell with the entry of that index. It may hide the cell, which still holds its place.</summary>
    [NotInLayout]
    public Action<SceneObject, int>? FillCell { get; set; }

    /// <summary>Called before cells are built anew: the time to set cell size and columns for the present width.</summary>
    [NotInLayout]
    public Action? Repopulating { get; set; }

    /// <summary>Gets each wheel event with the normalized position before and after it.</summary>
    [NotInLayout]
    public Action<PointerEventData, Vector2, Vector2>? Wheeled { get; set; }

    /// <summary>The number of entries. It counts from the next refresh or jump on.</summary>
    public int TotalCount
    {
        get;
        set => field = Math.Max(value, 0);
    }

    /// <summary>Cells beside each other; 1 makes a plain list. Layouts write it into the grid.</summary>
    [NotInLayout]
    public int Columns
    {
        get => Grid is { } grid ? grid.ColumnsIn(Content!.Size.X) : columns;
        set
        {
            columns = Math.Max(value, 1);
            if (Grid is { } grid)
            {
                grid.Columns = columns;
            }
        }
    }

    /// <summary>Above 0, the grid gets at least so many columns, and more where they fit, whenever cells are built anew.</summary>
    public int MinColumns { get; set; }

    /// <summary>With <see cref="MinColumns"/>: the cells grow until they fill the width, and not the gaps.</summary>
    public bool StretchCells { get; set; }

    /// <summary>With <see cref="StretchCells"/>: one column less where a little wider cells leave fewer holes in the last row.</summary>
    public bool FillsRows { get; set; }

    /// <summary>With <see cref="StretchCells"/>: where all rows fit, the cells grow to so many times their height to fill the view.</summary>
    public float MostHeight { get; set; } = 1;

    /// <summary>With <see cref="MinColumns"/>: few entries are shown up to so many times as large, in the middle of the view.</summary>
    public float MostScale { get; set; } = 1;

    /// <summary>
    /// Builds the first cells, all of them new: at the start, and after a change of the kind of cells. An inactive list does it when it
    /// is shown.
    /// </summary>
    public void PrepareCells()
    {
        StopMovement();
        anchor = new Anchor(0, null);
        Request(Build.Anew);
    }

    /// <summary>Builds all cells anew where the list stands, after a change of its width for instance.</summary>
    public void Repopulate()
    {
        if (lines.Count > 0)
        {
            anchor = new Anchor(lines[0].Index * builtColumns, lines[0].Start - scroll);
        }

        Request(Build.Anew);
    }

    /// <summary>
    /// Shows new data or another count and stays where it is. An inactive list does it when it is shown, or at once by force.
    /// </summary>
    public void Refresh(bool force = false) => Request(Build.Refill, force);

    /// <summary>Shows new data with that entry at the start, or as near to it as the end allows.</summary>
    public void JumpTo(int index)
    {
        StopMovement();
        anchor = new Anchor(Math.Clamp(index, 0, Math.Max(TotalCount - 1, 0)), null);
        Request(Build.Jump);
    }

    /// <summary>Shows new data, that many entries, from the first one on or where the list stands.</summary>
    public void Show(int count, bool fromFirst)
    {
        TotalCount = count;
        if (fromFirst)
        {
            JumpTo(0);
        }
        else
        {
            Refresh();
        }
    }

    /// <summary>Shows new data with the last entry in view.</summary>
    public void FillFromEnd() => JumpTo(TotalCount - 1);

    /// <summary>The cell that shows an entry, if it is in view.</summary>
    public SceneObject? CellAt(int index)
    {
        foreach (var line in lines)
        {
            var place = index - (line.Index * builtColumns);
            if (place >= 0 && place < line.Cells.Count)
            {
                return line.Cells[place];
            }
        }

        return null;
    }
}
