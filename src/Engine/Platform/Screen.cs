using System.Numerics;

namespace Veltrane.Engine;

/// <summary>The window's inside, as the frame loop sees it at the start of each frame. Pixels; y grows upward.</summary>
public static class Screen
{
    static readonly Vector2 Reference = new(1920, 1080);

    /// <summary>At least 1 x 1. Tests set it by hand to try other windows.</summary>
    public static Vector2 Size { get; set; } = Reference;

    public static int Width => (int)Size.X;

    public static int Height => (int)Size.Y;

    public static float Aspect => Size.X / Size.Y;

    /// <summary>The part that no notch or bar covers: on desktops all of it.</summary>
    public static Rect SafeArea => new(Vector2.Zero, Size);

    internal static void Reset() => Size = Reference;
}
