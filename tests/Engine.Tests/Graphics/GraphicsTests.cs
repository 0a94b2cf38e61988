using System.Numerics;
using Raylib_cs;

namespace Veltrane.Engine.Tests;

/// <summary>Draws for real and looks at the pixels. One unit is one pixel, the origin in the middle.</summary>
public partial class GraphicsTests : IClassFixture<VirtualScreen>
{
    static readonly Color Red = new(1, 0, 0);
    static readonly Color Green = new(0, 1, 0);
    static readonly Color Blue = new(0, 0, 1);

    readonly Camera camera;
    readonly GameLoop loop;

    public GraphicsTests(VirtualScreen screen)
    {
        loop = screen.Begin();
        camera = new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -100) }.AddComponent<Camera>();
        camera.Size = VirtualScreen.Height / 2f;
        camera.ClearColor = Color.Black;
    }

    [Fact]
    public void Pictures_are_the_right_way_up_on_the_window_and_in_textures()
    {
        Add(new Vector2(0, 0), new Vector2(100, 100), TwoRows());
        var target = new RenderTexture(VirtualScreen.Width, VirtualScreen.Height);
        var second = new SceneObject("Second") { LocalPosition = new Vector3(0, 0, -100) }.AddComponent<Camera>();
        (second.Size, second.Target, second.Viewport) = (camera.Size, target, new Rect(0, 0, 1, 1));

        var screen = Frame();

        AssertColor(Red, screen, 0, 30);
        AssertColor(Blue, screen, 0, -30);
        var captured = Picture.Of(target)!;
        AssertColor(Red, captured, 0, 30);
        AssertColor(Blue, captured, 0, -30);
        Assert.Equal(0, captured.Pixels[3]);

        second.Enabled = false;
        Add(new Vector2(0, 0), new Vector2(VirtualScreen.Width, VirtualScreen.Height), new Sprite(target));
        AssertColor(Red, Frame(), 0, 30);
        target.Release();
    }

    [Fact]
    public void A_small_texture_shows_what_was_drawn_into_it_last()
    {
        var target = new RenderTexture(64, 64);
        var inner = new SceneObject("Inner") { LocalPosition = new Vector3(0, 0, -100) }.AddComponent<Camera>();
        (inner.Target, inner.Order, inner.Mask) = (target, camera.Order - 1, 0);
        Add(Vector2.Zero, new Vector2(100, 100), new Sprite(target));
        foreach (var color in new[] { Red, Green, Blue })
        {
            inner.ClearColor = color;
            AssertColor(color, Frame(), 0, 0);
        }

        target.Release();
    }

    /// <summary>Without a graphics card a picture is shown while the next one is made, and there may be none.</summary>
    [Fact]
    public void The_last_picture_before_a_pause_is_shown()
    {
        foreach (var color in new[] { Red, Green })
        {
            camera.ClearColor = color;
            loop.RunFrame();
        }

        for (var frame = 0; !VirtualScreen.Shows(Green); frame++)
        {
            Assert.True(frame < 1000, "The picture is never shown");
            loop.RunFrame(draws: false);
        }
    }

    [Fact]
    public void Blending_is_premultiplied_and_additive_where_asked()
    {
        Add(Vector2.Zero, new Vector2(200, 100), White, Red);
        Add(new Vector2(-50, 0), new Vector2(40, 40), White, Green.WithAlpha(0.5f));
        Add(new Vector2(50, 0), new Vector2(40, 40), White, Green.WithAlpha(0.5f)).Material = new Material(Shader.Plain)
        {
            Blend = BlendMode.Add,
        };
        Add(new Vector2(0, 0), new Vector2(40, 40), White, new Color(0.5f, 1, 1)).Material = new Material(Shader.Plain)
        {
            Blend = BlendMode.Multiply,
        };

        var screen = Frame();

        AssertColor(new Color(0.5f, 0.5f, 0), screen, -50, 0);
        AssertColor(new Color(1, 0.5f, 0), screen, 50, 0);
        AssertColor(new Color(0.5f, 0, 0), screen, 0, 0);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(45)]
    public void Clips_cut_upright_and_turned(float angle)
    {
        camera.ClearColor = Green;
        var area = new SceneObject("Area") { SizeDelta = new Vector2(100, 100), LocalAngles = new Vector3(0, 0, angle) };
        area.Attach(new Clipped());

        var screen = Frame();

        AssertColor(Red, screen, 0, 0);
        AssertColor(Red, screen, 45, 0);
        AssertColor(angle == 0 ? Red : Green, screen, 45, 45);
        AssertColor(angle == 0 ? Green : Red, screen, 60, 0);
        AssertColor(Green, screen, 80, 0);
    }

    [Fact]
    public void A_picture_cuts_with_its_own_shape_and_keeps_its_border()
    {
        // A 4 x 4 picture whose lower right corner is missing, with a border of one pixel.
        var pixels = Enumerable.Repeat((byte)255, 64).ToArray();
        pixels[^1] = pixels[^2] = pixels[^3] = pixels[^4] = 0;
        var shape = new Sprite(new Texture(4, 4, pixels) { Smooth = false }, new Rect(0, 0, 4, 4))
        {
            Border = new Vector4(1),
            Density = 0.1f,
        };
        new SceneObject("Area") { SizeDelta = new Vector2(100, 100) }.Attach(new Clipped { Shape = shape });

        var screen = Frame();

        AssertColor(Red, screen, 0, 0);
        AssertColor(Red, screen, -45, -45);
        AssertColor(Red, screen, 35, -45);
        AssertColor(Color.Black, screen, 45, -45);
    }

    [Fact]
    public void Lines_and_trails_follow_their_points_at_full_width()
    {
        var line = new SceneObject("Line").Attach(
            new LineRenderer
            {
                WidthMultiplier = 20,
                StartColor = Red,
                EndColor = Red,
            }
        );
        line.Points.AddRange([new Vector3(-100, 40, 0), new Vector3(0, 40, 0), new Vector3(0, -60, 0)]);
        var trail = new SceneObject("Trail") { LocalPosition = new Vector3(40, -50, 0) }.Attach(
            new TrailRenderer
            {
                Width = 20,
                Duration = 1e6f,
                Color = Blue,
            }
        );
        loop.RunFrame();
        trail.Object.LocalPosition = new Vector3(40, 60, 0);

        var screen = Frame();

        AssertColor(Red, screen, -50, 32);
        AssertColor(Red, screen, 8, 48);
        AssertColor(Red, screen, -8, -50);
        AssertColor(Color.Black, screen, -50, 20);
        Assert.InRange(
            screen.Pixels[((((VirtualScreen.Height / 2) - 50) * VirtualScreen.Width) + (VirtualScreen.Width / 2) + 40) * 4 + 2],
            200,
            255
        );
    }

    [Fact]
    public void A_camera_gives_a_picture_file_of_any_size()
    {
        Add(new Vector2(0, 45), new Vector2(VirtualScreen.Width, 90), White, Red);
        var file = Path.Combine(Path.GetTempPath(), $"veltrane-{Guid.NewGuid():N}", "thumbnail.png");
        try
        {
            Assert.True(Picture.OfCamera(camera, 80, 45)!.SavePng(file));

            using var saved = SkiaSharp.SKBitmap.Decode(file);
            Assert.Equal((80, 45), (saved.Width, saved.Height));
            Assert.Equal((SkiaSharp.SKColors.Red, SkiaSharp.SKColors.Black), (saved.GetPixel(40, 5), saved.GetPixel(40, 40)));
            Assert.Null(camera.Target);
        }
        finally
        {
            Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);
        }
    }

    /// <summary>Small ones share a texture, where nothing of a neighbour or of an earlier picture may show.</summary>
    [Fact]
    public void Pictures_of_all_shapes_come_and_go_without_traces()
    {
        for (var round = 0; round < 4; round++)
        {
            var color = round % 2 == 0 ? Red : Green;
            var shown = new List<SpriteRenderer>();
            foreach (var (width, height, x) in new[] { (20, 20, -100), (2100, 20, -50), (60, 300, 0), (16, 16, 50), (1, 1, 100) })
            {
                shown.Add(Add(new Vector2(x, 0), new Vector2(30, 30), Filled(width, height, color)));
            }

            var screen = Frame();
            foreach (var sprite in shown)
            {
                var x = (int)sprite.Object.Position.X;
                AssertColor(color, screen, x - 13, 13);
                AssertColor(color, screen, x + 13, -13);
                App.Graphics.Release(sprite.Sprite!.Texture);
                sprite.Object.DestroyNow();
            }
        }
    }

    [Fact]
    public void A_large_picture_that_is_mostly_clear_loses_nothing()
    {
        var pixels = new uint[1000 * 1000];
        for (var y = 0; y < 300; y++)
        {
            pixels.AsSpan(y * 1000, 300).Fill(Red.ToPremultiplied());
            pixels.AsSpan(((999 - y) * 1000) + 700, 300).Fill(Green.ToPremultiplied());
        }

        var bytes = System.Runtime.InteropServices.MemoryMarshal.AsBytes(pixels.AsSpan()).ToArray();
        Add(Vector2.Zero, new Vector2(100, 100), new Sprite(new Texture(1000, 1000, bytes)));

        var screen = Frame();
        foreach (var (color, x, y) in new[] { (Red, -47, 47), (Red, -23, 23), (Green, 47, -47), (Green, 23, -23), (Color.Black, 40, 40) })
        {
            AssertColor(color, screen, x, y);
        }
    }

    /// <summary>One pixel differs a little, or it would count as a plain area.</summary>
    static Sprite Filled(int width, int height, Color color)
    {
        var pixels = new byte[width * height * 4];
        System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(pixels.AsSpan()).Fill(color.ToPremultiplied());
        pixels[pixels.Length / 2] ^= 1;
        return new Sprite(new Texture(width, height, pixels));
    }

    [Fact]
    public void The_smallest_window_still_draws()
    {
        camera.Object.AddComponent<Bloom>();
        camera.Object.AddComponent<Blur>();
        Add(Vector2.Zero, new Vector2(100, 100), White, Red);

        Screen.SetWindow(Vector2.One, fullScreen: false);
        Resize(static size => size.X < 100);
        Assert.Equal(Screen.Width * Screen.Height * 4, Frame().Pixels.Length);

        Screen.SetWindow(new Vector2(VirtualScreen.Width, VirtualScreen.Height), fullScreen: false);
        Resize(static size => size == new Vector2(VirtualScreen.Width, VirtualScreen.Height));
        AssertColor(Red, Frame(), 0, 0);
    }

    [Fact]
    public void A_window_still_fills_the_screen_once_frames_wait_for_the_monitor()
    {
        Screen.SetWindow(Vector2.One, fullScreen: true);
        Resize(static size => size == Screen.Resolution);
        Assert.True(Raylib.IsWindowFullscreen());

        Screen.SetWindow(new Vector2(VirtualScreen.Width, VirtualScreen.Height), fullScreen: false);
        Resize(static size => size == new Vector2(VirtualScreen.Width, VirtualScreen.Height));
    }

    /// <summary>Touch screens and touch pads let the button go down and up at once, or up only with the next tap.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Every_tap_counts(bool first, bool second)
    {
        var (taps, isDown) = (0, false);
        for (var frame = 0; frame < 15; frame++)
        {
            if (frame % 3 == 0)
            {
                VirtualScreen.Press(first, second);
            }

            loop.RunFrame();
            taps += Input.IsHeld(Key.MouseLeft) && !isDown ? 1 : 0;
            isDown = Input.IsHeld(Key.MouseLeft);
        }

        VirtualScreen.Press(false);
        loop.RunFrame();
        Assert.Equal(5, taps);
    }

    /// <summary>The window manager takes its time.</summary>
    void Resize(Func<Vector2, bool> isThere)
    {
        App.FrameRate = 100;
        for (var frame = 0; !isThere(Screen.Size); frame++)
        {
            Assert.True(frame < 12_000, $"The window stays at {Screen.Size}");
            loop.RunFrame();
        }

        App.FrameRate = 0;
    }

    static Sprite White { get; } = new(Texture.White);

    static Sprite TwoRows() => new(new Texture(1, 2, [255, 0, 0, 255, 0, 0, 255, 255]) { Smooth = false });

    static SpriteRenderer Add(Vector2 at, Vector2 size, Sprite sprite, Color? color = null)
    {
        var place = new SceneObject("Sprite") { LocalPosition = new Vector3(at, 0) };
        place.LocalScale = new Vector3(size / sprite.Area.Size * sprite.PixelsPerUnit, 1);
        return place.Attach(new SpriteRenderer { Sprite = sprite, Color = color ?? Color.White });
    }

    Picture Frame()
    {
        Picture? taken = null;
        Picture.RequestScreen(picture => taken = picture);
        loop.RunFrame();
        return taken!;
    }

    static void AssertColor(Color wanted, Picture picture, int x, int y)
    {
        var at = (((picture.Height / 2) - y) * picture.Width) + (picture.Width / 2) + x;
        var pixel = picture.Pixels.AsSpan(at * 4, 3);
        var far = Math.Max(
            Math.Abs(pixel[0] - (wanted.R * 255)),
            Math.Max(Math.Abs(pixel[1] - (wanted.G * 255)), Math.Abs(pixel[2] - (wanted.B * 255)))
        );
        Assert.True(far < 4, $"{wanted} wanted at {x}, {y}, found {pixel[0]} {pixel[1]} {pixel[2]}");
    }

    /// <summary>A large red area, cut by the object's rectangle.</summary>
    sealed class Clipped : Drawable
    {
        public Sprite? Shape { get; init; }

        public override void Draw(DrawList list, in Color tint)
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            Object.GetWorldCorners(corners);
            list.PushClip(new Clip(corners[0], corners[1], corners[2], corners[3]) { Shape = Shape });
            var quad = list.AddQuads(1, Texture.White, Material);
            for (var i = 0; i < 4; i++)
            {
                quad[i] = new Vertex(new Vector3(i is 0 or 1 ? -150 : 150, i is 0 or 3 ? -85 : 85, 0), default, Red.ToPremultiplied());
            }

            list.PopClip();
        }
    }
}
