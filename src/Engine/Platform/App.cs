namespace Veltrane.Engine;

/// <summary>What the program as a whole does and hears: focus, pause, the way out. All calls come on the main thread.</summary>
public static class App
{
    static readonly NullPlatform Nothing = new();

    static bool quitWanted;

    /// <summary>True: the window was minimised; frames go on, or connections would die. False: it is back.</summary>
    public static event Action<bool>? Paused;

    public static event Action<bool>? FocusChanged;

    /// <summary>Phones report it; no desktop does.</summary>
    public static event Action? LowMemory;

    public static bool HasFocus { get; private set; } = true;

    public static bool IsPaused { get; private set; }

    /// <summary>The program ends after this frame: someone called <see cref="Quit"/> or closed the window.</summary>
    public static bool IsQuitWanted => quitWanted || Platform.IsCloseWanted;

    /// <summary>Frames a second; 0: as fast as possible.</summary>
    public static int FrameRate
    {
        get;
        set
        {
            field = value;
            Platform.SetFrameRate(value);
        }
    }

    /// <summary>Pictures are drawn from copies of half the size, which slow machines read faster.</summary>
    public static bool IsLowQuality { get; set; }

    /// <summary>The machine below; without a frame loop one that has no window.</summary>
    public static IPlatform Platform { get; internal set; } = Nothing;

    public static IGraphics Graphics => Platform.Graphics;

    /// <summary>Linux counts as Windows: both take the same content.</summary>
    public static RuntimePlatform RuntimePlatform =>
        OperatingSystem.IsMacOS() ? RuntimePlatform.MacOS
        : OperatingSystem.IsAndroid() ? RuntimePlatform.Android
        : OperatingSystem.IsIOS() ? RuntimePlatform.IPhone
        : OperatingSystem.IsBrowser() ? RuntimePlatform.WebGL
        : OperatingSystem.IsWindows() || OperatingSystem.IsLinux() ? RuntimePlatform.Windows
        : RuntimePlatform.Other;

    public static void Quit() => quitWanted = true;

    public static void SetClipboard(string text) => Platform.SetClipboard(text);

    public static string GetClipboard() => Platform.GetClipboard();

    public static void ReportLowMemory() => Guard.Run("Low memory", () => LowMemory?.Invoke());

    /// <summary>Compares focus and window state with those of the last frame and tells whoever listens.</summary>
    internal static void Watch(IPlatform platform)
    {
        if (HasFocus != platform.HasFocus)
        {
            HasFocus = platform.HasFocus;
            Raise(FocusChanged, HasFocus);
        }

        if (IsPaused != platform.IsMinimized)
        {
            IsPaused = platform.IsMinimized;
            Raise(Paused, IsPaused);
        }
    }

    internal static void Reset()
    {
        (Paused, FocusChanged, LowMemory) = (null, null, null);
        (HasFocus, IsPaused, quitWanted) = (true, false, false);
        Platform = Nothing;
    }

    static void Raise(Action<bool>? listeners, bool value)
    {
        foreach (var listener in listeners?.GetInvocationList() ?? [])
        {
            Guard.Run("Application event", () => ((Action<bool>)listener)(value));
        }
    }
}
