/*
 * Checks the clock of the animation driver on a unit created from its layout: moments, loops,
 * reduced update rates and restarts. The driver plays by name and moves with each Update, while
 * EventTimer tells whether a moment fell into the latest step. Quality and frame limit come from
 * the stage manager's options, so those tests set them before playing.
 */
namespace Veltrane.Client.Tests;

public sealed class AnimationDriverTests : IDisposable
{
    readonly ShellStage stage = new();
    readonly SceneObject unit;
    readonly ZVCAnimSpine driver = new();

    public AnimationDriverTests()
    {
        unit = AssetSource.Load<Layout>("AB_UNIT_MAREN", "AB_UNIT_MAREN")!.Create();
        driver.SetAnimObj(unit);
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Moments_are_met_once_and_loops_begin_anew_after_their_end_was_seen()
    {
        // A second and a bit at ten steps a second, with a moment at the start, one on a step and one between two.
        driver.Play("ATTACK", bLoop: true);
        // The length comes from the skeleton's own track once the movement plays, so the test
        // holds whatever the asset's duration is.
        var length = unit.GetComponentBelow<SkeletonAnimation>()!.State!.GetCurrent(0)!.AnimationEnd;
        var met = new int[3];
        // Counted once before the first update, or the moment at 0 would be missed.
        Count();
        while (!driver.m_bAnimationEnd)
        {
            driver.Update(0.1f);
            Count();
        }

        Assert.Equal([1, 1, 1], met);
        // The last step stops at the length itself and does not run past it.
        Assert.Equal(length, driver.m_AnimTimeNow, 3);

        driver.Update(0.1f);
        // The step after the end goes into the restart: the time is 0 and not 0.1.
        Assert.Equal((true, 0), (driver.m_bAnimStartThisFrame, driver.m_AnimTimeNow));

        void Count()
        {
            foreach (var (i, moment) in new[] { 0, 0.101f, 0.35f }.Index())
            {
                met[i] += driver.EventTimer(moment) ? 1 : 0;
            }
        }
    }

    [Theory]
    [InlineData(GraphicOptionAnimationQuality.Normal, GraphicOptionGameFrameLimit.Sixty, 0.1f)]
    [InlineData(GraphicOptionAnimationQuality.Normal, GraphicOptionGameFrameLimit.Thirty, 0.2f)]
    [InlineData(GraphicOptionAnimationQuality.High, GraphicOptionGameFrameLimit.Sixty, 0.2f)]
    public void Half_the_steps_take_the_same_time(GraphicOptionAnimationQuality quality, GraphicOptionGameFrameLimit limit, float afterTwo)
    {
        var options = stage.Manager.GetGameOptionData();
        (options.AnimationQuality, options.GameFrameLimit) = (quality, limit);
        driver.Play("ATTACK", bLoop: false);
        driver.Update(0.1f);
        driver.Update(0.1f);
        Assert.Equal(afterTwo, driver.GetAnimTimeNow(), 0.01f);
        driver.Update(0.1f);
        Assert.Equal(0.3f, driver.GetAnimTimeNow(), 0.01f);
    }

    [Fact]
    public void A_figure_that_comes_back_begins_its_movement_anew()
    {
        driver.Play("ATTACK", bLoop: false, fStartTime: 0.3f);
        // A start at 0.3 skips what lies before it, so the moment at 0.2 is not reported.
        Assert.Equal((0.3f, false), (driver.m_AnimTimeNow, driver.EventTimer(0.2f)));

        driver.SetShow(false);
        driver.Update(0.1f);
        driver.SetShow(true);
        // An update without time is enough to apply the restart; the time from before hiding is
        // gone.
        driver.Update(0);
        Assert.Equal(0, driver.m_AnimTimeNow, 0.01f);

        // One that the figure lacks changes nothing.
        driver.Play("JUGGLE", bLoop: false);
        Assert.Equal("ATTACK", driver.GetAnimName());
    }
}
