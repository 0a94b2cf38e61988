using System.Numerics;

namespace Veltrane.Engine.Tests;

public sealed class InputFieldTests
{
    readonly InputField field = new();
    readonly Label label;
    readonly SceneObject button;
    readonly List<string> said = [];

    sealed class Button(List<string> said) : Component, IPointerClick
    {
        public void OnPointerClick(PointerEventData eventData) => said.Add("click");
    }

    public InputFieldTests()
    {
        World.Reset();
        App.SetClipboard("");
        var canvas = new SceneObject("canvas").AddComponent<Canvas>().Object;
        var box = Box("field", canvas, 0);
        label = Box("text", box, 0).AddComponent<Label>();
        field.Label = label;
        box.AddComponent<Image>();
        box.Attach(field);
        button = Box("button", canvas, 300);
        button.AddComponent<Image>();
        button.Attach(new Button(said));
        field.ValueChanged.Add(text => said.Add($"text {text}"));
        field.EditEnded.Add(text => said.Add($"end {text}"));
    }

    static SceneObject Box(string name, SceneObject parent, float x) =>
        new(name, parent) { SizeDelta = new Vector2(200, 40), AnchoredPosition = new Vector2(x, 0) };

    static void Frame()
    {
        World.Step(0.02f);
        World.EndFrame();
    }

    static void Press(float x, bool down)
    {
        Input.SetPointer(new Vector2(960 + x, 540), down);
        Frame();
    }

    static void Type(string text)
    {
        Input.Typed.AddRange(text);
        Frame();
    }

    static void Hit(params Key[] keys)
    {
        foreach (var key in keys)
        {
            Input.SetKey(key, true);
        }

        Frame();
        foreach (var key in keys)
        {
            Input.SetKey(key, false);
        }

        Frame();
    }

    [Fact]
    public void The_edit_ends_before_the_press_elsewhere_becomes_a_click()
    {
        Press(0, true);
        Press(0, false);
        Assert.True(field.IsEditing);
        Type("hi");

        // An input method hands over its last syllable with the press that ends the edit.
        Input.Typed.Add('한');
        Press(300, true);
        Press(300, false);
        Assert.Equal("text hi,text hi한,end hi한,click", string.Join(',', said));
        Assert.Null(Selection.Current);
    }

    [Fact]
    public void The_submit_key_is_still_pressed_when_the_edit_ends_and_the_field_opens_again()
    {
        var submitted = false;
        field.EditEnded.Add(() => submitted = Input.IsPressed(Key.Enter));
        field.Activate();
        Hit(Key.Enter);
        Assert.Equal((true, false), (submitted, field.IsEditing));

        field.Activate();
        Type("x");
        Assert.Equal("x", field.Text);
        button.Hide();
        field.Object.Hide();
        Assert.Equal((false, "end x"), (field.IsEditing, said[^1]));
    }

    /// <summary>An input method hands over its last syllable when it meets a key that is not its own, and both arrive in one frame.</summary>
    [Theory]
    [InlineData(Key.Left, "ab!한")]
    [InlineData(Key.A, "!")]
    public void What_a_key_completes_is_written_before_it_acts(Key key, string expected)
    {
        field.Activate();
        Type("ab");
        Input.Typed.Add('한');
        Hit(key == Key.A ? [Key.LeftControl, key] : [key]);
        Assert.Equal("ab한", field.Text);
        Type("!");
        Assert.Equal(expected, field.Text);
    }

    [Theory]
    [InlineData(InputKind.Any, 5, "abcdefg", "abcde")]
    [InlineData(InputKind.Any, 0, "a\tb😀\r\nc", "a b😀 c")]
    [InlineData(InputKind.Any, 2, "a😀", "a")]
    [InlineData(InputKind.Digits, 0, "1a2", "12")]
    [InlineData(InputKind.Alphanumeric, 0, "한a-2", "a2")]
    public void Only_characters_that_fit_get_in(InputKind kind, int limit, string typed, string expected)
    {
        (field.Kind, field.CharacterLimit) = (kind, limit);
        field.Activate();
        Type(typed);
        Assert.Equal(expected, field.Text);
    }

    [Fact]
    public void The_validator_sees_every_typed_character_and_may_change_it()
    {
        field.Validator = static (text, place, c) =>
            c == 'x' ? '\0'
            : place == 0 ? char.ToUpperInvariant(c)
            : c;
        field.Activate();
        Type("xoxo");
        Assert.Equal("Oo", field.Text);
    }

    [Fact]
    public void Keys_move_select_copy_and_delete()
    {
        field.Text = "one two";
        Assert.Equal("text one two", Assert.Single(said));
        field.Activate();
        Hit(Key.LeftShift, Key.LeftControl, Key.Left);
        Hit(Key.LeftControl, Key.X);
        Assert.Equal(("one ", "two"), (field.Text, App.GetClipboard()));

        Hit(Key.Home);
        Hit(Key.LeftControl, Key.V);
        Hit(Key.Delete);
        Hit(Key.Backspace);
        Assert.Equal("twne ", field.Text);

        Hit(Key.LeftControl, Key.A);
        Type("new");
        Assert.Equal("new", field.Text);
        Hit(Key.Escape);
        Assert.Equal(("one two", false), (field.Text, field.IsEditing));
    }

    [Fact]
    public void A_long_text_moves_with_the_caret_and_a_password_shows_dots()
    {
        field.Activate();
        Type(new string('w', 60) + "end");
        Assert.EndsWith("wend", label.Text, StringComparison.Ordinal);
        Assert.True(label.PreferredWidth <= 201);
        Hit(Key.Home);
        Assert.StartsWith("www", label.Text, StringComparison.Ordinal);

        field.Text = "secret";
        field.Kind = InputKind.Password;
        Assert.Equal("••••••", label.Text);
        Hit(Key.LeftControl, Key.A);
        Hit(Key.LeftControl, Key.C);
        Assert.Equal("", App.GetClipboard());
    }

    [Fact]
    public void Several_lines_scroll_with_the_caret()
    {
        field.MultiLine = true;
        label.Cut = true;
        field.Activate();
        Type("a");
        for (var i = 0; i < 4; i++)
        {
            Hit(Key.Enter);
            Type("b");
        }

        Assert.Equal(("a\nb\nb\nb\nb", "b"), (field.Text, label.Text));
        for (var i = 0; i < 4; i++)
        {
            Hit(Key.Up);
        }

        Hit(Key.Down);
        Type("c");
        Assert.Equal("a\nbc\nb\nb\nb", field.Text);

        field.Text = "\nb";
        Hit(Key.Up);
        Hit(Key.Home);
        Type("a");
        Assert.Equal("a\nb", field.Text);
    }

    [Fact]
    public void A_press_puts_the_caret_between_the_nearest_characters()
    {
        field.Text = "wide";
        Press(-99, true);
        Press(-99, false);
        Type("a");
        Press(90, true);
        Press(90, false);
        Type("b");
        Assert.Equal("awideb", field.Text);

        Press(-99, true);
        Press(90, true);
        Press(90, false);
        Type("c");
        Assert.Equal("c", field.Text);
    }
}
