/*
 * Checks the trackers that move a float or a vector to a target over a given time, and the curves
 * that shape the way. SetTracking sets target, duration and curve, and each Update adds elapsed
 * time, after which the value, the delta and the running flag can be read.
 */
namespace Veltrane.Model.Tests;

public class TrackingTests
{
    [Fact]
    public void A_value_runs_to_its_target_and_shows_its_end_once()
    {
        var value = new ZVMTrackingFloat();
        value.SetTracking(10, 1, TRACKING_DATA_TYPE.TDT_NORMAL);
        var seen = new List<(float, bool)>();
        for (var i = 0; i < 5; i++)
        {
            value.Update(0.25f);
            seen.Add((value.GetNowValue(), value.IsTracking()));
        }

        // The fourth update lands exactly on the duration and still counts as tracking, so a
        // caller sees the end value once before the flag drops.
        Assert.Equal([(2.5f, true), (5, true), (7.5f, true), (10, true), (10, false)], seen);
        // A duration of zero leaves the value at 10 and starts nothing.
        value.SetTracking(20, 0, TRACKING_DATA_TYPE.TDT_NORMAL);
        value.Update(1);
        Assert.Equal((10, false), (value.GetNowValue(), value.IsTracking()));
    }

    /// <summary>
    /// The last argument of TrackRatio acts as the power here: 0.5^3 is 0.125, and its mirror 1 -
    /// 0.5^3 is 0.875. BACK_OUT passes 1 on its way, so a ratio is not bound to 0 to 1.
    /// </summary>
    [Theory]
    [InlineData(TRACKING_DATA_TYPE.TDT_FASTER, 0.5f, 0.125f)]
    [InlineData(TRACKING_DATA_TYPE.TDT_SLOWER, 0.5f, 0.875f)]
    [InlineData(TRACKING_DATA_TYPE.TDT_SIN, 1.8f, 1f)]
    [InlineData(TRACKING_DATA_TYPE.TDT_SIN_PLUS, 0.9f, 0.5f)]
    [InlineData(TRACKING_DATA_TYPE.TDT_SIN_PLUS_FAST4, 0.225f, 1f)]
    [InlineData(TRACKING_DATA_TYPE.TDT_BACK_OUT, 0.6f, 1.09935f)]
    [InlineData(TRACKING_DATA_TYPE.TDT_BOUNCE_OUT, 0.5f, 0.765625f)]
    [InlineData(TRACKING_DATA_TYPE.TDT_BOUNCE_OUT, 1f, 1f)]
    [InlineData(TRACKING_DATA_TYPE.TDT_INVALID, 0.3f, 0.3f)]
    public void Curves(TRACKING_DATA_TYPE type, float time, float ratio) =>
        Assert.Equal(ratio, ZVMTrackingFloat.TrackRatio(type, time, 1, 3), 0.0001f);

    [Fact]
    public void A_paused_vector_goes_on_where_it_stopped()
    {
        var value = new ZVMTrackingVector3();
        value.SetTracking(4, 8, 0, 1, TRACKING_DATA_TYPE.TDT_NORMAL);
        value.Update(0.25f);
        value.SetPause(true);
        value.Update(10);
        Assert.True(value.IsTracking());
        value.SetPause(false);
        value.Update(0.25f);
        Assert.Equal((new ZVMVector3(2, 4, 0), new ZVMVector3(1, 2, 0)), (value.GetNowValue(), value.GetDelta()));
        // This step passes the duration instead of meeting it, so value and flag reach their end
        // in the same update.
        value.Update(5);
        Assert.Equal((new ZVMVector3(4, 8, 0), false), (value.GetNowValue(), value.IsTracking()));
    }
}
