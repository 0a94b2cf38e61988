using System.Numerics;

namespace Veltrane.Engine.Tests;

public class ImageTests
{
    readonly Stage stage = new();
    readonly DrawList list = new();

    /// <summary>The drawn area in thousandths of a 200 x 100 rectangle.</summary>
    int Covered()
    {
        list.Clear();
        stage.Canvas.Draw(list, Color.White);
        var area = 0f;
        for (var i = 0; i < list.IndexCount; i += 3)
        {
            var (a, b, c) = (Corner(i), Corner(i + 1), Corner(i + 2));
            area += Vector3.Cross(b - a, c - a).Length() / 2;
        }

        return (int)MathF.Round(area / 20);

        Vector3 Corner(int index) => list.Vertices[list.Indices[index]].Position;
    }

    Image Picture(Sprite? sprite = null)
    {
        var image = stage.Box("picture", new Rect(0, 0, 200, 100)).GetComponent<Image>()!;
        image.Sprite = sprite;
        return image;
    }

    [Theory]
    [InlineData(FillMethod.LeftToRight, FillStart.Top, 0.25f, 250)]
    [InlineData(FillMethod.TopToBottom, FillStart.Top, 0.6f, 600)]
    [InlineData(FillMethod.Around, FillStart.Top, 0.25f, 250)]
    [InlineData(FillMethod.Around, FillStart.Left, 0.125f, 125)]
    [InlineData(FillMethod.Around, FillStart.Bottom, 1, 1000)]
    [InlineData(FillMethod.HalfTurn, FillStart.Bottom, 0.5f, 500)]
    [InlineData(FillMethod.HalfTurn, FillStart.Right, 1, 1000)]
    [InlineData(FillMethod.QuarterTurn, FillStart.Left, 0.5f, 500)]
    [InlineData(FillMethod.QuarterTurn, FillStart.Top, 1, 1000)]
    [InlineData(FillMethod.Around, FillStart.Top, 0, 0)]
    public void A_filled_image_covers_its_share(FillMethod method, FillStart start, float amount, int thousandths)
    {
        var image = Picture();
        (image.Type, image.FillMethod, image.FillStart, image.FillAmount) = (ImageType.Filled, method, start, amount);
        Assert.Equal(thousandths, Covered());
        image.FillClockwise = false;
        Assert.Equal(thousandths, Covered());
    }

    [Fact]
    public void A_sliced_image_keeps_its_borders_and_a_small_one_squeezes_them()
    {
        var image = Picture(new Sprite(new Texture(40, 40)) { Border = new Vector4(10, 10, 10, 10), Density = 2 });
        image.Type = ImageType.Sliced;
        Assert.Equal(1000, Covered());
        Assert.Equal([0, 5, 195, 200], Columns());
        image.Object.SizeDelta = new Vector2(6, 100);
        Covered();
        Assert.Equal([0, 3, 6], Columns());

        float[] Columns()
        {
            var left = image.Object.Position.X;
            return [.. list.Vertices.ToArray().Select(corner => MathF.Round(corner.Position.X - left, 2)).Distinct().Order()];
        }
    }

    [Fact]
    public void A_tiled_image_repeats_its_sprite_and_cuts_the_last_one()
    {
        var image = Picture(new Sprite(new Texture(80, 100)));
        image.Type = ImageType.Tiled;
        Assert.Equal(1000, Covered());
        Assert.Equal(3 * 4, list.VertexCount);
        Assert.Equal(0.5f, list.Vertices[^1].Uv.X);
    }

    [Fact]
    public void Only_opaque_parts_are_hit_where_that_is_wanted()
    {
        var image = Picture(new Sprite(new Texture(2, 1, [0, 0, 0, 20, 0, 0, 0, 200])));
        Assert.NotNull(PointerEvents.HitAt(new Vector2(50, 50)));
        image.HitAlpha = 0.5f;
        Assert.Null(PointerEvents.HitAt(new Vector2(50, 50)));
        Assert.NotNull(PointerEvents.HitAt(new Vector2(150, 50)));
    }
}
