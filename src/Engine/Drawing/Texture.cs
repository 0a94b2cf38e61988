namespace Veltrane.Engine;

/// <summary>
/// A picture on the graphics card. Pixels are premultiplied RGBA, row by row from the top. They are uploaded when the texture is
/// first drawn, on the main thread; without a window they never are.
/// </summary>
public class Texture : IAsset
{
    public Texture(int width, int height, byte[]? pixels = null, string name = "")
    {
        (Width, Height, Pixels, Name) = (width, height, pixels, name);
    }

    public static Texture White { get; } = new(1, 1, [255, 255, 255, 255], "white");

    public string Name { get; }

    public int Width { get; protected set; }

    public int Height { get; protected set; }

    /// <summary>Smooth between pixels; off for pictures whose pixels are data.</summary>
    public bool Smooth { get; set; } = true;

    public bool Repeat { get; set; }

    /// <summary>Written by the owner, read by the graphics.</summary>
    public byte[]? Pixels { get; protected set; }

    /// <summary>Grows when <see cref="Pixels"/> changed: the graphics upload the changed part again.</summary>
    public int Version { get; private set; }

    /// <summary>The part that changed since the last upload; y grows downward.</summary>
    internal Rect Changed { get; private set; }

    /// <summary>The graphics' own handle.</summary>
    internal object? Native { get; set; }

    public void MarkChanged() => MarkChanged(0, 0, Width, Height);

    /// <summary>Only these pixels changed, counted from the upper left corner: cheap for a new letter in a large picture.</summary>
    public void MarkChanged(int x, int y, int width, int height)
    {
        var part = new Rect(x, y, width, height);
        Changed = Changed.IsEmpty ? part : Changed.Union(part);
        Version++;
    }

    internal void MarkUploaded() => Changed = default;
}
