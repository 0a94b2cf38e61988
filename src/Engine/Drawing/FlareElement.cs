namespace Veltrane.Engine;

/// <summary>A picture of a lens flare. It stands on the line from the light (0) through the middle of the screen (1) and beyond.</summary>
public sealed record FlareElement
{
    public Sprite? Sprite { get; set; }

    public float Place { get; set; }

    /// <summary>Its height in parts of the screen's.</summary>
    public float Size { get; set; } = 0.1f;

    public Color Color { get; set; } = Color.White;
}
