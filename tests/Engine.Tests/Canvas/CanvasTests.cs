using System.Numerics;

namespace Veltrane.Engine.Tests;

public class CanvasTests
{
    readonly Stage stage = new();

    static readonly List<string> Drawn = [];

    public CanvasTests() => Drawn.Clear();

    /// <summary>Any thing of the world.</summary>
    sealed class Thing : Drawable
    {
        public bool Fails;

        public override void Draw(DrawList list, in Color tint)
        {
            if (Fails)
            {
                throw new InvalidOperationException("on purpose");
            }

            Drawn.Add($"{Name} {tint.A:0.##}");
        }
    }

    static SceneObject Place(string name, SceneObject parent)
    {
        var place = new SceneObject(name, parent);
        place.AddComponent<Thing>();
        return place;
    }

    [Fact]
    public void What_stands_below_a_canvas_is_drawn_in_tree_order_with_the_opacity_of_its_groups()
    {
        var a = Place("a", stage.Root);
        a.AddComponent<OpacityGroup>().Alpha = 0.5f;
        Place("a1", a).AddComponent<OpacityGroup>().Alpha = 0.5f;
        Place("a2", a).GetComponent<Thing>()!.SortingOrder = -5;
        Place("broken", stage.Root).GetComponent<Thing>()!.Fails = true;
        Place("hidden", stage.Root).Hide();
        Place("off", stage.Root).GetComponent<Thing>()!.Enabled = false;
        Place("b", stage.Root);
        stage.Canvas.Draw(new DrawList(), Color.White);
        Assert.Equal(["a 0.5", "a1 0.25", "a2 0.5", "b 1"], Drawn);
    }

    [Fact]
    public void An_inner_canvas_with_its_own_order_leaves_the_tree_but_still_fades_and_is_cut_with_it()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        stage.Canvas.Camera = camera;
        var window = stage.Area("window", new Rect(0, 0, 100, 100));
        window.AddComponent<OpacityGroup>().Alpha = 0.5f;
        window.AddComponent<Mask>();
        var inner = new SceneObject("inner", window).AddComponent<Canvas>();
        inner.OverrideSorting = true;
        inner.SortingOrder = 1;
        stage.Box("picture", new Rect(0, 0, 50, 50), Place("first", inner.Object));
        Place("last", stage.Root);
        camera.Render();
        Assert.Equal(["last 1", "first 0.5"], Drawn);

        var list = new DrawList();
        inner.Draw(list, Color.White);
        Assert.Equal(0, list.Commands[0].Clip);
    }

    [Fact]
    public void A_mask_cuts_what_stands_below_it_and_may_hide_its_own_picture()
    {
        var sprite = new Sprite(new Texture(4, 4));
        var window = stage.Box("window", new Rect(0, 0, 100, 100));
        window.GetComponent<Image>()!.Sprite = sprite;
        var mask = window.AddComponent<Mask>();
        stage.Box("inside", new Rect(50, 50, 100, 100), window);
        var list = new DrawList();
        stage.Canvas.Draw(list, Color.White);
        Assert.Equal([-1, 0], list.Commands.ToArray().Select(static command => command.Clip));
        Assert.Null(list.Clips[0].Shape);

        (mask.ByPicture, mask.ShowPicture) = (true, false);
        list.Clear();
        stage.Canvas.Draw(list, Color.White);
        Assert.Equal([0], list.Commands.ToArray().Select(static command => command.Clip));
        Assert.Same(sprite, list.Clips[0].Shape);
    }

    [Theory]
    [InlineData(1280, 720, 1, 1920, 1080, 2 / 3f)]
    [InlineData(2560, 1080, 1, 2560, 1080, 1)]
    [InlineData(1024, 768, 0, 1920, 1440, 0.5333f)]
    public void The_canvas_fills_the_window_and_its_camera_shows_just_that(
        int width,
        int height,
        float match,
        float wide,
        float high,
        float factor
    )
    {
        stage.Canvas.Camera = new SceneObject("camera").AddComponent<Camera>();
        var inner = stage.Box("inner", new Rect(0, 0, 100, 100));
        stage.Root.GetComponent<CanvasScaler>()!.MatchHeight = match;
        Screen.Size = new Vector2(width, height);
        Stage.Frame();
        Assert.Equal((wide, high), (MathF.Round(stage.Root.Size.X), MathF.Round(stage.Root.Size.Y)));
        Assert.Equal(factor, stage.Canvas.ScaleFactor, 0.001f);

        // The same place with and without the camera.
        foreach (var camera in new[] { stage.Canvas.Camera, null })
        {
            stage.Canvas.Camera = camera;
            Assert.True(ScreenPoints.TryToLocal(inner, new Vector2(50, 25) * factor, camera, out var local));
            Assert.Equal(50, local.X, 0.01f);
            Assert.Equal(25, local.Y, 0.01f);
            Assert.Same(inner, PointerEvents.HitAt(new Vector2(99, 99) * factor));
            Assert.Null(PointerEvents.HitAt(new Vector2(102, 50) * factor));
        }
    }

    [Fact]
    public void Moved_recoloured_and_resized_pictures_are_drawn_anew()
    {
        var image = stage.Box("picture", new Rect(0, 0, 100, 100)).GetComponent<Image>()!;
        var list = new DrawList();
        Assert.Equal((new Vector3(-960, -540, 0), uint.MaxValue), First());
        image.Object.AnchoredPosition = new Vector2(10, 0);
        Assert.Equal((new Vector3(-950, -540, 0), uint.MaxValue), First());
        image.Color = Color.Black;
        Assert.Equal((new Vector3(-950, -540, 0), 0xFF000000), First());
        image.Object.Pivot = Vector2.One;
        Assert.Equal((new Vector3(-1050, -640, 0), 0xFF000000), First());

        (Vector3, uint) First()
        {
            list.Clear();
            stage.Canvas.Draw(list, Color.White);
            return (list.Vertices[0].Position, list.Vertices[0].Color);
        }
    }
}
