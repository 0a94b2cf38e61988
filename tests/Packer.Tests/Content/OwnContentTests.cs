namespace Veltrane.Packer.Tests;

public sealed class OwnContentTests
{
    [Fact]
    public void A_missing_table_is_a_mistake_and_hides_no_other()
    {
        using var sample = new SampleContent();
        var own = ContentTree.Read(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        foreach (var file in own.Files.Where(static file => file is { Extension: ".lua", Name: not "LUA_RECALL_TEMPLET" }))
        {
            sample[file.Path] = file.ReadText();
        }

        sample["tables/ab_script/LUA_SHIP_SKILL_TEMPLET.lua"] = "m_dicZVMShipSkillTempletByID = {}";

        var findings = ContentCheck.Run(ContentTree.Read(sample.Root)).Select(static finding => finding.Message).ToList();

        Assert.Contains("There is no table LUA_RECALL_TEMPLET.lua", findings);
        Assert.Contains(
            findings,
            static message => message.Contains("Skill", StringComparison.Ordinal) && !message.StartsWith("There is no")
        );
    }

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
