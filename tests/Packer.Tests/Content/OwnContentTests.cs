namespace Veltrane.Packer.Tests;

public sealed class OwnContentTests
{
    [Fact]
    public void The_content_has_no_mistakes()
    {
        World.Reset();
        var content = ContentTree.Read(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));

        var findings = ContentCheck.Run(content);

        Assert.True(findings.Count == 0, string.Join('\n', findings));
        Assert.NotEmpty(content.Bundles);
    }
}
