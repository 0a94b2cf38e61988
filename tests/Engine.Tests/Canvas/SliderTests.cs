using System.Numerics;

namespace Veltrane.Engine.Tests;

public class SliderTests
{
    readonly Stage stage = new();

    [Fact]
    public void Every_different_value_is_told_whoever_sets_it()
    {
        var slider = stage.Box("slider", new Rect(0, 0, 200, 20)).AddComponent<Slider>();
        var told = new List<float>();
        slider.ValueChanged.Add(told.Add);
        slider.Max = 10;
        slider.Value = 5;
        slider.Value = 5;
        slider.Value = 20;
        slider.Max = 8;
        Assert.Equal([5, 10, 8], told);

        Stage.Mouse(50, 10, down: true);
        Stage.Mouse(51, 10, down: true);
        Stage.Mouse(500, 10, down: true);
        Stage.Mouse(500, 10, down: false);
        Assert.Equal([5, 10, 8, 2, 2.04f, 8], told.Select(static value => MathF.Round(value, 3)));
        slider.AcceptsInput = false;
        Stage.Click(50, 10);
        Assert.Equal(8, slider.Value);
    }
}
