/*
 * Runs the content and code checks, once over small samples with planted mistakes and once over
 * the repository's own content. A sample is a folder filled path by path, read back as a tree and
 * handed to the checks, whose findings carry a message, a file and a line. The planted mistakes
 * must be told, and the real content must yield no finding at all.
 */
namespace Veltrane.Packer.Tests;

public sealed class OwnContentTests
{
    [Fact]
    public void A_missing_table_is_a_mistake_and_hides_no_other()
    {
        using var sample = new SampleContent();
        var repository = ContentFolder.FindRepository(AppContext.BaseDirectory);
        var own = ContentTree.Read(Path.Combine(repository, "content"));
        // The real scripts fill the sample except for one table, which is thereby the missing one.
        foreach (var file in own.Files.Where(static file => file is { Extension: ".lua", Name: not "LUA_RECALL_TEMPLET" }))
        {
            sample[file.Path] = file.ReadText();
        }

        // Written after the copy, so that these texts win where the copy brought the same path.
        sample["tables/ab_script/LUA_SHIP_SKILL_TEMPLET.lua"] = "m_dicZVMShipSkillTempletByID = {}";
        sample["tables/ab_script/LUA_WAYS.lua"] =
            "rows = { { GuideShortCut = 'NO_BOSS', m_OpenTag = 'NOBODYS_EVENT' }, { m_ShortCutType = 'SHORTCUT_SHOP', m_ShortCut = 'TAB_MAIN,1' } }";
        sample["tables/ab_script/LUA_DESC_TEMPLET.lua"] =
            "m_dicZVCDescTempletByID = {\n{ m_UnitID = 1001, m_ResultWinDescc = 'SI_BC_RAIN_DESC' } }";
        sample["tables/ab_script/LUA_NEGOTIATE_SPEECH.lua"] = "m_NegoSpeech = { { m_UnitID = 1001 } }";
        // Both texts claim less or more than their buffs do: one buff also reaches somebody
        // outside the docks, the other passes over some of the enemy.
        sample["texts/weather.tsv"] =
            "SI_BC_RAIN_DESC\tThe people of the docks are slower.\t가\nSI_BC_HIGH_TIDE_DESC\tThe enemy is slower.\t가\n";

        var content = new CheckedContent(ContentTree.Read(sample.Root));
        List<Finding> told = [.. ContentCheck.Run(content), .. CodeCheck.Run(content, Path.Combine(repository, "src"))];
        var findings = told.ConvertAll(static one => one.Message);

        Assert.Contains("No edition has the tag NOBODYS_EVENT, and ClosedTags.tsv has no reason for it", findings);
        Assert.Contains(findings, static message => message.StartsWith("BC_RAIN also reaches ZVM_UNIT_MAREN, ", StringComparison.Ordinal));
        Assert.Contains(findings, static message => message.StartsWith("BC_HIGH_TIDE passes over ZVM_UNIT_", StringComparison.Ordinal));
        Assert.Contains("There is no table LUA_RECALL_TEMPLET.lua", findings);
        Assert.Contains(findings, static message => message.StartsWith("ZVM_UNIT_TOBIN has no speech bubbles", StringComparison.Ordinal));
        Assert.Contains(
            findings,
            static message => message.StartsWith("ZVM_UNIT_TOBIN says nothing in salary talks", StringComparison.Ordinal)
        );
        // Just one such finding may come, so a correct column that is reported as unread fails
        // here too.
        var misspelt = Assert.Single(told, static one => one.Message.StartsWith("Nobody reads ", StringComparison.Ordinal));
        Assert.Equal(("LUA_DESC_TEMPLET.lua", 2), (Path.GetFileName(misspelt.File), misspelt.Line));
        Assert.Contains("GuideShortCut leads nowhere: NO_BOSS", findings);
        Assert.DoesNotContain("m_ShortCut leads nowhere: TAB_MAIN,1", findings);
        Assert.Contains(
            findings,
            static message => message.Contains("Skill", StringComparison.Ordinal) && !message.StartsWith("There is no")
        );
    }

    [Theory]
    [InlineData("rows = {\n{ look = 'AB_FX_NOWHERE' } }")]
    [InlineData("rows = {} local looks = {\nNOWHERE = 'PUNCH' }\nfor look in pairs(looks) do rows[1] = { 'AB_FX_HIT_' .. look } end")]
    public void An_effect_that_a_table_names_in_vain_is_told_with_its_line(string table)
    {
        using var sample = new SampleContent();
        sample["tables/ab_script/LUA_LOOKS.lua"] = table;

        var findings = ContentCheck.Run(ContentTree.Read(sample.Root));

        var finding = Assert.Single(findings, static one => one.Message.StartsWith("There is no effect", StringComparison.Ordinal));
        Assert.Equal(("LUA_LOOKS.lua", 2), (Path.GetFileName(finding.File), finding.Line));
    }

    [Fact]
    public void The_content_has_no_mistakes()
    {
        World.Reset();
        var repository = ContentFolder.FindRepository(AppContext.BaseDirectory);
        var content = new CheckedContent(ContentTree.Read(Path.Combine(repository, "content")));

        List<Finding> findings = [.. ContentCheck.Run(content), .. CodeCheck.Run(content, Path.Combine(repository, "src"))];

        // The joined messages make a failure list what is wrong instead of a bare count.
        Assert.True(findings.Count == 0, string.Join('\n', findings));
        // A tree without assets could pass the check above for want of anything to examine.
        Assert.NotEmpty(content.Assets);
    }
}
