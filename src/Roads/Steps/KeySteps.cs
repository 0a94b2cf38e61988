/*
 * Feeds the keyboard through road.Hands: a step changes HeldKeys or Typed and then runs frames, in
 * which the game gets to see the change. Press lets go by itself, while HoldKey leaves its key
 * down until the set is cleared, by Release or by the next Press.
 */
namespace Veltrane.Roads;

public static class KeySteps
{
    [Step("presses a key (Escape, Enter, Tab, A, D1, F5), with another one held if two are named")]
    public static void Press(this Road road, Key key, Key second = Key.None)
    {
        road.Settle();
        // Keys go down one after the other, a frame apart: in Fill, LeftControl is already held
        // when A arrives.
        foreach (var held in (Key[])[key, second])
        {
            road.Hands.HeldKeys.Add(held);
            if (held != Key.None)
            {
                road.Frame();
            }
        }

        road.Hands.HeldKeys.Clear();
        road.Frame();
    }

    [Step("holds a key until `release`: LeftAlt names the keys of all buttons")]
    public static void HoldKey(this Road road, Key key)
    {
        road.Settle();
        road.Hands.HeldKeys.Add(key);
        road.Frame();
        road.Frame();
    }

    [Step("types into the field that has the caret")]
    public static void Type(this Road road, string text)
    {
        road.Until(static () => Things.Seen().Exists(static one => one.GetComponent<InputField>() is { IsEditing: true }), "a caret");
        road.Hands.Typed = text;
        road.Frame();
    }

    [Step("clicks a field and types in place of what it holds")]
    public static void Fill(this Road road, string field, string text)
    {
        // The click brings the caret that Type waits for; the old text must be selected and
        // deleted before typing, or it would stay.
        road.Click(field);
        road.Press(Key.LeftControl, Key.A);
        road.Press(Key.Backspace);
        road.Type(text);
    }
}
