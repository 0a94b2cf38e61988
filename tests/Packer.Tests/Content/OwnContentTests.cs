namespace Veltrane.Packer.Tests;

public sealed class OwnContentTests
{
    [Fact]
    public void The_content_has_no_mistakes()
    {
        World.Reset();
        var repository = ContentFolder.FindRepository(AppContext.BaseDirectory);
        var content = new CheckedContent(ContentTree.Read(Path.Combine(repository, "content")));

        List<Finding> findings = [.. ContentCheck.Run(content), .. CodeCheck.Run(content, Path.Combine(repository, "src"))];

        Assert.True(findings.Count == 0, string.Join('\n', findings));
        Assert.NotEmpty(content.Assets);
    }
}
