using System.Globalization;
using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>A road as text: a step a line, or several with semicolons between them. All of it is read before the game starts.</summary>
public sealed partial class RoadScript
{
    readonly List<(string Place, Action<Road> Take)> steps = [];
    string? file;

    /// <summary>The player whom the first line names, if it does.</summary>
    public string? Player { get; private set; }

    /// <summary>The publisher whom that line names after the player.</summary>
    public Edition? Edition { get; private set; }

    /// <summary>The options that the first line asks for, with the usual ones for the rest.</summary>
    public RoadOptions Options
    {
        get
        {
            var usual = new RoadOptions();
            return usual with { Player = Player ?? usual.Player, Edition = Edition ?? usual.Edition };
        }
    }

    /// <summary>For a road that is played as it stands: with its account, which needs the same day every time. ROAD_DAY names another day.</summary>
    public RoadOptions TestOptions =>
        Environment.GetEnvironmentVariable("ROAD_DAY") is { Length: > 0 } day
            ? Options with
            {
                Day = DateOnly.Parse(day, CultureInfo.InvariantCulture),
            }
            : Options with
            {
                Day = new(2027, 1, 13),
                Account = Path.ChangeExtension(file, ".account"),
            };

    public static RoadScript Load(string file) => new RoadScript { file = file }.Add(File.ReadAllText(file), Path.GetFileName(file));

    /// <param name="source">The name by which failures call the text.</param>
    public RoadScript Add(string text, string source)
    {
        foreach (var (index, line) in text.Split('\n').Index())
        {
            foreach (var words in Split(line).Where(static words => words.Length > 0))
            {
                var place = $"{source}:{index + 1} \"{string.Join(' ', words)}\"";
                At(place, () => Add(words, place));
            }
        }

        return this;
    }

    public void Play(Road road)
    {
        road.Server.Repeat();
        GoOn(road);
    }

    /// <summary>Splits a line into its steps.</summary>
    internal static IEnumerable<string> Apart(string line) =>
        Split(line).Where(static words => words.Length > 0).Select(static words => string.Join(' ', words.Select(Quote)));

    /// <summary>Runs the steps as part of a longer road.</summary>
    internal void GoOn(Road road)
    {
        foreach (var (place, take) in steps)
        {
            At(place, () => take(road));
            if (road.SettlesAlways)
            {
                At(place, road.Settle);
            }

            LongestTexts.Learn(road);
            if (Says().IsMatch(place))
            {
                Proofs.Own(place);
            }

            Proofs.Read(road, place, isAtRest: false);
            At(place, () => road.TellStep(place, take));
        }
    }

    static void At(string place, Action work)
    {
        try
        {
            work();
        }
        catch (PlainFailure failure)
        {
            throw new RoadFailure($"{place}: {failure.Message}");
        }
    }

    static IEnumerable<string[]> Split(string line)
    {
        List<string> words = [];
        foreach (var word in Word().Matches(line).Select(static match => match.Value).TakeWhile(static word => word != "#"))
        {
            if (word == ";")
            {
                yield return [.. words];
                words.Clear();
            }
            else
            {
                words.Add(word is ['"' or '\'', .. var quoted, var end] && end == word[0] ? quoted : word);
            }
        }

        yield return [.. words];
    }

    static string Quote(string word) =>
        word.Length > 0 && !word.AsSpan().ContainsAny(" ;#") ? word
        : word.Contains('"', StringComparison.Ordinal) ? $"'{word}'"
        : $"\"{word}\"";

    [GeneratedRegex("\"(server|fill|type|begin|broadcast) ")]
    private static partial Regex Says();

    [GeneratedRegex(
        """
            "[^"]*"|'[^']*'|;|[^\s;]+
            """
    )]
    private static partial Regex Word();

    void Add(string[] words, string place)
    {
        if (words is ["player", var player, .. var edition] && edition.Length < 2)
        {
            Player = steps.Count == 0 ? player : throw new RoadFailure("the player is named first");
            Edition = edition is [var name] ? Client.Edition.Find(name) ?? throw new RoadFailure($"nobody publishes as {name}") : null;
        }
        else
        {
            steps.Add((place, Step.Read(words)));
        }
    }
}
