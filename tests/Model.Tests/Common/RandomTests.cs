/*
 * Checks the edges of the random helpers and that their generators belong to one thread.
 */
namespace Veltrane.Model.Tests;

public class RandomTests
{
    [Fact]
    public void Bounds_are_kept()
    {
        Assert.Equal(0, RandomGenerator.Next(0));
        Assert.Equal(5, ZVMRandom.Range(5, 5));
        // Inverted float bounds throw here, whereas ZVMRandom.Range in the loop below logs an
        // error and still returns a value between the two.
        Assert.Equal("[RandomGenerator] min:2 max:1", Assert.Throws<ArgumentException>(() => RandomGenerator.Range(2f, 1f)).Message);
        using var log = new LogLines();
        for (var i = 0; i < 1000; i++)
        {
            Assert.InRange(RandomGenerator.LongRandom(10, 20), 1, 19);
            Assert.InRange(ZVMRandom.LongRandom(), 0, long.MaxValue);
            Assert.InRange(ZVMRandom.Range(2f, 1f), 1f, 2f);
        }

        // Every pass of the loop logs this line again, so only the first is compared.
        Assert.Equal("ZVMRandom min(2) > max(1)", log.Errors[0]);
    }

    [Fact]
    public void Each_thread_has_its_own_generators()
    {
        Random? other = null;
        var thread = new Thread(() => other = PerThreadRandom.Instance);
        thread.Start();
        // Join guarantees that the other thread has stored its generator before it is compared.
        thread.Join();
        Assert.NotSame(PerThreadRandom.Instance, other);
        // The two PerThreadRandom classes keep separate generators even on the same thread.
        Assert.NotSame(PerThreadRandom.Instance, RandomGenerator.PerThreadRandom.Instance);
    }
}
