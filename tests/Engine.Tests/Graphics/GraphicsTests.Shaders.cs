using System.Numerics;

namespace Veltrane.Engine.Tests;

public partial class GraphicsTests
{
    /// <summary>The value to set, then the colour of a grey-green picture at its middle.</summary>
    public static TheoryData<string, string, float, float, float, float> Looks =>
        new()
        {
            { "plain", "", 0, 0.2f, 0.8f, 0.4f },
            { "unit", "", 0, 0.2f, 0.8f, 0.4f },
            { "unit", "_DissolveBlend", 1, 0, 0, 0 },
            { "grey", "", 0, 0.575f, 0.575f, 0.575f },
            { "flat_fade", "", 0, 0.2f, 0.8f, 0.4f },
            { "effect", "_FxGlobalTransparency", 0.5f, 0.1f, 0.4f, 0.2f },
            { "hp_bar", "_Percent", 0.3f, 0, 0, 0 },
            { "word_transition", "_subIntense", 1, 0.2f, 0.8f, 0.4f },
            { "word_transition", "_subIntense", 0, 0, 0, 0 },
            { "sepia", "", 0, 0.621f, 0.529f, 0.4025f },
        };

    [Theory]
    [MemberData(nameof(Looks))]
    public void Shaders_do_what_their_properties_say(string shader, string property, float value, float red, float green, float blue)
    {
        var material = new Material(shader);
        if (property.Length > 0)
        {
            material.Set(property, value);
        }

        if (material.Has("DISSOLVE_ON"))
        {
            material.SetKeyword("DISSOLVE_ON", property.Length > 0);
        }

        Add(Vector2.Zero, new Vector2(100, 100), new Sprite(new Texture(1, 1, [51, 204, 102, 255]))).Material = material;

        AssertColor(new Color(red, green, blue), Frame(), 0, 0);
    }

    [Fact]
    public void Every_shader_compiles_with_and_without_clips()
    {
        var faults = new List<string>();
        EngineLog.Logged += Note;
        foreach (var shader in Shader.All)
        {
            var sprite = Add(Vector2.Zero, new Vector2(10, 10), White);
            sprite.Material = new Material(shader.Name);
            new SceneObject("Area") { SizeDelta = new Vector2(9, 9), LocalAngles = new Vector3(0, 0, 20) }.Attach(
                new Clipped { Material = sprite.Material }
            );
        }

        loop.RunFrame();
        EngineLog.Logged -= Note;

        Assert.Empty(faults);

        void Note(string message, string stack, EngineLogType type) => faults.Add(message);
    }

    [Fact]
    public void A_property_block_changes_one_renderer_only()
    {
        var shared = new Material("unit");
        var sprites = new[] { -50, 50 }.Select(x => Add(new Vector2(x, 0), new Vector2(50, 50), White)).ToArray();
        foreach (var sprite in sprites)
        {
            sprite.Material = shared;
        }

        sprites[0].Properties = new PropertyBlock();
        sprites[0].Properties!.Set(Material.ColorProperty, Red);
        sprites[0].Properties!.Set("_DissolveBlend", 0f);

        var screen = Frame();

        AssertColor(Red, screen, -50, 0);
        AssertColor(Color.White, screen, 50, 0);
    }

    [Fact]
    public void A_figure_fades_as_one_picture()
    {
        Add(Vector2.Zero, new Vector2(200, 100), White);
        var fading = new Material("flat_fade");
        Add(new Vector2(-20, 0), new Vector2(60, 60), White, Red.WithAlpha(0.5f)).Material = fading;
        Add(new Vector2(20, 0), new Vector2(60, 60), TwoRows(), Color.White.WithAlpha(0.5f)).Material = fading;

        var screen = Frame();

        // The second part covers the first where they meet, as if nothing were transparent.
        AssertColor(new Color(1, 0.5f, 0.5f), screen, -30, -15);
        AssertColor(new Color(0.5f, 0.5f, 1), screen, 0, -15);
        AssertColor(Color.White, screen, 80, 0);
    }

    [Fact]
    public void Pictures_shown_small_use_all_their_pixels()
    {
        // Red and blue lines, one pixel high: skipping rows would show one colour only.
        var pixels = new byte[64 * 64 * 4];
        for (var i = 0; i < pixels.Length; i += 4)
        {
            pixels[i + (i / 4 / 64 % 2 * 2)] = 255;
            pixels[i + 3] = 255;
        }

        Add(Vector2.Zero, new Vector2(16, 16), new Sprite(new Texture(64, 64, pixels)));

        AssertColor(new Color(0.5f, 0, 0.5f), Frame(), 0, 0);
    }

    [Fact]
    public void Effects_change_what_their_camera_and_earlier_ones_drew()
    {
        Add(new Vector2(-50, 0), new Vector2(50, 50), White, Blue);
        camera.Object.AddComponent<Sepia>();
        var above = new SceneObject("Above") { LocalPosition = new Vector3(0, 0, -100) }.AddComponent<Camera>();
        (above.Size, above.Order, above.Mask) = (camera.Size, 1, 1 << 5);
        Add(new Vector2(50, 0), new Vector2(50, 50), White, Blue).Object.Layer = 5;

        var screen = Frame();

        AssertColor(new Color(0.123f, 0.105f, 0.08f), screen, -50, 0);
        AssertColor(Blue, screen, 50, 0);
    }

    [Fact]
    public void Bloom_shines_over_edges_and_blurs_soften_them()
    {
        Add(Vector2.Zero, new Vector2(60, 60), White);
        var bloom = camera.Object.AddComponent<Bloom>();
        bloom.sepBlurSpread = 10;
        var shining = Frame();
        AssertColor(Color.White, shining, 0, 0);
        Assert.InRange(RedAt(shining, 33, 0), 5, 200);
        AssertColor(Color.Black, shining, 120, 0);

        bloom.Enabled = false;
        camera.Object.AddComponent<Blur>().blurSize = 20;
        Assert.InRange(RedAt(Frame(), 31, 0), 40, 200);
    }

    static int RedAt(Picture picture, int x, int y) =>
        picture.Pixels[((((picture.Height / 2) - y) * picture.Width) + (picture.Width / 2) + x) * 4];
}
