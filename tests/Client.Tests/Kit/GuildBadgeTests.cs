/*
 * Reads a badge id as four groups of three decimal digits, expects 1 for each part when the id has
 * nine or thirteen digits, and turns each badge into its id and back.
 */
namespace Veltrane.Client.Tests;

public sealed class GuildBadgeTests
{
    [Theory]
    [InlineData(12_003_045_006, 12, 3, 45, 6)]
    [InlineData(1_000_000_000, 1, 0, 0, 0)]
    [InlineData(999_999_999, 1, 1, 1, 1)]
    [InlineData(1_000_000_000_000, 1, 1, 1, 1)]
    public void An_id_holds_four_parts_or_means_the_first_of_each(long id, int frame, int frameColor, int mark, int markColor)
    {
        var badge = new GuildBadgeInfo(frame, frameColor, mark, markColor);
        Assert.Equal(badge, new GuildBadgeInfo(id));
        Assert.Equal(badge, new GuildBadgeInfo(badge.BadgeId));
    }
}
