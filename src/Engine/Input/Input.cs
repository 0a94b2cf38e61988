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
    static readonly List<Pointer> PointersBefore = [];

    static WheelSteps wheelSteps = new();

    /// <summary>Index 0 is the mouse or the first finger; it is always there.</summary>
    public static List<Pointer> Pointers { get; } = [default];

    /// <summary>Wheel steps since the last frame, y up. Touch pads tell parts of a step.</summary>
    public static Vector2 Wheel
    {
        get;
        set => (field, WheelStep) = (value, wheelSteps.Count(value.Y));
    }

    /// <summary>1, 0 or -1: for whatever goes one further with each step of the wheel.</summary>
    public static int WheelStep { get; private set; }

    /// <summary>False while a flick goes on: for what one flick is to do once.</summary>
    public static bool HasWheelBegun => wheelSteps.HasBegun;

    /// <summary>With it, Macs edit text as others do with Control. It is no key of the game: it also leads to other programs.</summary>
    public static bool IsCommandHeld { get; set; }

    /// <summary>A text field is open.</summary>
    public static bool IsTextWanted { get; set; }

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

    /// <summary>Any key, button or finger.</summary>
    public static bool IsAnyHeld => TouchCount > 0 || Array.IndexOf(Held, true) >= 0;

    /// <summary>Any key, button or finger went down in this frame.</summary>
    public static bool IsAnyPressed
    {
        get
        {
            for (var i = 0; i < Held.Length; i++)
            {
                if (Held[i] && !Before[i])
                {
                    return true;
                }
            }

            for (var i = 0; i < Pointers.Count; i++)
            {
                if (IsPointerPressed(i))
                {
                    return true;
                }
            }

            return false;
        }
    }

    public static bool IsHeld(Key key) => Held[(int)key];

    /// <summary>Went down in this frame.</summary>
    public static bool IsPressed(Key key) => Held[(int)key] && !Before[(int)key];

    public static bool IsReleased(Key key) => !Held[(int)key] && Before[(int)key];

    /// <summary>The pointer of that index went down in this frame.</summary>
    public static bool IsPointerPressed(int index) =>
        index < Pointers.Count && Pointers[index].IsDown && !(PointerBefore(index)?.IsDown ?? false);

    /// <summary>Its way since the last frame, in pixels.</summary>
    public static Vector2 MovementOf(int index) =>
        PointerBefore(index) is { } before ? Pointers[index].Position - before.Position : Vector2.Zero;

    public static void SetKey(Key key, bool down) => Held[(int)key] = down;

    /// <summary>Moves the mouse, and presses or releases its left button. The others are keys, and press nothing on the screen.</summary>
    public static void SetPointer(Vector2 position, bool down)
    {
        Pointers[0] = new Pointer { Position = position, IsDown = down };
        SetKey(Key.MouseLeft, down);
    }

    internal static void EndFrame()
    {
        Held.CopyTo(Before, 0);
        PointersBefore.Clear();
        PointersBefore.AddRange(Pointers);
        Wheel = default;
        Typed.Clear();
    }

    internal static void Reset()
    {
        Array.Clear(Held);
        Array.Clear(Before);
        Pointers.Clear();
        Pointers.Add(default);
        PointersBefore.Clear();
        wheelSteps = new();
        Wheel = default;
        IsTextWanted = false;
        Typed.Clear();
    }

    /// <summary>Fingers change their index when another one is lifted.</summary>
    static Pointer? PointerBefore(int index)
    {
        if (index < Pointers.Count)
        {
            foreach (var before in PointersBefore)
            {
                if (before.Id == Pointers[index].Id)
                {
                    return before;
                }
            }
        }

        return null;
    }
}
