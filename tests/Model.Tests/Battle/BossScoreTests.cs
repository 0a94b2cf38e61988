/*
 * Checks that BossScore pays 3000 times the share taken, adds 1000 plus 1000 times the time left
 * once that share reaches 1, then applies the bonus: 5000 * 1.1 = 5500.
 */
namespace Veltrane.Model.Tests;

public sealed class BossScoreTests
{
    [Theory]
    [InlineData(0, 0.9f, 0, 0)]
    [InlineData(0.5f, 0.9f, 0, 1500)]
    [InlineData(1, 0, 0, 4000)]
    [InlineData(1, 0.5f, 0, 4500)]
    [InlineData(1.2f, 1, 0.1f, 5500)] // the last blow may take more than was left
    [InlineData(1, 1, -2, 0)]
    public void Time_counts_only_once_the_boss_has_fallen(float taken, float left, float bonus, float points) =>
        Assert.Equal(points, new BossScore(1000, 3000, 1000) { Bonus = bonus }.Points(taken, left), 0.5f);
}
