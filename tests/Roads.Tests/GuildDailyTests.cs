namespace Veltrane.Roads.Tests;

/// <summary>The guild's daily life, where a road would have to wait for Monday or for other people.</summary>
public sealed class GuildDailyTests
{
    [Fact]
    public Task News_of_the_guild_waits_its_turn_and_the_banner_goes_when_all_is_told() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                var banner = ZVCPopupMessageGuild.Instance!;
                string[] news = ["Level up", "A new master", "Notice board"];
                foreach (var title in news)
                {
                    banner.Open(title, "", bIsGoodNews: true);
                }

                foreach (var title in news)
                {
                    road.Frames(1.5f);
                    Assert.Equal((true, title), (banner.IsOpen, banner.m_lbTitle.Text));
                    road.Frames(1.5f);
                }

                road.Frames(0.2f);
                Assert.False(banner.IsOpen);

                // Whoever closes it has heard enough.
                banner.Open(news[0], "", bIsGoodNews: true);
                banner.Open(news[1], "", bIsGoodNews: true);
                banner.Close();
                banner.Open(news[2], "", bIsGoodNews: false);
                road.Frames(0.2f);
                Assert.Equal(news[2], banner.m_lbTitle.Text);
                road.Frames(3.2f);
                Assert.False(banner.IsOpen);
            }
        );
}
