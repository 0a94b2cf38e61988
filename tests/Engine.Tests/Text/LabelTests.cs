using System.Numerics;
using Veltrane.Engine;

namespace Veltrane.Engine.Tests;

public sealed class LabelTests : IDisposable
{
    readonly Label label = new() { Size = 20 };
    readonly SceneObject target = new("label") { SizeDelta = new Vector2(200, 100) };

    public LabelTests() => target.Attach(label);

    public void Dispose() => World.Reset();

    [Theory]
    [InlineData("<color=#FF0000>ab</color>", "ab")]
    [InlineData("<color=00000000>a<size=20>b</size></color>", "ab")]
    [InlineData("<COLOR=Red>ab</COLOR>", "ab")]
    [InlineData("<size=20>a</size><i></i>b", "ab")]
    [InlineData("<color=red>ab", "<color=red>ab")]
    [InlineData("ab</color>", "ab</color>")]
    [InlineData("<color=nocolour>ab</color>", "<color=nocolour>ab</color>")]
    [InlineData("<size=x>ab</size>", "<size=x>ab</size>")]
    [InlineData("a < b > c <", "a < b > c <")]
    [InlineData("<color=red>a<co<color=00000000>lor=red>b</color></color>", "a<color=red>b")]
    public void Tags_that_are_whole_take_no_room_and_all_others_are_text(string text, string shown)
    {
        label.Text = text;
        var width = label.PreferredWidth;
        label.RichText = false;
        label.Text = shown;

        Assert.Equal(label.PreferredWidth, width, 0.01f);
    }

    [Theory]
    [InlineData("한국어는 띄어쓰기에서만 줄을바꿉니다", "한국어는 |띄어쓰기에서만 |줄을바꿉니다")]
    [InlineData("中文文本可以在任何字符之间，换行", "中文文本可|以在任何字|符之间，换|行")]
    [InlineData("あいうえ「おかきくけこ", "あいうえ|「おかきく|けこ")]
    [InlineData("あいうえお。かきく", "あいうえ|お。かきく")]
    [InlineData("ขอแสดงความยินดีเพื่อน", "ขอแสดงความยินดี|เพื่อน")]
    [InlineData("two words\nand\n\na line", "two |words|and||a line")]
    [InlineData("unbreakableword", null)]
    public void Lines_end_where_the_language_allows_it(string text, string? lines)
    {
        label.Text = text;
        target.SizeDelta = new Vector2(
            text[0] is 't' or 'u' ? 60
                : text[0] is '한' ? 130
                : text[0] is 'ข' ? 150
                : 105,
            100
        );

        var found = new List<string>();
        for (var i = 0; i < label.Lines.Length; i++)
        {
            var end = i + 1 < label.Lines.Length ? label.Lines[i + 1].FirstCharacter : text.Length;
            found.Add(text[label.Lines[i].FirstCharacter..end].TrimEnd('\n'));
        }

        Assert.Equal(text.Replace("\n", "", StringComparison.Ordinal), string.Concat(found));
        if (lines is null)
        {
            Assert.True(found.Count > 1);
            return;
        }

        Assert.Equal(lines, string.Join('|', found));
    }

    [Fact]
    public void Preferred_sizes_answer_at_once_and_on_inactive_labels()
    {
        target.Hide();
        label.Text = "one two three four five six seven";
        var (width, line) = (label.PreferredWidth, label.Font?.GetLineHeight(20) ?? Font.Default.GetLineHeight(20));
        Assert.InRange(width, 201, 400);
        Assert.Equal(2 * line, label.PreferredHeight, 0.01f);

        target.SizeDelta = new Vector2(width, 10);
        Assert.Equal(line, label.PreferredHeight, 0.01f);

        label.SetText("one");
        Assert.InRange(label.PreferredWidth, 20, 60);
        Assert.Equal("one", label.Text);
    }

    [Fact]
    public void Characters_are_counted_in_the_raw_text()
    {
        label.Text = "ab<b>cd</b>\nef";
        var places = label.Characters;

        Assert.Equal(label.Text.Length + 1, places.Length);
        Assert.Equal(12, label.Lines[1].FirstCharacter);
        Assert.Equal(places[2].X, places[5].X);
        Assert.Equal(0, places[3].Width);
        Assert.Equal(-100, places[12].X);
        Assert.Equal(places[6].X + places[6].Width, places[11].X);
        Assert.Equal(50, label.Lines[0].Top);
        Assert.Equal(50 - label.Lines[0].Height, label.Lines[1].Top, 0.01f);
        Assert.True(label.Lines[0].Height < 50);
    }

    [Fact]
    public void What_does_not_fit_is_cut_or_ends_in_an_ellipsis()
    {
        target.SizeDelta = new Vector2(100, 60);
        label.Text = "one two three four five six seven eight";
        Assert.True(label.Lines.Length > 2);
        Assert.Equal(label.Text.Length, label.VisibleCharacterCount);

        label.Cut = true;
        Assert.Equal(2, label.Lines.Length);
        var cut = label.VisibleCharacterCount;
        Assert.InRange(cut, 8, label.Text.Length - 1);

        label.Ellipsis = true;
        Assert.InRange(label.VisibleCharacterCount, 8, cut);
    }

    [Fact]
    public void Texts_stay_right_when_the_glyph_pictures_start_over()
    {
        var list = new DrawList();
        var large = new SceneObject("large").AddComponent<Label>();
        label.Text = "■";
        label.Draw(list, Color.White);
        for (var size = 280; size < 400; size++)
        {
            (large.Size, large.Text) = (size, "MW@");
            large.Draw(list, Color.White);
        }

        for (var frame = 0; frame < 3; frame++)
        {
            World.Step(0.1f);
            list.Clear();
            label.Draw(list, Color.White);
            var texture = list.Commands[0].Texture;
            var middle = (list.Vertices[0].Uv + list.Vertices[2].Uv) / 2 * new Vector2(texture.Width, texture.Height);
            Assert.Equal(255, texture.Pixels![(((int)middle.Y * texture.Width) + (int)middle.X) * 4]);
        }
    }

    [Fact]
    public void Without_any_font_texts_take_room_and_show_nothing()
    {
        EngineLog.ToConsole = false;
        Font.UseFolders("/there/is/none");
        try
        {
            label.Text = "Text 한국어";
            var list = new DrawList();
            label.Draw(list, Color.White);
            Assert.Equal(0, list.VertexCount);
            Assert.InRange(label.PreferredWidth, 80, 160);
        }
        finally
        {
            Font.UseFolders(null);
            EngineLog.ToConsole = true;
        }

        Assert.True(Font.Default.TryGetAdvance('한', 20, FontStyle.Normal, out _));
    }

    [Fact]
    public void The_text_follows_the_edges_of_its_rectangle()
    {
        var list = new DrawList();
        (label.Text, label.Align) = ("1,284", TextAlign.LowerRight);
        label.Draw(list, Color.White);
        var before = list.Vertices[0].Position;
        target.SizeDelta += new Vector2(100, 40);
        list.Clear();
        label.Draw(list, Color.White);
        Assert.Equal(before + new Vector3(50, -20, 0), list.Vertices[0].Position);
    }

    [Fact]
    public void A_text_that_rests_costs_no_memory()
    {
        label.Text = "Texts that rest, 1,284";
        var list = new DrawList();
        Draw();
        Draw();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Draw();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        Assert.NotEqual(0, list.VertexCount);

        void Draw()
        {
            list.Clear();
            label.Draw(list, Color.White);
        }
    }
}
