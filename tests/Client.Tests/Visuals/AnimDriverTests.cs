/*
 * Steps the animation driver by hand over a figure that is built from loaded skeleton data. The
 * constructor gives the component its data before the driver receives the figure; each test then
 * plays a movement and alternates updates with queries.
 */
namespace Veltrane.Client.Tests;

/// <summary>A figure of the game, stepped by hand.</summary>
public sealed class AnimDriverTests : IDisposable
{
    const float Step = 0.1f;

    readonly UiStage stage = new();
    readonly SceneObject figure = new("Figure");
    readonly ZVCAnimSpine driver = new();

    public AnimDriverTests()
    {
        figure.AddComponent<SkeletonAnimation>().Data = AssetSource.Load<SkeletonData>("ab_unit_maren", "MAREN");
        driver.SetAnimObj(figure);
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Every_moment_of_a_movement_comes_once()
    {
        driver.Play("WIN", bLoop: false);
        var (starts, hits) = (0, 0);
        // The cap of 30 steps, or 3 seconds, keeps a movement without an end from hanging the
        // test. Moments are queried before the update, as 0 would otherwise be passed unseen; 0.25
        // falls between two steps.
        for (var i = 0; i < 30 && !driver.m_bAnimationEnd; i++)
        {
            starts += driver.EventTimer(0) ? 1 : 0;
            hits += driver.EventTimer(0.25f) ? 1 : 0;
            driver.Update(Step);
        }

        Assert.Equal((1, 1), (starts, hits));
    }

    [Fact]
    public void A_loop_starts_again_after_its_end_has_been_seen()
    {
        driver.Play("WALK", bLoop: true);
        while (!driver.m_bAnimationEnd)
        {
            driver.Update(Step);
        }

        // The first update after the end begins the loop anew and the second moves on, so the time
        // is small again.
        driver.Update(Step);
        driver.Update(Step);

        Assert.InRange(driver.GetAnimTimeNow(), 0, 0.3f);
        Assert.Equal("WALK", driver.GetAnimName());
    }
}
