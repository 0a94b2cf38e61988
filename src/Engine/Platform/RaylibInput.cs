using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Veltrane.Engine;

/// <summary>
/// Brings the devices' state into <see cref="Input"/>. The window library hands over composed text (Korean, Chinese, Japanese) once
/// it is chosen; what is still being composed shows only in the input method's own window.
/// </summary>
sealed class RaylibInput(Func<Vector2> screenSize)
{
    static readonly MouseButton[] Buttons = [MouseButton.Left, MouseButton.Right, MouseButton.Middle, MouseButton.Side, MouseButton.Extra];

    static readonly (KeyboardKey Theirs, Key Ours)[] Keys =
    [
        .. Enum.GetValues<Key>().Where(static key => key is > Key.None and < Key.MouseLeft).Select(static key => (Translate(key), key)),
    ];

    /// <summary>Of two fingers on a Mac: the library counts ten points of their way as a step, and a step of ours moves a list by some seventy.</summary>
    const float StepsOfTenPoints = 0.15f;

    /// <summary>In seconds. On Linux an input method, asked about the next key, only then hands over the last syllable: some milliseconds later.</summary>
    const double LongestAnswer = 0.015;

    readonly HashSet<KeyboardKey> tapped = [];
    readonly HashSet<MouseButton> clicked = [];
    Vector2 wheel;
    bool isEqualHeld;
    bool isPlus;

    /// <summary>Until then the frame waits for the text that a key completes, so that the text field sees both at once.</summary>
    public double AnswerDue { get; private set; }

    /// <summary>
    /// To be called after every look at the window's events: the library forgets with the next one what was typed, scrolled and
    /// clicked since the last.
    /// </summary>
    /// <param name="hasPress">The left button has gone down since the last look, and may be up again.</param>
    public void Collect(double now, bool hasPress)
    {
        if (hasPress)
        {
            clicked.Add(MouseButton.Left);
        }

        for (var key = Raylib.GetKeyPressed(); key > 0; key = Raylib.GetKeyPressed())
        {
            tapped.Add((KeyboardKey)key);
            AnswerDue = Input.IsTextWanted && OperatingSystem.IsLinux() ? now + LongestAnswer : 0;
        }

        CollectClicks();
        var turn = Raylib.GetMouseWheelMoveV();
        wheel += OperatingSystem.IsMacOS() ? new(StepsOnMac(turn.X), StepsOnMac(turn.Y)) : turn;
        ReadText();
    }

    public void CollectClicks()
    {
        foreach (var button in Buttons.AsSpan())
        {
            if (Raylib.IsMouseButtonPressed(button))
            {
                clicked.Add(button);
            }
        }
    }

    /// <summary>Brings the frame's input to the game. What went down and up since the last frame counts as down for this one.</summary>
    public void Read()
    {
        foreach (var (theirs, ours) in Keys)
        {
            Input.SetKey(ours, Raylib.IsKeyDown(theirs) || tapped.Contains(theirs));
        }

        Input.IsCommandHeld =
            OperatingSystem.IsMacOS() && (Raylib.IsKeyDown(KeyboardKey.LeftSuper) || Raylib.IsKeyDown(KeyboardKey.RightSuper));
        ReadPlus();
        Input.SetKey(Key.MouseRight, IsDown(MouseButton.Right));
        Input.SetKey(Key.MouseMiddle, IsDown(MouseButton.Middle));
        Input.SetKey(Key.MouseBack, IsDown(MouseButton.Side));
        Input.SetKey(Key.MouseForward, IsDown(MouseButton.Extra));
        // A button that goes down again has been up in between, and the game sees that first.
        var isAgain = clicked.Contains(MouseButton.Left) && Input.IsHeld(Key.MouseLeft);
        // On desktops a finger arrives as the mouse: the window library tells no more.
        Input.SetPointer(Flip(Raylib.GetMousePosition() * RaylibPlatform.PixelsOfPoint), IsDown(MouseButton.Left) && !isAgain);
        Input.Wheel = wheel;
        wheel = default;
        tapped.Clear();
        clicked.Clear();
        if (isAgain)
        {
            clicked.Add(MouseButton.Left);
        }
    }

    /// <summary>Without a number pad, plus is "=" with Shift. What the key means is settled as it goes down.</summary>
    void ReadPlus()
    {
        var isHeld = Input.IsHeld(Key.Equal);
        isPlus = isHeld && (isEqualHeld ? isPlus : Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift));
        isEqualHeld = isHeld;
        if (isPlus)
        {
            Input.SetKey(Key.Equal, false);
            Input.SetKey(Key.KeypadPlus, true);
        }
    }

    /// <summary>There the wheel of a mouse tells less than a step while it turns slowly.</summary>
    static float StepsOnMac(float turn) =>
        MacEvents.IsWheelPrecise ? turn * StepsOfTenPoints : MathF.CopySign(MathF.Ceiling(MathF.Abs(turn)), turn);

    void ReadText()
    {
        Span<char> typed = stackalloc char[2];
        for (var code = Raylib.GetCharPressed(); code > 0; code = Raylib.GetCharPressed())
        {
            AnswerDue = 0;
            if (Rune.TryCreate(code, out var rune))
            {
                foreach (var letter in typed[..rune.EncodeToUtf16(typed)])
                {
                    Input.Typed.Add(letter);
                }
            }
        }
    }

    bool IsDown(MouseButton button) => Raylib.IsMouseButtonDown(button) || clicked.Contains(button);

    Vector2 Flip(Vector2 point) => new(point.X, screenSize().Y - point.Y);

    static KeyboardKey Translate(Key key) =>
        key switch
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
