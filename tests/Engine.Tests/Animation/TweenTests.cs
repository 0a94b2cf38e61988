/*
 * Runs tweens on scene objects in steps of 0.05 seconds and checks their values, their end
 * callbacks and how they are stopped, repeated and chained. The constructor resets the shared
 * World and makes a fresh target; Run steps the world and closes each frame. Most tests use a
 * linear ease so that the value half way can be worked out by hand, and count callbacks in ended.
 */
using System.Numerics;

namespace Veltrane.Engine.Tests;

public sealed class TweenTests
{
    readonly SceneObject target;
    /// <summary>
    /// Starts at 0 in every test, as xUnit makes a new instance for each.
    /// </summary>
    int ended;

    public TweenTests()
    {
        World.Reset();
        target = new SceneObject("target");
    }

    static void Run(float seconds)
    {
        for (var i = 0; i < MathF.Round(seconds * 20); i++)
        {
            World.Step(0.05f);
            World.EndFrame();
        }
    }

    [Fact]
    public void Starts_from_where_the_target_stands_after_the_delay()
    {
        var tween = target.TweenAnchoredX(10, 1).Eased(Ease.Linear).After(0.5f).Then(() => ended++);
        // Moved after the tween was made but before its delay is over, so it starts from 4: half
        // way to 10 is 7. Hiding the target does not hold it up.
        target.LocalPosition = new Vector3(4, 7, 0);
        Run(0.5f);
        target.Hide();
        Run(0.5f);
        Assert.Equal(7, target.LocalPosition.X, 0.01f);

        // The tween writes X alone, so a Y set meanwhile survives.
        target.LocalPosition = target.LocalPosition with { Y = 1 };
        Run(0.5f);
        Assert.Equal(new Vector3(10, 1, 0), target.LocalPosition);
        Assert.Equal((1, false), (ended, tween.IsRunning));
    }

    [Fact]
    public void Stopping_leaves_it_there_and_completing_jumps_to_the_end()
    {
        target.TweenScale(3, 1).Eased(Ease.Linear).Then(() => ended++);
        Run(0.5f);
        // Stopped half way from 1 to 3, the scale stays at 2 and the callback is not called.
        // Complete, below, does call it, without waiting for a frame.
        Tweens.Stop(target);
        Run(1);
        Assert.Equal((2, 0), (MathF.Round(target.LocalScale.X, 3), ended));

        target.TweenScale(5, 1).Then(() => ended++);
        Tweens.Complete(target);
        Assert.Equal((5, 1, false), (target.LocalScale.X, ended, Tweens.IsRunning(target)));
    }

    [Fact]
    public void A_destroyed_target_and_a_failing_callback_end_only_their_own_tween()
    {
        var other = new SceneObject("other");
        target.TweenScale(3, 0.2f).Then(() => ended++);
        var paused = target.TweenAnchoredX(3, 0.2f);
        paused.Pause();
        other.TweenScale(3, 0.1f).Then(static () => throw new InvalidOperationException("expected by the test"));
        // Adds 10 where the target's callback adds 1, so the sum tells which of them ran: 10 means
        // the destroyed target's did not, and the exception did not stop this one.
        other.TweenAnchoredX(3, 0.2f).Then(() => ended += 10);
        target.Destroy();
        EngineLog.ToConsole = false;
        Run(1);
        EngineLog.ToConsole = true;

        Assert.Equal((10, 3f, false), (ended, other.AnchoredPosition.X, paused.IsRunning));
    }

    [Fact]
    public void A_callback_may_start_the_same_again()
    {
        Again();
        Run(1.01f);
        // Five passes of 0.2 seconds fit into the 20 steps; the range allows for time lost at the
        // restarts.
        Assert.InRange(ended, 4, 5);

        void Again()
        {
            target.LocalPosition = Vector3.Zero;
            target
                .TweenAnchoredX(1, 0.2f)
                .Then(() =>
                {
                    ended++;
                    Again();
                });
        }
    }

    /// <summary>
    /// The number counts passes of 0.5 seconds, so there and back is two. -1 goes on without end:
    /// 10.25 seconds are 20 passes and half of a way there.
    /// </summary>
    [Theory]
    [InlineData(false, 2, 0.75f, 0.5f)]
    [InlineData(false, 2, 1, 1)]
    [InlineData(true, 2, 0.75f, 0.5f)]
    [InlineData(true, 2, 1, 0)]
    [InlineData(true, -1, 10.25f, 0.5f)]
    public void Passes_start_anew_or_go_back(bool back, int times, float after, float expected)
    {
        var tween = target.TweenAnchoredX(1, 0.5f).Eased(Ease.Linear);
        _ = back ? tween.ThereAndBack(times) : tween.Repeat(times);
        Run(after);
        Assert.Equal(expected, target.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void A_sequence_plays_its_steps_in_order_and_again()
    {
        var said = new List<string>();
        // A pass lasts 0.5 seconds: X and Y together for 0.2, a wait of 0.1, then X to 5 for 0.2.
        // Y ends first, at 0.1, so "y" comes before "x".
        Tweens
            .Sequence()
            .Call(() => said.Add("begin"))
            .Append(target.TweenAnchoredX(1, 0.2f).Then(() => said.Add("x")))
            .Join(target.TweenAnchoredY(1, 0.1f).Then(() => said.Add("y")))
            .Wait(0.1f)
            .Call(() => said.Add("waited"))
            .Append(target.TweenAnchoredX(5, 0.2f).Eased(Ease.Linear))
            .Repeat(2)
            .Then(() => said.Add("end"));
        // 0.4 is half way through the last step: 1 + 4 / 2 = 3.
        Run(0.4f);
        Assert.Equal(3, target.LocalPosition.X, 0.01f);
        Assert.Equal("begin y x waited", string.Join(' ', said));

        Run(0.2f);
        // 0.1 seconds into the second pass X is again between 0 and 1, so a repeat goes back to
        // where the first pass began, not on from 5.
        Assert.InRange(target.LocalPosition.X, 0.1f, 0.99f);
        Run(0.5f);
        Assert.Equal("begin y x waited begin y x waited end", string.Join(' ', said));
        Assert.Equal(5, target.LocalPosition.X);
    }

    [Fact]
    public void Shakes_and_punches_come_back_to_rest()
    {
        var far = 0f;
        target.LocalPosition = new Vector3(3, 4, 0);
        target.ShakePosition(0.5f, new Shake(30, 30));
        target.PunchScale(new Vector3(0.5f), 0.5f);
        for (var i = 0; i < 10; i++)
        {
            far = Math.Max(far, Vector3.Distance(target.LocalPosition, new Vector3(3, 4, 0)));
            Run(0.05f);
        }

        // 30 along both axes reaches at most about 42.4, the root of 30² + 30².
        Assert.InRange(far, 5, 43);
        Run(0.1f);
        Assert.Equal((new Vector3(3, 4, 0), Vector3.One), (target.LocalPosition, target.LocalScale));
    }

    [Fact]
    public void Turns_go_the_shorter_way()
    {
        target.LocalAngles = new Vector3(0, 0, 350);
        target.TweenAngles(new Vector3(0, 0, 10), 1).Eased(Ease.Linear);
        Run(0.25f);
        // From 350 over 360 to 10 is 20 degrees, of which a quarter is 5. The end is read as 10,
        // not 370.
        Assert.Equal(355, target.LocalAngles.Z, 0.1f);
        Run(1);
        Assert.Equal(10, target.LocalAngles.Z);
    }

    [Fact]
    public void A_counter_shows_digits_until_its_number_stands()
    {
        var label = target.AddComponent<Label>();
        label.TweenText("<b>12,345</b>", 0.4f, scrambleDigits: true);
        Run(0.1f);
        // Digits change, but the markup and the comma keep their places.
        Assert.Matches("^<b>[0-9]{2},[0-9]{3}</b>$", label.Text);
        Run(0.4f);
        Assert.Equal("<b>12,345</b>", label.Text);
    }

    [Fact]
    public void Every_ease_begins_at_0_and_ends_at_1()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Eases.Evaluate(ease, 0), 0.001f);
            Assert.Equal(1, Eases.Evaluate(ease, 1), 0.001f);
            var late = ease.ToString().StartsWith("Out", StringComparison.Ordinal);
            // Only eases whose name begins with Out are well past the middle at half time; the
            // margin of 0.01 keeps Linear's 0.5 out.
            Assert.Equal(late, Eases.Evaluate(ease, 0.5f) > 0.51f);
        }

        Assert.Equal(0.875f, Eases.Evaluate(Ease.OutCubic, 0.5f));
        Assert.InRange(Eases.Evaluate(Ease.OutBack, 0.6f), 1.05f, 1.11f);
        Assert.True(Eases.TryParse("out-cubic", out var parsed) && parsed == Ease.OutCubic);
    }

    [Fact]
    public void An_authored_tween_plays_with_its_object()
    {
        target.Hide();
        var tween = target.Attach(
            new TweenAnimation
            {
                Kind = TweenKind.Scale,
                To = new Vector3(2),
                Duration = 0.2f,
            }
        );
        Run(0.3f);
        // While its object is hidden an authored tween does not begin.
        Assert.Equal(1, target.LocalScale.X);

        target.Show();
        Run(0.3f);
        Assert.Equal((2, false), (target.LocalScale.X, tween.IsPlaying));

        tween.Restart();
        Run(0.1f);
        // Below 1.9 means that a restart goes from the first scale of 1 again, not from the 2 it
        // had reached.
        Assert.InRange(target.LocalScale.X, 1.1f, 1.9f);
    }
}
