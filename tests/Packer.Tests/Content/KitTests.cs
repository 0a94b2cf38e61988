/*
 * Makes single widgets of the kit from a line of markup and works them with a simulated pointer
 * and keyboard. Make parses the markup, creates the object under a canvas and lets one frame pass;
 * Click and Frame then drive the static World and Input, and the test reads the widget's state.
 * The constructor and Dispose reset World around each test, because it is shared by the whole
 * process.
 */
using System.Numerics;

namespace Veltrane.Packer.Tests;

/// <summary>The kit's widgets in the player's hands: the layouts have wired them right.</summary>
public sealed class KitTests : IDisposable
{
    readonly SceneObject canvas;

    public KitTests()
    {
        World.Reset();
        // Without a home for the client's types, markup that names one of its components could not
        // be resolved.
        ComponentTypes.AddHome(typeof(Client.StartOptions).Assembly);
        Drawings.Register();
        var content = new ContentFolder(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        var picture = new Sprite(Texture.White);
        // Each sprite is answered with one white picture; other assets come from the real content
        // folder.
        AssetSource.Loader = (bundle, asset, type) => type == typeof(Sprite) ? picture : content.Load(bundle, asset, type);
        canvas = new SceneObject("Canvas");
        canvas.AddComponent<Canvas>();
        canvas.Attach(new CanvasScaler());
    }

    public void Dispose()
    {
        AssetSource.Loader = null;
        World.Reset();
    }

    [Fact]
    public void A_dropdown_opens_and_takes_the_clicked_option()
    {
        var dropdown = Make("""<Use layout="DROPDOWN" options="one; two; three"/>""").GetComponent<Dropdown>()!;

        Click(dropdown.Object, Vector2.Zero);
        // The second click lands 124 below the dropdown's middle, in the list that the first one
        // opened, and has to hit the second option.
        Click(dropdown.Object, new Vector2(0, -32 - 8 - 56 - 28));

        Assert.Equal(("two", "two"), (dropdown.Chosen, dropdown.Caption!.Text));
        Assert.False(dropdown.List!.ActiveSelf);
    }

    [Fact]
    public void A_slider_follows_the_pointer()
    {
        var slider = Make("""<Use layout="SLIDER" max="10" value="2"/>""").GetComponent<Slider>()!;

        // A value of 2 out of 10 fills a fifth of the bar.
        Assert.Equal(0.2f, slider.Fill!.AnchorMax.X, 0.001f);
        Click(slider.Object, Vector2.Zero);

        // The click hits the middle of the bar, so the value is half of 10 and the handle sits at
        // 0.5.
        Assert.Equal(5, slider.Value, 0.05f);
        Assert.Equal(0.5f, slider.Handle!.AnchorMin.X, 0.01f);
    }

    [Fact]
    public void An_input_field_takes_the_keyboard_after_a_click()
    {
        var field = Make("""<Use layout="INPUT_SEARCH" hint="Search"/>""").GetComponent<InputField>()!;

        Click(field.Object, Vector2.Zero);
        // Typed after the click has run its frames, so the field already has the focus when the
        // next frame reads the key.
        Input.Typed.Add('a');
        Frame();

        Assert.Equal(("a", "a", false), (field.Text, field.Label!.Text, field.Placeholder!.Enabled));
    }

    [Fact]
    public void A_scrolled_list_grows_with_its_rows()
    {
        var rows = string.Concat(Enumerable.Repeat("""<Use layout="ROW_ENTRY"/>""", 10));
        var view = Make($"""<Use layout="SCROLL" spacing="10">{rows}</Use>""").GetComponent<ScrollView>()!;

        // Ten rows of 104 and the nine gaps between them make 1130; there is no gap after the last
        // row.
        Assert.Equal((10 * 104) + (9 * 10), view.Content!.Size.Y);
        Assert.Equal(1, view.VerticalPosition);
    }

    SceneObject Make(string xml)
    {
        var source = MarkupFile.Parse("TEST.xml", xml);
        var made = Layout.Read("kit", "TEST", source)!.Create(canvas);
        // Asked after Create, so that mistakes noted while the object is made count as well as
        // those from parsing.
        Assert.Empty(source.Mistakes);
        Frame();
        return made;
    }

    /// <summary>A press and a release at a distance from the object's middle.</summary>
    static void Click(SceneObject target, Vector2 distance)
    {
        // Local positions are taken from the middle of the screen, which fits direct children of
        // the canvas; a deeper object would need its parents' positions added.
        var position = (Screen.Size / 2) + new Vector2(target.LocalPosition.X, target.LocalPosition.Y) + distance;
        // The pointer first arrives with the button up, and the press and the release each get a
        // frame of their own, so that the widgets see both changes.
        foreach (var down in (ReadOnlySpan<bool>)[false, true, false])
        {
            Input.SetPointer(position, down);
            Frame();
        }
    }

    static void Frame()
    {
        World.Step(1 / 60f);
        World.EndFrame();
    }
}
