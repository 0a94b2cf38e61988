using System.Globalization;

namespace Veltrane.Roads;

/// <summary>
/// Plays at random, and prefers what it has tried least. All that it does is a line of a road, so that a fault can be played again. It goes
/// on after a logged error, and ends where it cannot get home.
/// </summary>
public sealed class Monkey(Road road, int seed)
{
    const int StepsBetweenHomes = 300;
    const int MostStepsHome = 400;

    /// <summary>A new player's way home leads through the prologue, which has to be won.</summary>
    const int MostStepsOfOpening = 8000;

    static readonly string[] Words =
    [
        "a",
        "Night shift",
        "0",
        "-1",
        "99999999999",
        "야간 근무",
        "<b>{0}</color>",
        "a_very_long_word_that_fits_into_no_field",
    ];
    static readonly string[] Spans = ["5m", "1h", "5h", "1d", "8d"];
    static readonly string[] Keys = ["Enter", "Space", "Tab", "Left", "Right", "Up", "Down", "Q", "E"];

    readonly Random random = new(seed);
    readonly Dictionary<string, int> tries = [];
    readonly List<string> lines = [];

    /// <summary>The road so far.</summary>
    public IReadOnlyList<string> Lines => lines;

    public SortedSet<string> Reached { get; } = [];

    /// <summary>Each once, with the number of lines that lead to it.</summary>
    public Dictionary<string, int> Faults { get; } = [];

    static bool IsAskedToQuit => ZVCPopupOKCancel.isOpen() && Things.Find("SI_DP_LOBBY_CHECK_QUIT_GAME").Count > 0;

    static bool IsTyping => Things.Seen().Exists(static one => one.GetComponent<InputField>() is { IsEditing: true });

    static ZVM_SCEN_ID? Scene => ZVCScenManager.GetScenManager()?.GetNowScenID();

    static bool IsHome => Scene == ZVM_SCEN_ID.NSI_HOME && Report.Screens() is [ZVCUILobby];

    public void Play(int steps, CancellationToken stop)
    {
        // Long frames, so that animations and battles use up fewer of them.
        lines.Add($"player {road.Options.Player}");
        Take("frame rate 10");
        Take($"server seed {seed}");
        Take("allow error the settings name no mail server");
        while (lines.Count < steps && !stop.IsCancellationRequested)
        {
            for (var i = 0; i < StepsBetweenHomes && !stop.IsCancellationRequested; i++)
            {
                Take(Forced() ?? AtRandom());
            }

            var isOpening = road.Options.Player == RoadOptions.NewPlayer;
            for (var i = 0; !IsHome && !stop.IsCancellationRequested; i++)
            {
                Take(i < (isOpening ? MostStepsOfOpening : MostStepsHome) ? Forced() ?? Homewards(i) : throw new RoadFailure("home cannot be reached"));
            }
        }
    }

    static string Place(Vector2 point) =>
        string.Create(CultureInfo.InvariantCulture, $"{100 * point.X / Screen.Size.X:0.##}%,{100 - (100 * point.Y / Screen.Size.Y):0.##}%");

    /// <summary>It never quits, which a new language would do too, and does not linger at the title.</summary>
    static string? Forced() =>
        IsAskedToQuit || ZVCUIManager.GetOpenedUIByType<ZVCUIPopupLanguageSelect>() is not null ? "press Escape"
        : Scene == ZVM_SCEN_ID.NSI_LOGIN && !ZVCPopupOKCancel.isOpen() ? "click 50%,50%"
        : null;

    static string? Click(string thing) =>
        Things.Find(thing).Select(Places.Reach).FirstOrDefault(static point => point is not null) is { } found
            ? $"click {Place(found)} # {thing}"
            : null;

    void Take(string line)
    {
        lines.Add(line);
        try
        {
            Step.Read(line.Split(" # ")[0].Split(' '))(road);
            road.Settle();
        }
        catch (RoadFailure failure) when (failure.Message.Contains(" logged: "))
        {
            Faults.TryAdd(failure.Message, lines.Count);
            road.Hands.IsPointerDown = false;
            road.Hands.HeldKeys.Clear();
        }

        if (App.IsQuitWanted)
        {
            throw new RoadFailure("the game has quit");
        }
    }

    string AtRandom()
    {
        if (IsTyping && random.Next(2) == 0)
        {
            return $"type {OneOf(Words)}";
        }

        return random.Next(1000) switch
        {
            < 2 when Scene != ZVM_SCEN_ID.NSI_LOGIN => "cut connection",
            < 6 => $"move clock {OneOf(Spans)}",
            < 50 => "press Escape",
            < 80 => $"press {OneOf(Keys)}",
            < 110 => $"wait {random.Next(1, 4)}",
            < 130 => $"scroll {Anywhere()} {random.Next(-4, 8)}",
            < 150 => $"click {Anywhere()}",
            < 200 => OnButton(place => $"drag {place} {Anywhere()}"),
            < 220 => OnButton(static place => $"hold {place}"),
            < 250 => OnButton(static place => $"click twice {place}"),
            _ => OnButton(static place => $"click {place}"),
        };
    }

    /// <summary>The usual ways out first; where they do not lead out, anything.</summary>
    string Homewards(int attempt) =>
        (attempt % 5) switch
        {
            0 or 2 => Click("HomeButton")
                ?? Click("Give up")
                ?? (Scene == ZVM_SCEN_ID.NSI_GAME ? Click("Options") : null)
                ?? "press Escape",
            1 => Scene == ZVM_SCEN_ID.NSI_HOME ? "press Escape" : Click("OK") ?? "press Escape",
            3 => ZVCUIPowerSaveMode.IsInstanceOpen ? "drag 10%,84% 90%,84%" : "wait 2",
            _ when IsTyping && random.Next(2) == 0 => $"type {OneOf(Words)}",
            _ when Scene == ZVM_SCEN_ID.NSI_GAME && random.Next(3) > 0 => OnButton(place => $"drag {place} {random.Next(15, 70)}%,55%"),
            _ => OnButton(static place => $"click {place}"),
        };

    string OnButton(Func<string, string> step)
    {
        var screens = Report.Screens().ConvertAll(static screen => screen.GetType().Name);
        Reached.UnionWith([.. screens, $"{Scene}"]);
        var buttons = Things
            .Seen()
            .Where(static one => ReferenceEquals(Places.HandlerOf(one), one))
            .Select(one => (Thing: one, Key: $"{ZVCUIManager.FindRootUIBase(one)?.GetType().Name ?? "-"} {one.Name}"))
            .ToList();

        // Forty cells of a list together are as attractive as one button.
        var alike = buttons.CountBy(static one => one.Key).ToDictionary();
        foreach (var (thing, key) in buttons.OrderBy(one => -Math.Log(1 - random.NextDouble()) * alike[one.Key] * Wear(one.Key)))
        {
            // One try each: behind a popup lie hundreds that cannot be reached.
            var box = Places.Of(thing);
            var point = box.Min + (box.Size * new Vector2(random.Next(15, 85), random.Next(15, 85)) / 100);
            if (box.Size is { X: > 0, Y: > 0 } && ReferenceEquals(Places.HandlerOf(PointerEvents.HitAt(point)), thing))
            {
                tries[key] = tries.GetValueOrDefault(key) + 1;
                return $"{step(Place(point))} # {key}";
            }
        }

        return "wait 1";
    }

    double Wear(string button) => 1 + tries.GetValueOrDefault(button);

    string Anywhere() => $"{random.Next(1, 100)}%,{random.Next(1, 100)}%";

    string OneOf(string[] choices) => choices[random.Next(choices.Length)];
}
