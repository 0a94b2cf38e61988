/*
 * Checks two ways to draw a random value: RateLottery, whose rates are shares of 10000 with a
 * default for the rest, and RatioLottery, whose weights count relative to their sum. Draw replaces
 * the random source of the thread with a list of known numbers, so each expected string shows
 * which number falls into which case. Dispose puts the previous source back.
 */
namespace Veltrane.Model.Tests;

public sealed class LotteryTests : IDisposable
{
    readonly Random _before = RandomGenerator.PerThreadRandom.Instance;

    public void Dispose() => RandomGenerator.PerThreadRandom.Instance = _before;

    [Fact]
    public void A_rate_lottery_gives_the_open_share_to_the_default()
    {
        var lottery = new RateLottery<string>("none");
        Assert.Equal([new(10000, 10000, "none")], lottery.Cases);
        lottery.AddCase((2500, "a"), (0, "never"), (500, "b"), (100, "a"));
        // The cases follow one another: a has 0 to 2499, b 2500 to 2999, a again 3000 to 3099, and
        // the default everything above. A rate of 0 covers no number.
        Assert.Equal("a a b b a none none", Draw(lottery.Decide, 0, 2499, 2500, 2999, 3000, 3100, 9999));
        Assert.True(lottery.TryGetRatePercent("a", out var percent));
        // The rate comes from the first case of a; the later 100 is not added, which would give
        // 26.
        Assert.Equal(25, percent);
        Assert.Equal("a (25.00%)", lottery.Cases.First().ToString());
        Assert.False(lottery.HasValue("never") || lottery.HasValue("none"));

        // 3100 and 6901 make 10001, one too many, while 6900 below fills the range exactly and
        // leaves the default no share.
        var error = Assert.Throws<InvalidOperationException>(() => lottery.AddCase(6901, "c"));
        Assert.Equal("rate value overflow. current:3100 add:6901", error.Message);
        // Adding int.MaxValue must not wrap around to a negative sum and slip past the limit.
        Assert.Throws<InvalidOperationException>(() => lottery.AddCase(int.MaxValue, "c"));
        lottery.AddCase(6900, "c");
        Assert.True(lottery.HasFullRate);
        Assert.False(lottery.TryGetRatePercent("none", out _));
    }

    [Fact]
    public void A_ratio_lottery_draws_by_weight()
    {
        var lottery = new RatioLottery<string>();
        // A weight of 0 is accepted but leaves the total at 0, so there is nothing to draw and
        // Decide throws.
        lottery.AddCase(0, "never");
        Assert.Equal(
            "[RatioLottery] pick failed. randomValue:0 totalRatio:0",
            Assert.Throws<InvalidOperationException>(() => lottery.Decide()).Message
        );
        lottery.AddCase(1, "a");
        lottery.AddCase(3, "b");
        Assert.Equal("a b b b", Draw(lottery.Decide, 0, 1, 2, 3));
        // Enumeration lists the values in the order added, including the one that cannot be drawn.
        Assert.Equal(["never", "a", "b"], lottery);
        Assert.Throws<InvalidOperationException>(() => lottery.AddCase(-1, "c"));
    }

    static string Draw(Func<string> decide, params int[] draws)
    {
        RandomGenerator.PerThreadRandom.Instance = new KnownRandom(draws);
        return string.Join(' ', draws.Select(_ => decide()));
    }

    sealed class KnownRandom(int[] draws) : Random
    {
        int _next;

        /// <summary>
        /// Ignores the upper bound and hands out the next number. Each Decide must call this
        /// overload exactly once, or numbers and results no longer line up.
        /// </summary>
        public override int Next(int maxValue) => draws[_next++];
    }
}
