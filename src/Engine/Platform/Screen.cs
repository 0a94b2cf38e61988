using System.Numerics;

namespace Veltrane.Engine;

/// <summary>The window's inside, as the frame loop sees it at the start of each frame. Pixels; y grows upward.</summary>
public static class Screen
{
    static readonly Vector2 Reference = new(1920, 1080);

    static Rect? safeArea;

    /// <summary>At least 1 x 1. Tests set it by hand to try other windows.</summary>
    public static Vector2 Size { get; set; } = Reference;

    public static int Width => (int)Size.X;

    public static int Height => (int)Size.Y;

    public static float Aspect => Size.X / Size.Y;

    /// <summary>The part that no notch or bar covers: on desktops all of it.</summary>
    public static Rect SafeArea
    {
        get => safeArea ?? new Rect(Vector2.Zero, Size);
        set => safeArea = value;
    }

    /// <summary>The monitor's size.</summary>
    public static Vector2 Resolution => App.Platform.MonitorSize;

    public static bool IsFull { get; private set; }

    /// <summary>The size is that of a window; full screen always covers the monitor.</summary>
    public static void SetWindow(Vector2 size, bool fullScreen) => IsFull = App.Platform.SetWindow(size, fullScreen);

    /// <summary>From now on the monitor stays on, also while nobody touches anything.</summary>
    public static void KeepOn() => App.Platform.KeepScreenOn();

    internal static void Reset() => (Size, safeArea, IsFull) = (Reference, null, false);
}
