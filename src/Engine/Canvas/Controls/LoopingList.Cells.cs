/*
 * Moves cells between the owner and the live lines through GetCell, FillCell and ReturnCell.
 * FillLine lends and fills, Return empties a line and keeps it as a spare, and SortCells brings
 * the content's children into entry order. A failed loan is kept as null, so code that walks a
 * line's cells has to expect holes.
 */
namespace Veltrane.Engine;

/// <remarks>Owners' code runs only here. What fails in it is logged and leaves the list whole.</remarks>
public sealed partial class LoopingList
{
    /// <summary>Brings a line's cells up to date: lends missing ones, returns those beyond the end, fills all.</summary>
    void FillLine(LoopingLine line)
    {
        var first = line.Index * builtColumns;
        var wanted = Math.Clamp(TotalCount - first, 0, builtColumns);
        while (line.Cells.Count > wanted)
        {
            GiveBack(line.Cells[^1]);
            line.Cells.RemoveAt(line.Cells.Count - 1);
        }

        for (var i = 0; i < wanted; i++)
        {
            if (i == line.Cells.Count)
            {
                // A hole takes a place in the line too, so its cell isn't asked for again while
                // the line lives.
                line.Cells.Add(Lend(first + i));
            }

            if (line.Cells[i] is { IsDestroyed: false } cell)
            {
                Fill(cell, first + i);
            }
        }

        line.Length = Measure(line);
    }

    SceneObject? Lend(int index)
    {
        try
        {
            return GetCell?.Invoke(index);
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, $"{this}, cell {index}");
            return null;
        }
    }

    void Fill(SceneObject cell, int index)
    {
        cell.SetParent(Content, keepWorld: false);
        cell.SetActive(true);
        SetCellSize(cell);
        try
        {
            FillCell?.Invoke(cell, index);
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, $"{this}, cell {index}");
        }

        // The owner's code may have moved the cell to another parent, but it is placed by the
        // content's area.
        cell.SetParent(Content, keepWorld: false);
    }

    void ReturnAll()
    {
        foreach (var line in lines)
        {
            Return(line);
        }

        lines.Clear();
    }

    void Return(LoopingLine line)
    {
        foreach (var cell in line.Cells)
        {
            GiveBack(cell);
        }

        // MakeLine counts on spare lines being empty; cells left in one would be filled again
        // although the owner has them back.
        line.Cells.Clear();
        spareLines.Push(line);
    }

    void GiveBack(SceneObject? cell)
    {
        if (cell is null or { IsDestroyed: true })
        {
            return;
        }

        try
        {
            ReturnCell?.Invoke(cell);
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, $"{this}, returned cell");
        }
    }

    /// <summary>Later entries lie on top. Filling a cell may have moved it to the end of the content.</summary>
    void SortCells()
    {
        var siblings = Content!.ChildList;
        var place = 0;
        foreach (var line in lines)
        {
            foreach (var cell in line.Cells)
            {
                if (cell is null || !ReferenceEquals(cell.Parent, Content))
                {
                    continue;
                }

                // The search only moves forward, so a cell that isn't found from here on lies
                // before the cell of an earlier entry, and all are ordered anew. Other children in
                // between do no harm.
                while (place < siblings.Count && !ReferenceEquals(siblings[place], cell))
                {
                    place++;
                }

                if (place == siblings.Count)
                {
                    MakeAllLast();
                    return;
                }
            }
        }
    }

    void MakeAllLast()
    {
        foreach (var line in lines)
        {
            foreach (var cell in line.Cells)
            {
                cell?.MakeLast();
            }
        }
    }
}
