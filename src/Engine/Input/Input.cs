using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// The state of the input devices in this frame. The platform writes it before <see cref="World.Step"/>; a test does the same by
/// hand, and everything above behaves as with real devices.
/// </summary>
public static class Input
{
    static readonly bool[] Held = new bool[256];
    static readonly bool[] Before = new bool[256];

    /// <summary>Index 0 is the mouse or the first finger; it is always there.</summary>
    public static List<Pointer> Pointers { get; } = [default];

    /// <summary>Wheel steps since the last frame, y up.</summary>
    public static Vector2 Wheel { get; set; }

    /// <summary>Characters typed since the last frame, composition already applied.</summary>
    public static List<char> Typed { get; } = [];

    public static Vector2 PointerPosition => Pointers[0].Position;

    /// <summary>Fingers on the screen; a pressed mouse button counts as one.</summary>
    public static int TouchCount
    {
        get
        {
            var count = 0;
            foreach (var pointer in Pointers)
            {
                count += pointer.IsDown ? 1 : 0;
            }

            return count;
        }
    }

    public static bool IsHeld(Key key) => Held[(int)key];

    /// <summary>Went down in this frame.</summary>
    public static bool IsPressed(Key key) => Held[(int)key] && !Before[(int)key];

    public static bool IsReleased(Key key) => !Held[(int)key] && Before[(int)key];

    public static void SetKey(Key key, bool down) => Held[(int)key] = down;

    /// <summary>Moves and presses or releases the mouse.</summary>
    public static void SetPointer(Vector2 position, bool down, PointerButton button = PointerButton.Left) =>
        Pointers[0] = new Pointer { Position = position, IsDown = down, Button = button };

    internal static void EndFrame()
    {
        Held.CopyTo(Before, 0);
        Wheel = default;
        Typed.Clear();
    }

    internal static void Reset()
    {
        Array.Clear(Held);
        Array.Clear(Before);
        Pointers.Clear();
        Pointers.Add(default);
        Wheel = default;
        Typed.Clear();
    }
}
