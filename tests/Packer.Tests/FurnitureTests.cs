namespace Veltrane.Packer.Tests;

public sealed class FurnitureTests : IDisposable
{
    readonly SampleContent sample = new();

    public void Dispose() => sample.Dispose();

    [Theory]
    [InlineData("", "")]
    [InlineData("""<Seat at="50 50" height="45"/>""", "STOOL_BEFORE STOOL_TURNED_BEFORE")]
    public void What_is_nearer_than_the_seat_is_a_picture_of_its_own(string seat, string before)
    {
        sample["places/furniture/STOOL.xml"] = $"""
            <Furniture name="Stool" cells="1 1">{seat}
              <box c="#FF0000" at="10 10 0" size="80 80 45"/><box c="#00FF00" at="10 10 45" size="80 8 40"/>
            </Furniture>
            """;

        var files = new Furnishings(sample.Root).Bundles().Single(static bundle => bundle.Name == "fnc_stool").Files();

        Assert.Equal(
            before,
            string.Join(
                ' ',
                files
                    .Select(static file => file.Name[..file.Name.IndexOf('.')])
                    .Where(static name => name.EndsWith("BEFORE", StringComparison.Ordinal))
            )
        );
    }

    [Fact]
    public void Each_movement_has_its_own_pictures()
    {
        sample["places/furniture/BELL.xml"] = """
            <Furniture name="Bell" cells="1 1"><Movement name="REST" time="0.1"/><Movement name="RING" time="0.4"/>
              <box c="#FF0000" at="10 10 0" size="80 80 45"/><box c="#00FF00" at="40 40 45" size="20 20 20" in="RING" during="0 0.5"/>
            </Furniture>
            """;

        var files = new Furnishings(sample.Root).Bundles().Single(static bundle => bundle.Name == "fnc_bell").Files().ToList();

        byte[] Moment(int number) => files.Single(file => file.Name.StartsWith($"BELL_{number}.", StringComparison.Ordinal)).Read();
        Assert.Equal([true, false, false, true, true], Enumerable.Range(0, 5).Select(i => Moment(i).AsSpan().SequenceEqual(Moment(0))));
    }

    [Theory]
    [InlineData("<cone/>", "There is no solid cone")]
    [InlineData("<box size=\"1 2\"/>", "should be 3 numbers")]
    [InlineData("<ball c=\"mauve\"/>", "There is no colour mauve")]
    [InlineData("<g id=\"loop\"><loop/></g><loop/>", "loop is drawn within itself")]
    public void Mistakes_name_file_and_line(string solid, string message)
    {
        sample["places/furniture/STOOL.xml"] = $"<Furniture cells=\"1 1\">\n{solid}\n</Furniture>";

        List<Mistake> found = [];
        foreach (var bundle in new Furnishings(sample.Root).Bundles(found.Add))
        {
            bundle.Files();
        }

        Assert.Contains(
            found,
            mistake =>
                mistake.File.EndsWith("STOOL.xml", StringComparison.Ordinal)
                && mistake.Line == 2
                && mistake.Message.Contains(message, StringComparison.Ordinal)
        );
    }

    [Theory]
    [InlineData("<STOOL/>", "It needs a place")]
    [InlineData("<STOOL at=\"1 x\"/>", "should be 2 numbers")]
    public void Themes_tell_what_stands_nowhere(string piece, string message)
    {
        sample["places/furniture/themes/BAR.xml"] = $"<Theme id=\"1\" cells=\"4 4\">\n{piece}\n</Theme>";

        Assert.Contains(
            new Furnishings(sample.Root).Mistakes,
            mistake => mistake.Line == 2 && mistake.Message.Contains(message, StringComparison.Ordinal)
        );
    }
}
