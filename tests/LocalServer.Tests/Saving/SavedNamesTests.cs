using System.Reflection;
using System.Runtime.CompilerServices;

namespace Veltrane.LocalServer.Tests;

public class SavedNamesTests
{
    /// <summary>Saved companies have these names in them: what is called otherwise from now on would begin empty for them, without a word.</summary>
    [Fact]
    public void What_is_saved_keeps_its_name()
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var names = typeof(Feature)
            .Assembly.GetTypes()
            .SelectMany(static type => type.GetMembers(Own).Select(member => $"{type.Name}.{member.Name}").Append(type.Name))
            .ToHashSet();
        Assert.Empty(File.ReadLines(Beside("SavedNames.txt")).Except(names));
    }

    static string Beside(string name, [CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, name);
}
