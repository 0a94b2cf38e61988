namespace Veltrane.Engine.Tests;

public class WheelTests
{
    public WheelTests() => World.Reset();

    /// <param name="wheel">What it tells in each frame.</param>
    /// <param name="steps">By which a counter goes on.</param>
    /// <param name="flicks">By which a scene does.</param>
    [Theory]
    // An ordinary wheel: each of its steps, however fast they follow each other, and as one where a frame brings several.
    [InlineData(new float[] { -1, 0, -1, -1, 0, 0, 1 }, new[] { -1, 0, -1, -1, 0, 0, 1 }, 4)]
    [InlineData(new float[] { 3, 0 }, new[] { 1, 0 }, 1)]
    // Two fingers: parts that may well add up to whole steps, and a frame without any.
    [InlineData(new[] { -0.2f, -0.7f, -0.5f, -2, 0, -1, -0.25f, -0.1f }, new[] { -1, 0, -1, -1, 0, -1, 0, 0 }, 1)]
    [InlineData(new[] { 1, 0.4f, 0.4f, 0.4f }, new[] { 1, 0, 0, 1 }, 1)]
    public void Counters_go_by_whole_steps_and_scenes_by_flicks(float[] wheel, int[] steps, int flicks)
    {
        // The second time after a rest.
        for (var time = 0; time < 2; time++)
        {
            var (counted, begun) = (new List<int>(), 0);
            foreach (var movement in wheel)
            {
                Input.Wheel = new(0, movement);
                counted.Add(Input.WheelStep);
                begun += movement != 0 && Input.HasWheelBegun ? 1 : 0;
                Stage.Frame();
            }

            Assert.Equal(steps, counted);
            Assert.Equal(flicks, begun);
            Stage.Frames(20);
        }
    }

    [Fact]
    public void A_long_frame_does_not_end_a_flick()
    {
        Input.Wheel = new(0, -0.5f);
        Stage.Frame(1);
        Input.Wheel = new(0, -0.5f);
        Stage.Frame();
        Assert.False(Input.HasWheelBegun);
    }
}
