/*
 * Searches the screens' XML files for colours written as numbers and lists them by file.
 */
using System.Text.RegularExpressions;

namespace Veltrane.Packer.Tests;

public sealed class LookTests
{
    [Fact]
    public void Screens_take_their_colours_from_the_palette()
    {
        var screens = Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content", "screens");

        // Finds # with six or eight capital hex digits, such as #1A2B3C or #1A2B3C80; seven digits
        // don't match.
        var strays = Directory
            .GetFiles(screens, "*.xml", SearchOption.AllDirectories)
            .SelectMany(static file =>
                Regex.Matches(File.ReadAllText(file), @"#[0-9A-F]{6}([0-9A-F]{2})?\b").Select(color => $"{Path.GetFileName(file)} {color}")
            )
            .ToList();

        Assert.True(strays.Count == 0, $"Write a name of Palette.cs, or add one there, for: {string.Join(", ", strays)}");
    }
}
