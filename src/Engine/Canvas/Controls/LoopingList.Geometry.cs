using System.Numerics;

namespace Veltrane.Engine;

/// <remarks>
/// Lines are placed on a track that runs from the content's starting edge in reading direction. Only distances between live lines and
/// the view count, so that the hundred thousandth line stands as exactly as the first.
/// </remarks>
public sealed partial class LoopingList
{
    /// <summary>Beyond this the track is counted anew, before positions get coarse.</summary>
    const float LongestTrack = 20_000;

    LayoutGroup? group;

    /// <summary>The place of the view's start on the track.</summary>
    float scroll;

    /// <summary>The usual length of a line with cells of their own sizes.</summary>
    float usualLength = 100;

    (Vector2 Cell, Vector2 Spacing) asked;
    (Vector2 Cell, Vector2 Spacing) fitted;

    /// <summary>Above 1, all entries are in view and larger than asked for.</summary>
    float scale = 1;
    bool hasScaledCells;

    int Along => Vertical ? 1 : 0;

    /// <summary>Which way the content moves when the list goes on: up, or left.</summary>
    float Way => Vertical ? 1 : -1;

    GridGroup? Grid => Content?.GetComponent<GridGroup>();

    float ViewLength => View.Size[Along];

    int LineCount => (TotalCount + builtColumns - 1) / builtColumns;

    float LineLength => group is GridGroup grid ? grid.CellSize[Along] : usualLength;

    float Spacing => SpacingOn(Along);

    float MarginBefore =>
        group is null ? 0
        : scale > 1 ? (ViewLength - (LineCount * (LineLength + Spacing)) + Spacing) / 2
        : Vertical ? group.Margins.W
        : group.Margins.X;

    float MarginAfter =>
        group is null ? 0
        : Vertical ? group.Margins.Y
        : group.Margins.Z;

    float RestOf(int line) => line == 0 ? MarginBefore : 0;

    float SpacingOn(int axis) =>
        group switch
        {
            GridGroup grid => grid.Spacing[axis],
            LinearGroup linear => linear.Spacing,
            _ => 0,
        };

    /// <summary>From now on the list places the children, and the group only says how.</summary>
    void TakeGroup()
    {
        group = Content!.GetComponent<LayoutGroup>();
        if (group is not null)
        {
            group.IsDriven = true;
        }
    }

    /// <summary>As many columns as fit, but at least those asked for: then the cells shrink. Room that is left goes between them.</summary>
    void FitColumns()
    {
        if (MinColumns <= 0 || Grid is not { } grid)
        {
            return;
        }

        const float RoundingError = 0.5f;
        // Other values than those of the last fit have been set from outside, and are what the next fit starts from.
        if ((grid.CellSize, grid.Spacing) != fitted)
        {
            asked = (grid.CellSize, grid.Spacing);
        }

        var room = Content!.Size.X - grid.Margins.X - grid.Margins.Z;
        scale = 1;
        if (MostScale > 1 && TotalCount > 0 && Enlarge(grid, room))
        {
            return;
        }

        var (cell, spacing) = asked;
        var fitting = Math.Max((int)((room + spacing.X + RoundingError) / Math.Max(cell.X + spacing.X, 1)), MinColumns);
        if (FillsRows && TotalCount > fitting)
        {
            var rows = (TotalCount + fitting - 1) / fitting;
            fitting = Math.Max(Math.Max((TotalCount + rows - 1) / rows, fitting - (fitting / 4)), MinColumns);
        }

        var width = (room - (spacing.X * (fitting - 1))) / fitting;
        grid.Columns = fitting;
        if (width > 0 && (width < cell.X || StretchCells))
        {
            cell = width < cell.X ? cell * (width / cell.X) : cell with { X = width };
        }
        else if (fitting > 1)
        {
            spacing.X = (room - (cell.X * fitting)) / (fitting - 1);
        }

        if (StretchCells && Vertical && TotalCount > 0)
        {
            var rows = (TotalCount + fitting - 1) / fitting;
            var height = (ViewLength - grid.Margins.Y - grid.Margins.W - (spacing.Y * (rows - 1))) / rows;
            cell.Y = Math.Max(cell.Y, Math.Min(MathF.Floor(height), asked.Cell.Y * MostHeight));
        }

        (grid.CellSize, grid.Spacing) = fitted = (cell, spacing);
    }

    /// <summary>All entries fit, as far from the edges as from each other. Another row has to make them clearly larger.</summary>
    bool Enlarge(GridGroup grid, float width)
    {
        const float WorthARow = 1.15f;
        var (cell, spacing) = asked;
        var height = ViewLength - grid.Margins.Y - grid.Margins.W;
        for (var rows = 1; rows <= Math.Min(TotalCount, height / cell.Y); rows++)
        {
            var cells = new Vector2((TotalCount + rows - 1) / rows, rows);
            var fits = new Vector2(width, height) / ((cells * (cell + spacing)) + spacing);
            var size = Math.Min(Math.Min(fits.X, fits.Y), MostScale);
            if (size > (scale > 1 ? scale * WorthARow : 1))
            {
                (scale, grid.Columns) = (size, (int)cells.X);
            }
        }

        if (scale > 1)
        {
            hasScaledCells = true;
            (grid.CellSize, grid.Spacing) = fitted = (cell * scale, spacing * scale);
        }

        return scale > 1;
    }

    void SetCellSize(SceneObject cell)
    {
        if (group is GridGroup grid)
        {
            LayoutPass.SetLength(cell, 0, grid.CellSize.X / scale);
            LayoutPass.SetLength(cell, 1, grid.CellSize.Y / scale);
            if (hasScaledCells)
            {
                cell.LocalScale = new Vector3(scale);
            }
        }
        else if (group is LinearGroup { Stretch: true } && builtColumns == 1)
        {
            var across = 1 - Along;
            LayoutPass.SetLength(cell, across, Content!.Size[across] - group.MarginsAlong(across));
        }
    }

    /// <summary>The length of the longest cell, each laid out at once.</summary>
    float Measure(LoopingLine line)
    {
        if (group is GridGroup grid)
        {
            return grid.CellSize[Along];
        }

        var longest = 0f;
        foreach (var cell in line.Cells)
        {
            if (cell is not null)
            {
                LayoutPass.RunNow(cell);
                longest = Math.Max(longest, LengthOf(cell));
            }
        }

        usualLength = float.Lerp(usualLength, longest, lines.Count == 0 ? 1 : 0.1f);
        return longest;
    }

    float LengthOf(SceneObject cell)
    {
        if (LayoutWish.Of(cell, Along) is { } wish)
        {
            LayoutPass.SetLength(cell, Along, wish.Preferred);
        }

        return cell.Size[Along];
    }

    /// <summary>Puts each line behind the one before it.</summary>
    void Chain()
    {
        for (var i = 1; i < lines.Count; i++)
        {
            lines[i].Start = lines[i - 1].End + Spacing;
        }
    }

    void PlaceCells()
    {
        if (MathF.Abs(scroll) > LongestTrack)
        {
            var passed = lines[0].Start;
            scroll -= passed;
            foreach (var line in lines)
            {
                line.Start -= passed;
            }
        }

        foreach (var line in lines)
        {
            Place(line);
        }
    }

    void Place(LoopingLine line)
    {
        var area = Content!.Rect;
        var across = 1 - Along;
        var at = group is null ? 0 : AcrossStart();
        foreach (var cell in line.Cells)
        {
            var size = cell is null ? (group as GridGroup)?.CellSize ?? default : cell.Size * scale;
            if (cell is not null)
            {
                // A cell grows around its pivot.
                var grown = (size - cell.Size) * cell.Pivot;
                LayoutPass.SetStart(cell, Along, (Vertical ? area.Top - line.Start - size.Y : area.Left + line.Start) + grown[Along]);
                LayoutPass.SetStart(cell, across, (Vertical ? area.Left + at : area.Top - at - size.Y) + grown[across]);
            }

            at += size[across] + SpacingOn(across);
        }
    }

    /// <summary>The distance of a line's first cell from the content's side.</summary>
    float AcrossStart()
    {
        var across = 1 - Along;
        var room = Content!.Size[across] - group!.MarginsAlong(across);
        var taken =
            group is GridGroup grid ? (builtColumns * (grid.CellSize[across] + grid.Spacing[across])) - grid.Spacing[across]
            : lines.Count > 0 && lines[0].Cells is [{ } cell] ? cell.Size[across]
            : room;
        return (across == 0 ? group.Margins.X : group.Margins.W) + ((room - taken) * (scale > 1 ? 0.5f : group.ShareBefore(across)));
    }

    /// <summary>Moves the content so that the track's place lies at the start of the view.</summary>
    void PlaceContent()
    {
        var content = Content!;
        var (area, view) = (content.Rect, ViewArea);
        var position = content.LocalPosition;
        position[Along] = Vertical ? view.Top - area.Top + scroll : view.Left - area.Left - scroll;
        if (MathF.Abs(position[Along] - content.LocalPosition[Along]) > 0.0005f)
        {
            content.LocalPosition = position;
        }
    }
}
