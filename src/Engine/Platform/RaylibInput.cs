using System.Numerics;
using Raylib_cs;

namespace Veltrane.Engine;

/// <summary>
/// Brings the devices' state into <see cref="Input"/>. The window library hands over composed text (Korean, Chinese, Japanese) once
/// it is chosen; what is still being composed shows only in the input method's own window.
/// </summary>
sealed class RaylibInput(Func<Vector2> screenSize)
{
    static readonly MouseButton[] Buttons = [MouseButton.Left, MouseButton.Right, MouseButton.Middle];

    static readonly PointerButton[] AllButtons = [PointerButton.Left, PointerButton.Right, PointerButton.Middle];

    static readonly (KeyboardKey Theirs, Key Ours)[] Keys = [.. Enum.GetValues<Key>().Where(static key => key is > Key.None and < Key.MouseLeft).Select(static key => (Translate(key), key))];

    public void Read()
    {
        ReadKeys();
        ReadText();
        ReadPointers();
        Input.Wheel = Raylib.GetMouseWheelMoveV();
    }

    static void ReadKeys()
    {
        foreach (var (theirs, ours) in Keys)
        {
            // A key that went down and up between two frames counts as down for one.
            Input.SetKey(ours, Raylib.IsKeyDown(theirs) || Raylib.IsKeyPressed(theirs));
        }

        Input.SetKey(Key.MouseBack, Raylib.IsMouseButtonDown(MouseButton.Side) || Raylib.IsMouseButtonPressed(MouseButton.Side));
        Input.SetKey(Key.MouseForward, Raylib.IsMouseButtonDown(MouseButton.Extra) || Raylib.IsMouseButtonPressed(MouseButton.Extra));
    }

    static void ReadText()
    {
        Span<char> typed = stackalloc char[2];
        for (var code = Raylib.GetCharPressed(); code > 0; code = Raylib.GetCharPressed())
        {
            if (System.Text.Rune.TryCreate(code, out var rune))
            {
                foreach (var letter in typed[..rune.EncodeToUtf16(typed)])
                {
                    Input.Typed.Add(letter);
                }
            }
        }
    }

    void ReadPointers()
    {
        // On desktops a finger arrives as the mouse: the window library tells no more.
        var held = Input.Pointers[0];
        var button = held.IsDown && IsDown(held.Button) ? held.Button : Array.Find(AllButtons, IsDown);
        Input.SetPointer(Flip(Raylib.GetMousePosition()), IsDown(button), button);
    }

    static bool IsDown(PointerButton button) => Raylib.IsMouseButtonDown(Buttons[(int)button]) || Raylib.IsMouseButtonPressed(Buttons[(int)button]);

    Vector2 Flip(Vector2 point) => new(point.X, screenSize().Y - point.Y);

    static KeyboardKey Translate(Key key) => key switch
    {
        >= Key.A and <= Key.Z => KeyboardKey.A + (key - Key.A),
        >= Key.D0 and <= Key.D9 => KeyboardKey.Zero + (key - Key.D0),
        >= Key.F1 and <= Key.F12 => KeyboardKey.F1 + (key - Key.F1),
        >= Key.Keypad0 and <= Key.Keypad9 => KeyboardKey.Kp0 + (key - Key.Keypad0),
        Key.KeypadEnter => KeyboardKey.KpEnter,
        Key.KeypadPlus => KeyboardKey.KpAdd,
        Key.KeypadMinus => KeyboardKey.KpSubtract,
        Key.KeypadMultiply => KeyboardKey.KpMultiply,
        Key.KeypadDivide => KeyboardKey.KpDivide,
        Key.KeypadPeriod => KeyboardKey.KpDecimal,
        Key.Quote => KeyboardKey.Apostrophe,
        _ => Enum.Parse<KeyboardKey>(key.ToString()),
    };
}
