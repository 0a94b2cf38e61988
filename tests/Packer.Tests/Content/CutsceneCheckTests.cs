/*
 * Adds one cutscene full of unknown names to a copy of the repository's Lua files and checks that
 * ContentCheck finds them, in order and with their lines.
 */
namespace Veltrane.Packer.Tests;

public sealed class CutsceneCheckTests
{
    [Fact]
    public void What_a_cut_names_in_vain_is_told_with_its_line()
    {
        using var sample = new SampleContent();
        var own = ContentTree.Read(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        foreach (var file in own.Files.Where(static file => file.Extension == ".lua"))
        {
            sample[file.Path] = file.ReadText();
        }

        sample["tables/ab_script_cutscene/CUTSCENE_HOTEL_BELL.lua"] = """
            scene(41, "CUTSCENE_HOTEL_BELL")
            place "ATTIC"
            say("NOBODY L", "Hello", "안녕")
            jump "NOWHERE"
            film "Lost.mp4"
            """;

        // Findings about other files do not count here.
        var findings = ContentCheck.Run(ContentTree.Read(sample.Root)).Where(static one => one.File.EndsWith("HOTEL_BELL.lua"));

        Assert.Equal(
            [(2, "background"), (3, "character"), (4, "mark"), (5, "film")],
            findings.Select(static one => (one.Line, one.Message.Split(' ')[3]))
        );
    }
}
