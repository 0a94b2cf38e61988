/*
 * Measures and places children in equal cells, one axis at a time. Both passes take the column
 * count from the object's present width, so the row count holds only once that width is settled.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Children in cells of one size, row by row from the upper left.</summary>
public sealed class GridGroup : LayoutGroup
{
    public Vector2 CellSize
    {
        get;
        set => Change(ref field, value);
    } = new(100, 100);

    public Vector2 Spacing
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Cells in a row; 0: as many as fit.</summary>
    public int Columns
    {
        get;
        set => Change(ref field, Math.Max(value, 0));
    }

    /// <summary>
    /// A row has one gap less than cells, so one spacing is added before dividing: width 320
    /// without margins, cells of 100 and gaps of 10 give 330.01 / 110, so 3 columns.
    /// </summary>
    internal int ColumnsIn(float width) =>
        Columns > 0 ? Columns : Math.Max(1, (int)((width - MarginsAlong(0) + Spacing.X + 0.01f) / Math.Max(CellSize.X + Spacing.X, 1)));

    private protected override LayoutWish MeasureChildren(int axis)
    {
        var columns = ColumnsIn(Object.Size.X);
        // Rows round up: 7 children in 3 columns make (7 + 2) / 3 = 3.
        var cells = axis == 0 ? Math.Min(columns, Math.Max(Placed.Count, Columns)) : (Placed.Count + columns - 1) / columns;
        var length = MarginsAlong(axis) + Extent(cells, axis);
        return new LayoutWish(axis == 0 && Columns == 0 ? MarginsAlong(axis) + Extent(1, axis) : length, length, 0);
    }

    private protected override void ArrangeChildren(int axis)
    {
        var columns = ColumnsIn(Object.Size.X);
        var used = axis == 0 ? Math.Min(columns, Placed.Count) : (Placed.Count + columns - 1) / columns;
        // The used cells are aligned as one block, so a short last row still begins at the first
        // column.
        var before = (Object.Size[axis] - MarginsAlong(axis) - Extent(used, axis)) * ShareBefore(axis);
        for (var i = 0; i < Placed.Count; i++)
        {
            var cell = axis == 0 ? i % columns : i / columns;
            LayoutPass.SetLength(Placed[i], axis, CellSize[axis]);
            Put(Placed[i], axis, before + (cell * (CellSize[axis] + Spacing[axis])), CellSize[axis]);
        }
    }

    float Extent(int cells, int axis) => (cells * CellSize[axis]) + (Math.Max(cells - 1, 0) * Spacing[axis]);
}
