namespace Veltrane.Client;

/// <summary>Makes a popup's panel as high as its grid needs, up to the height that the layout gives it: few things need no large panel.</summary>
public sealed class FittingPanel : Component
{
    /// <summary>Taken from the layout with the first filling, which may come before the panel has ever been shown.</summary>
    float? most;

    public GridGroup m_grid = null!;

    /// <summary>The height of title and buttons.</summary>
    public float m_fFrame = 256;

    /// <param name="more">What stands beside the grid for the moment.</param>
    public void Fit(int cells, float more = 0)
    {
        var rows = Math.Max(1, (cells + m_grid.Columns - 1) / m_grid.Columns);
        var content = (rows * (m_grid.CellSize.Y + m_grid.Spacing.Y)) - m_grid.Spacing.Y + m_grid.Margins.Y + m_grid.Margins.W;
        Object.SizeDelta = Object.SizeDelta with { Y = Math.Min(most ??= Object.SizeDelta.Y, m_fFrame + content + more) };
    }
}
