namespace Veltrane.Engine;

/// <summary>
/// A picture on the graphics card. Pixels are premultiplied RGBA, row by row from the top. They are uploaded when the texture is
/// first drawn, on the main thread; without a window they never are.
/// </summary>
public class Texture : IAsset
{
    /// <summary>The rows that changed since <see cref="TakeChangedRows"/>: the graphics need not upload a whole page for one glyph.</summary>
    (int First, int End) changedRows = (0, int.MaxValue);

    readonly Lazy<byte[]>? coming;

    public Texture(int width, int height, byte[]? pixels = null, string name = "")
    {
        (Width, Height, Pixels, Name) = (width, height, pixels, name);
    }

    internal Texture(int width, int height, string name, Lazy<byte[]> pixels)
        : this(width, height, null, name) => coming = pixels;

    public static Texture White { get; } = new(1, 1, [255, 255, 255, 255], "white");

    public string Name { get; }

    public int Width { get; protected set; }

    public int Height { get; protected set; }

    /// <summary>Smooth between pixels; off for pictures whose pixels are data.</summary>
    public bool Smooth { get; set; } = true;

    public bool Repeat { get; set; }

    /// <summary>Written by the owner, read by the graphics.</summary>
    public byte[]? Pixels
    {
        get => field ??= coming?.Value;
        protected internal set;
    }

    /// <summary>Grows when <see cref="Pixels"/> changed: the graphics upload the changed part again.</summary>
    public int Version { get; private set; }

    /// <summary>The graphics' own handle.</summary>
    internal object? Native { get; set; }

    public void MarkChanged() => MarkChanged(0, Height);

    public void MarkChanged(int firstRow, int rowCount)
    {
        changedRows = (Math.Min(changedRows.First, firstRow), Math.Max(changedRows.End, firstRow + rowCount));
        Version++;
    }

    /// <summary>For the graphics: what to upload now. A texture that was never uploaded answers with all of its rows.</summary>
    public (int First, int End) TakeChangedRows()
    {
        var rows = (changedRows.First, Math.Min(changedRows.End, Height));
        changedRows = (int.MaxValue, 0);
        return rows;
    }
}
