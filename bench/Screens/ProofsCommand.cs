using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using Veltrane.Client;
using Veltrane.Model;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// Reads the texts of every road, with names and numbers at their longest, in both languages and three shapes of the window:
/// <c>proofs [AT ONCE] [ROAD...]</c>. Without a road it plays them all. Roads are played in 16:9; for a look the window takes the other shapes.
/// </summary>
static partial class ProofsCommand
{
    const string OneRoad = "--road";
    const string TextsRead = "texts read: ";

    static readonly (string Name, Vector2 Size)[] Shapes = [("16:9", new(1920, 1080)), ("4:3", new(1440, 1080)), ("21:9", new(2520, 1080))];

    static readonly ZVM_NATIONAL_CODE[] Languages = [ZVM_NATIONAL_CODE.NNC_KOREA, ZVM_NATIONAL_CODE.NNC_ENG];

    public static bool Run(string[] arguments)
    {
        if (arguments is [OneRoad, var road, var code, .. var only])
        {
            return Play(road, Enum.Parse<ZVM_NATIONAL_CODE>(code), [.. Shapes.Where(one => only.Length == 0 || only.Contains(one.Name))]);
        }

        var atOnce = arguments.Length > 0 && int.TryParse(arguments[0], CultureInfo.InvariantCulture, out var number) ? number : 0;
        var roads = RoadProcess.Files(arguments[(atOnce > 0 ? 1 : 0)..]);
        var (texts, unplayed, finds) = (0, new List<string>(), new Dictionary<string, (string First, HashSet<string> Where)>());
        RoadProcess.ForEach(
            Languages.SelectMany(language => roads.Select(road => (Road: road, Language: language))),
            atOnce > 0 ? atOnce : 2,
            one =>
            {
                string[] command = ["proofs", OneRoad, one.Road, $"{one.Language}"];
                var (isWhole, said) = RoadProcess.Run(command);
                if (!isWhole)
                {
                    // It may be the other shapes of the window that have led it astray.
                    var apart = Shapes.Select(shape => RoadProcess.Run([.. command, shape.Name])).ToList();
                    said = string.Concat(apart.OrderBy(static run => run.IsWhole).Select(static run => run.Said));
                    isWhole = apart.TrueForAll(static run => run.IsWhole);
                }

                lock (finds)
                {
                    Note(said, one.Language);
                    if (!isWhole)
                    {
                        unplayed.Add($"{Path.GetFileName(one.Road)} in {Short(one.Language)}");
                        Console.WriteLine($"NOT PLAYED to its end: {unplayed[^1]}\n{said.Split('\n').First(static line => !IsFind(line))}");
                    }
                }
            }
        );
        var figures = new Figures();
        figures.AtLeast("texts read", texts, "times", 1);
        figures.AtMost("roads that could not be played to their end", unplayed.Count, "roads", 0);
        foreach (var (shape, language) in Shapes.SelectMany(static shape => Languages.Select(language => (shape.Name, Short(language)))))
        {
            figures.AtMost(
                $"found at {shape} in {language}",
                finds.Values.Count(one => one.Where.Contains($"{shape} {language}")),
                "texts",
                0
            );
        }

        figures.AtMost("found in all", finds.Count, "texts", 0);
        return figures.AllMet;

        // A row that does not fit is one find, however many rows, roads and shapes show it.
        void Note(string said, ZVM_NATIONAL_CODE language)
        {
            foreach (var line in said.Split('\n'))
            {
                texts += line.StartsWith(TextsRead, StringComparison.Ordinal)
                    ? int.Parse(line[TextsRead.Length..], CultureInfo.InvariantCulture)
                    : 0;
                if (!IsFind(line))
                {
                    continue;
                }

                var find = Find().Match(line);
                // Some roads choose a size of their own.
                var size = find.Groups["size"].Value;
                var shape = Shapes.Where(one => size == $"{one.Size.X}x{one.Size.Y}").Select(static one => one.Name).FirstOrDefault(size);
                var what = Varying().Replace(find.Groups["what"].Value, "");
                if (!finds.TryGetValue(what, out var known))
                {
                    finds[what] = known = (line, []);
                    Console.WriteLine($"{shape} {Short(language)}, {find.Groups["rest"].Value}");
                }

                known.Where.Add($"{shape} {Short(language)}");
            }
        }
    }

    static bool IsFind(string line) => line.StartsWith(Proofs.Mark, StringComparison.Ordinal);

    static string Short(ZVM_NATIONAL_CODE language) => language == ZVM_NATIONAL_CODE.NNC_KOREA ? "Korean" : "English";

    static bool Play(string file, ZVM_NATIONAL_CODE language, (string Name, Vector2 Size)[] shapes)
    {
        var script = RoadScript.Load(file);
        var options = script.TestOptions with
        {
            Account = null,
            Language = language,
            ReadsProofs = true,
            ShowsLongest = true,
            Size = shapes[0].Size,
            ProofSizes = [.. shapes.Skip(1).Select(static shape => shape.Size)],
        };
        var code = Road.Play(options, script.Play);
        Console.WriteLine($"{TextsRead}{Proofs.TextsRead}");
        return code == 0;
    }

    [GeneratedRegex("^[^0-9]+(?<size>[0-9]+x[0-9]+), (?<rest>([^\":]+|.*?\"): (?<what>.*))$")]
    private static partial Regex Find();

    /// <summary>What a text says, and by how much it is too long.</summary>
    [GeneratedRegex("\".*\"|[0-9]+")]
    private static partial Regex Varying();
}
