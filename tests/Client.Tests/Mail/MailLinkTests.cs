namespace Veltrane.Client.Tests;

public class MailLinkTests
{
    [Theory]
    [InlineData("https://example.org/a,", "https://example.org/a,")]
    [InlineData("<color=info>HTTP://example.org</color>", "HTTP://example.org")]
    [InlineData("www.example.org", "http://www.example.org")]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("/usr/bin/www.sh", null)]
    [InlineData("https://", null)]
    [InlineData("", null)]
    public void Only_web_addresses_are_links(string word, string? link) => Assert.Equal(link, ZVCPopupMail.LinkOf(word));
}
