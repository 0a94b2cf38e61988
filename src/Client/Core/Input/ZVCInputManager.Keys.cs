/*
 * Holds the default keys for screens and for battle, and the labels under which keys are shown.
 * The two tables are built once and shared; the frame code in ZVCInputManager walks them to find
 * which events a key stands for. Labels go the other way, from an event to its first key and then
 * to a text. The direction helpers build on IsHotkeyPressed, so they follow the bindings rather
 * than fixed keys.
 */
using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVCInputManager
{
    static readonly HotkeyBindings<HotkeyEventType> uiKeys = DefaultKeys();
    static readonly HotkeyBindings<InGamehotkeyEventType> battleKeys = DefaultBattleKeys();

    /// <summary>
    /// Looked up before the general rules in GetHotkeyString, for keys whose enum name would not do
    /// as a label. Several keys may share one, as both Enter keys do.
    /// </summary>
    static readonly Dictionary<Key, string> labels = new()
    {
        [Key.Backspace] = "BackSpace",
        [Key.Tab] = "Tab",
        [Key.Enter] = "\u23CE",
        [Key.KeypadEnter] = "\u23CE",
        [Key.Escape] = "Esc",
        [Key.Space] = "Space",
        [Key.KeypadPlus] = "+",
        [Key.Minus] = "-",
        [Key.KeypadMinus] = "-",
        [Key.Equal] = "=",
        [Key.LeftBracket] = "[",
        [Key.RightBracket] = "]",
        [Key.Up] = "↑",
        [Key.Down] = "↓",
        [Key.Right] = "→",
        [Key.Left] = "←",
        [Key.RightControl] = "RCtrl",
        [Key.LeftControl] = "Ctrl",
    };

    /// <summary>The label of the event's first key; empty without one.</summary>
    public string GetHotkeyString(HotkeyEventType type) => uiKeys.FirstKeyOf(type) is { } key ? GetHotkeyString(key) : "";

    /// <summary>
    /// Unit0 finds D4 and gives "4"; an event without a key, such as None, gives an empty text.
    /// </summary>
    public string GetHotkeyString(InGamehotkeyEventType type) => battleKeys.FirstKeyOf(type) is { } key ? GetHotkeyString(key) : "";

    public static string GetHotkeyString(Key keyCode)
    {
        if (labels.TryGetValue(keyCode, out var label))
        {
            return label;
        }

        switch (keyCode)
        {
            // Subtracting enum values gives a number: D7 - D0 is 7, shown as "7". This needs the
            // digits to stand in sequence in Key.
            case >= Key.D0 and <= Key.D9:
                return $"{keyCode - Key.D0}";
            case (>= Key.A and <= Key.Z) or (>= Key.F1 and <= Key.F12):
                return keyCode.ToString();
            default:
                // A key that is newly bound and shown needs an entry in labels, unless it is a
                // digit, a letter or F1 to F12.
                Log.Error($"Keycode {keyCode} not defined!");
                return "";
        }
    }

    /// <summary>Where the direction keys point; opposite ones cancel out.</summary>
    public static Vector2 GetMoveVector() =>
        new(Held(HotkeyEventType.Right) - Held(HotkeyEventType.Left), Held(HotkeyEventType.Up) - Held(HotkeyEventType.Down));

    /// <summary>The direction key that comes closest to the vector.</summary>
    public static HotkeyEventType GetDirection(Vector2 direction) =>
        MathF.Abs(direction.X) > MathF.Abs(direction.Y)
            ? (direction.X > 0 ? HotkeyEventType.Right : HotkeyEventType.Left)
            : (direction.Y > 0 ? HotkeyEventType.Up : HotkeyEventType.Down);

    /// <summary>
    /// Asks the engine directly, since hotkeys are silent while an input field is selected, which
    /// is when a chat line is typed. Space confirms elsewhere, but does not count here.
    /// </summary>
    public static bool IsChatSubmitEnter() => Engine.Input.IsPressed(Key.Enter) || Engine.Input.IsPressed(Key.KeypadEnter);

    /// <summary>
    /// Gives 1 however many keys of the event are held, so Right and D together are no faster than
    /// one of them. It is 0 while the player types.
    /// </summary>
    static float Held(HotkeyEventType eventType) => IsHotkeyPressed(eventType) ? 1 : 0;

    /// <summary>
    /// Order matters: the first key of an event supplies its label, so the arrows stand before the
    /// letters and the keypad. An event may have many keys, but a key bound twice throws in Add,
    /// and the class then fails to initialise.
    /// </summary>
    static HotkeyBindings<HotkeyEventType> DefaultKeys()
    {
        var keys = new HotkeyBindings<HotkeyEventType>();
        keys.Add(Key.Up, HotkeyEventType.Up);
        keys.Add(Key.Down, HotkeyEventType.Down);
        keys.Add(Key.Left, HotkeyEventType.Left);
        keys.Add(Key.Right, HotkeyEventType.Right);
        keys.Add(Key.W, HotkeyEventType.Up);
        keys.Add(Key.S, HotkeyEventType.Down);
        keys.Add(Key.A, HotkeyEventType.Left);
        keys.Add(Key.D, HotkeyEventType.Right);
        keys.Add(Key.Keypad8, HotkeyEventType.Up);
        keys.Add(Key.Keypad2, HotkeyEventType.Down);
        keys.Add(Key.Keypad4, HotkeyEventType.Left);
        keys.Add(Key.Keypad6, HotkeyEventType.Right);
        keys.Add(Key.Tab, HotkeyEventType.NextTab);
        keys.Add(Key.Enter, HotkeyEventType.Confirm);
        keys.Add(Key.KeypadEnter, HotkeyEventType.Confirm);
        keys.Add(Key.Space, HotkeyEventType.Confirm);
        keys.Add(Key.Keypad5, HotkeyEventType.Confirm);
        keys.Add(Key.F1, HotkeyEventType.Help);
        keys.Add(Key.LeftAlt, HotkeyEventType.ShowHotkey);
        keys.Add(Key.KeypadPlus, HotkeyEventType.Plus);
        keys.Add(Key.Minus, HotkeyEventType.Minus);
        keys.Add(Key.KeypadMinus, HotkeyEventType.Minus);
        keys.Add(Key.LeftControl, HotkeyEventType.Skip);
        keys.Add(Key.Escape, HotkeyEventType.Cancel);
        // After Escape, so that the label for Cancel stays "Esc".
        keys.Add(Key.MouseBack, HotkeyEventType.Cancel);
        keys.Add(Key.F12, HotkeyEventType.ScreenCapture);
        keys.Add(Key.M, HotkeyEventType.Mute);
        // The volume keys work through GlobalHotkeys.ProcessHold for as long as they are held.
        keys.Add(Key.LeftBracket, HotkeyEventType.MasterVolumeDown);
        keys.Add(Key.RightBracket, HotkeyEventType.MasterVolumeUp);
        // Equal is taken by the menu, so Plus has only its keypad key.
        keys.Add(Key.Equal, HotkeyEventType.HamburgerMenu);
        return keys;
    }

    /// <summary>The cards lie from right to left, so the numbers do too.</summary>
    static HotkeyBindings<InGamehotkeyEventType> DefaultBattleKeys()
    {
        // A table of its own, so a key may mean one thing here and another to the screens.
        var keys = new HotkeyBindings<InGamehotkeyEventType>();
        keys.Add(Key.D4, InGamehotkeyEventType.Unit0);
        keys.Add(Key.D3, InGamehotkeyEventType.Unit1);
        keys.Add(Key.D2, InGamehotkeyEventType.Unit2);
        keys.Add(Key.D1, InGamehotkeyEventType.Unit3);
        keys.Add(Key.D5, InGamehotkeyEventType.UnitAssist);
        keys.Add(Key.E, InGamehotkeyEventType.ShipSkill0);
        keys.Add(Key.R, InGamehotkeyEventType.ShipSkill1);
        // Tab is also NextTab for the screens. One press can raise both events, and consuming one
        // leaves the other in place.
        keys.Add(Key.Tab, InGamehotkeyEventType.Emoticon);
        return keys;
    }
}
