namespace Veltrane.Roads;

/// <summary>
/// The machine below, with a pointer, a keyboard and a clock of the road's own. What it presses goes the same way as a player's touch:
/// through the frame's input, hit tests and hotkeys.
/// </summary>
public sealed class RoadPlatform(RoadOptions options) : IPlatform
{
    readonly IPlatform machine = options.HasWindow
        ? new RaylibPlatform("Veltrane", (int)options.Size.X, (int)options.Size.Y, sound: options.IsWatched)
        : new NullPlatform { ScreenSize = options.Size };

    /// <summary>Pixels from the lower left corner.</summary>
    public Vector2 Pointer { get; set; }

    public bool IsPointerDown { get; set; }

    public HashSet<Key> HeldKeys { get; } = [];

    /// <summary>For the next frame.</summary>
    public string Typed { get; set; } = "";

    /// <summary>Steps for the next frame, up.</summary>
    public float Wheel { get; set; }

    public IGraphics Graphics => machine.Graphics;

    public IAudioOutput Audio => machine.Audio;

    public Vector2 ScreenSize => machine.ScreenSize;

    public Vector2 MonitorSize => machine.MonitorSize;

    public bool HasFocus { get; set; } = true;

    public bool IsMinimized => false;

    public bool IsCloseWanted => machine.IsCloseWanted;

    internal float FrameTime { get; set; } = 1f / 30;

    internal bool IsDrawing { get; set; }

    public float BeginFrame()
    {
        machine.BeginFrame();
        for (var key = Key.A; key < Key.MouseLeft; key++)
        {
            Input.SetKey(key, HeldKeys.Contains(key));
        }

        Input.SetPointer(Pointer, IsPointerDown);
        Input.Typed.AddRange(Typed);
        Input.Wheel = new Vector2(0, Wheel);
        (Typed, Wheel) = ("", 0);
        return FrameTime;
    }

    public void EndFrame()
    {
        if (IsDrawing)
        {
            machine.SetFrameRate(options.IsWatched ? (int)MathF.Round(1 / FrameTime) : 0);
            machine.EndFrame();
        }
    }

    public void SetFrameRate(int framesPerSecond) { }

    public bool SetWindow(Vector2 size, bool fullScreen) => machine.SetWindow(size, fullScreen);

    public void ComeToFront() { }

    public void KeepScreenOn() { }

    public void SetClipboard(string text) => machine.SetClipboard(text);

    public string GetClipboard() => machine.GetClipboard();

    public byte[]? ReadScreen(out int width, out int height) => machine.ReadScreen(out width, out height);

    public void Dispose() => machine.Dispose();
}
