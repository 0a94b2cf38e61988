using System.Xml.Linq;

namespace Veltrane.Packer;

/// <summary>
/// All who are drawn in <c>people/cast</c>, and the assets that follow from their files: illustration, battle figure, the layouts that
/// open these, and portraits. Nothing is painted before somebody reads it.
/// </summary>
public sealed class Cast
{
    const string CastFolder = "people/cast";
    const string PartsFolder = "people/parts";

    readonly ArtFolder art;
    readonly List<Person> people = [];

    public Cast(string contentRoot)
    {
        art = new(contentRoot);
        var shared = art.ReadSheets(PartsFolder).Values;
        var own = art.ReadSheets(CastFolder);
        foreach (var (name, sheet) in own)
        {
            art.Try(() => people.Add(new Person(name, [.. Lineage(sheet, own), .. shared])));
        }
    }

    public IEnumerable<string> Names => people.Select(static person => person.Name);

    /// <summary>Those met so far: a person's are found when one of their bundles is asked for.</summary>
    public IEnumerable<Mistake> Mistakes => art.Mistakes;

    /// <summary>Whether a file of the content folder is read here, and is no asset itself.</summary>
    public static bool IsSource(string path) =>
        path.StartsWith(CastFolder + "/", StringComparison.Ordinal) || path.StartsWith(PartsFolder + "/", StringComparison.Ordinal);

    public IEnumerable<DerivedBundle> Bundles(Action<Mistake>? report = null)
    {
        foreach (var mistake in Mistakes)
        {
            report?.Invoke(mistake);
        }

        return people.SelectMany(person =>
            BundlesOf(person).Select(bundle => new DerivedBundle(bundle.Name, person.Digest, () => art.Make(bundle.Files, report)))
        );
    }

    static IEnumerable<(string Name, Func<IEnumerable<DerivedFile>> Files)> BundlesOf(Person person)
    {
        var (large, unit, small) = ($"AB_UNIT_ILLUST_{person.Name}", $"AB_UNIT_{person.Name}", $"AB_UNIT_SD_{person.Name}");
        yield return (
            large.ToLowerInvariant(),
            () => [DerivedFiles.Layout(large, "ILLUSTRATION", $"{large}@{person.Name}"), .. new Illustration(person).Files()]
        );
        foreach (var portrait in Portrait.All.Where(portrait => portrait.Shows(person)))
        {
            var name = portrait.Prefix + person.Name + portrait.Postfix + PictureFile.Extension;
            yield return (portrait.Bundle, () => [new DerivedFile(name, () => portrait.Write(person))]);
        }

        if (person.Section("Figure") is { } figure)
        {
            var skeleton = $"{unit}@{person.Name}";
            yield return (
                unit.ToLowerInvariant(),
                () => [DerivedFiles.Layout(unit, "UNIT", skeleton, InkOf(person, figure)), .. new BattleFigure(person, figure).Files()]
            );
            yield return (
                small.ToLowerInvariant(),
                () =>
                    [
                        DerivedFiles.Layout(small, "SMALL", skeleton),
                        DerivedFiles.Layout(small + BattleFigure.OffDuty, "SMALL", skeleton + BattleFigure.OffDuty),
                    ]
            );
        }
    }

    /// <summary>The colour of a figure's swings and shots. Enemies are known by their pink rim.</summary>
    static string InkOf(Person person, XElement figure) =>
        person.ToneOf("rim", figure).Lit is var rim && rim.Red > rim.Blue ? "theirs" : "ours";

    static List<Sheet> Lineage(Sheet sheet, SortedDictionary<string, Sheet> all)
    {
        List<Sheet> line = [sheet];
        while (line[^1].Root.Text("like") is { } name)
        {
            line.Add(
                all.GetValueOrDefault(name) is { } other && !line.Contains(other)
                    ? other
                    : throw new ArtMistakeException(line[^1].Root, $"There is nobody else called {name}")
            );
        }

        return line;
    }
}
