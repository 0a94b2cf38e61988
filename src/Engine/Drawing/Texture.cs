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

    /// <summary>Grows when <see cref="Pixels"/> changed: the graphics upload them again.</summary>
    public int Version { get; private set; }

    /// <summary>The graphics' own handle.</summary>
    public object? Native { get; set; }

    /// <summary>The graphics' version of the pixels.</summary>
    public int UploadedVersion { get; set; } = -1;

    public void MarkChanged() => Version++;
}
