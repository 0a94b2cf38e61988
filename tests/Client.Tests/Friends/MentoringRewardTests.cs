/*
 * Checks a bar with steps at 1, 3 and 5: 2 lies midway, 1/3 + 1/6, and 7 stays full.
 */
namespace Veltrane.Client.Tests;

public class MentoringRewardTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1 / 3f)]
    [InlineData(2, 1 / 2f)]
    [InlineData(5, 1)]
    [InlineData(7, 1)]
    public void The_bar_gives_each_step_the_same_length(int graduates, float progress) =>
        Assert.Equal(progress, ZVCPopupFriendMentoringInviteReward.Progress([1, 3, 5], graduates), 0.001f);
}
