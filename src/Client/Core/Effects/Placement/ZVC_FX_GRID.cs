using System.Numerics;

namespace Veltrane.Client;

/// <summary>At each activation lays its children out in rows, names them by their cell and centres the whole on its parent.</summary>
public sealed class ZVC_FX_GRID : Component
{
    /// <summary>Columns and rows.</summary>
    public Vector2 GridSize = new(8, 8);
    public Vector2 Spacing = new(1, -1);

    /// <summary>Below 0: the scale is left alone.</summary>
    public float ScaleFactor = 1;

    int Columns => Math.Max(1, (int)GridSize.X);

    int Cells => Columns * Math.Max(1, (int)GridSize.Y);

    public bool CheckOverDriven() => Object.ChildCount > Cells;

    public void ExecuteGrid()
    {
        SetGrid();
        SetTransform();
        SetPivotCenter();
    }

    protected override void OnActivated() => ExecuteGrid();

    /// <summary>Children beyond the last cell all stand on it.</summary>
    void SetGrid()
    {
        foreach (var (index, child) in Object.Children.Index())
        {
            var (row, column) = Math.DivRem(Math.Min(index, Cells - 1), Columns);
            child.LocalPosition = new Vector3(new Vector2(column, row) * Spacing, 0);
            child.Name = $"G{row + 1}_{column + 1}{(index < Cells ? "" : $"_(OverDriven) -> {index}")}";
        }
    }

    void SetTransform()
    {
        Object.LocalAngles = Vector3.Zero;
        if (ScaleFactor >= 0)
        {
            Object.LocalScale = new Vector3(ScaleFactor, ScaleFactor, 1);
        }
    }

    void SetPivotCenter() => Object.LocalPosition = new Vector3(-Spacing * (GridSize - Vector2.One) / 2, 0) * Object.LocalScale;
}
