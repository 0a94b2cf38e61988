/*
 * Parses curves, colour settings and gradients from their short text forms and checks the values
 * between their keys, and the colours that hues give.
 */
namespace Veltrane.Engine.Tests;

public class CurveTests
{
    /// <summary>
    /// Keys may come in any order: "1:10 0:0 3:0" at 2 is half way from 10 to 0. Keys without a
    /// time spread over 0 to 1, so the 10 in "0 10 0" sits at 0.5. With "out", 8 × (1 - 0.5³) = 7.
    /// </summary>
    [Theory]
    [InlineData("0:0 1:10", -1, 0)]
    [InlineData("0:0 1:10", 0.3f, 3)]
    [InlineData("1:10 0:0 3:0", 2, 5)]
    [InlineData("smooth 0:0 1:10", 0.25f, 1.5625f)]
    [InlineData("0:4", 7, 4)]
    [InlineData("4", 0.5f, 4)]
    [InlineData("0 10 0", 0.75f, 5)]
    [InlineData("0 0.2:10 0", 0.6f, 5)]
    [InlineData("out 0 8", 0.5f, 7)]
    [InlineData("in 0 8", 0.5f, 1)]
    public void A_curve_runs_through_its_keys_and_holds_its_ends(string text, float time, float expected)
    {
        Assert.True(Curve.TryParse(text, out var curve));
        Assert.Equal(expected, curve.Evaluate(time), 0.0001f);
    }

    /// <summary>
    /// A list runs with the time, 0.25; ".." mixes by the seed, 0.75, and "any" picks by it. With
    /// both, red is 0.25 by time, then a quarter of that by seed: 0.0625.
    /// </summary>
    [Theory]
    [InlineData("#FF0000,0.5", 1, 0.5f)]
    [InlineData("#000000 #FF0000,0", 0.25f, 0.75f)]
    [InlineData("#000000..#FF0000", 0.75f, 1)]
    [InlineData("#000000 #FF0000..#000000 #000000", 0.0625f, 1)]
    [InlineData("any #000000 #FF0000", 0.75f, 1)]
    public void A_colour_setting_goes_by_the_time_or_by_the_seed_as_it_is_written(string text, float red, float alpha)
    {
        Assert.True(ColorSetting.TryParse(text, out var setting));
        Assert.Equal(new Color(red, 0, 0, alpha), setting.Evaluate(time: 0.25f, seed: 0.75f));
    }

    [Fact]
    public void A_gradient_mixes_colour_and_opacity_apart()
    {
        var gradient = new Gradient([(0, new Color(1, 0, 0)), (1, new Color(0, 0, 1))], [(0.5f, 1), (1, 0)]);
        Assert.Equal(new Color(0.5f, 0, 0.5f, 1), gradient.Evaluate(0.5f));
        // Opacity has keys of its own, at 0.5 and 1, so 0.75 lies half way between them.
        Assert.Equal(0.5f, gradient.Evaluate(0.75f).A);

        Assert.True(Gradient.TryParse("0:#FF0000 1:#FF0000,0", out var parsed));
        Assert.Equal(new Color(1, 0, 0, 0.5f), parsed.Evaluate(0.5f));
        Assert.False(Gradient.TryParse("0:red", out _));
    }

    [Theory]
    [InlineData(0, 1, 0, 0)]
    [InlineData(1 / 3f, 0, 1, 0)]
    [InlineData(2 / 3f, 0, 0, 1)]
    [InlineData(1 / 6f, 1, 1, 0)]
    public void Hues_run_around_the_circle(float hue, float red, float green, float blue)
    {
        var color = Color.FromHsv(hue, 1, 1);
        Assert.Equal((red, green, blue), (MathF.Round(color.R, 4), MathF.Round(color.G, 4), MathF.Round(color.B, 4)));
    }
}
