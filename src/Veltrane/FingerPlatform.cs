using System.Numerics;

namespace Veltrane;

/// <summary>
/// The machine below, with a finger and a keyboard of the program's own. What it presses goes the same way as a player's touch: through
/// the frame's input, hit tests and hotkeys.
/// </summary>
sealed class FingerPlatform(IPlatform machine) : IPlatform
{
    readonly Queue<(Vector2 Point, bool Down)> touches = new();
    readonly Queue<(Key Key, bool Down)> keys = new();

    public IGraphics Graphics => machine.Graphics;

    public IAudioOutput Audio => machine.Audio;

    public Vector2 ScreenSize => machine.ScreenSize;

    public Vector2 MonitorSize => machine.MonitorSize;

    public bool HasFocus => machine.HasFocus;

    public bool IsMinimized => machine.IsMinimized;

    public bool IsCloseWanted => machine.IsCloseWanted;

    /// <summary>Comes, presses and lifts, a frame each.</summary>
    public void Tap(Vector2 point)
    {
        touches.Enqueue((point, false));
        touches.Enqueue((point, true));
        touches.Enqueue((point, false));
    }

    public void Press(Key key)
    {
        keys.Enqueue((key, true));
        keys.Enqueue((key, false));
    }

    public float BeginFrame()
    {
        var seconds = machine.BeginFrame();
        if (touches.TryDequeue(out var touch))
        {
            Input.SetPointer(touch.Point, touch.Down);
        }

        if (keys.TryDequeue(out var stroke))
        {
            Input.SetKey(stroke.Key, stroke.Down);
        }

        return seconds;
    }

    public void EndFrame() => machine.EndFrame();

    public void SetFrameRate(int framesPerSecond) => machine.SetFrameRate(framesPerSecond);

    public void SetWindow(Vector2 size, bool fullScreen) => machine.SetWindow(size, fullScreen);

    public void SetClipboard(string text) => machine.SetClipboard(text);

    public string GetClipboard() => machine.GetClipboard();

    public byte[]? ReadScreen(out int width, out int height) => machine.ReadScreen(out width, out height);

    public void Dispose() => machine.Dispose();
}
