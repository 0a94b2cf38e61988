using System.Globalization;
using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>
/// Plays at random, and prefers what it has tried least. All that it does is a line of a road, so that a fault can be played again. It goes
/// on after a logged error or a wrong record, and ends where it cannot get home.
/// </summary>
public sealed partial class Monkey(Road road, int seed)
{
    const int StepsBetweenHomes = 300;
    const int MostStepsHome = 400;

    /// <summary>Whoever sees no more of them in all those steps is held at home, by something that lies over it or never ends.</summary>
    const int FewestPlaces = 5;

    const int WearOfTopBar = 12;

    /// <summary>A new player's way home leads through the prologue, which has to be won.</summary>
    const int MostStepsOfOpening = 2000;

    /// <summary>Ends the dark screen that saves power.</summary>
    const string Waking = "drag 10%,84% 90%,84%";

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

    /// <summary>
    /// They change what the game contains, which it then loads anew, hold it up before the title, begin a battle that only the developers'
    /// console ends, or end the game.
    /// </summary>
    static readonly string[] UnfitSteps = ["hold tag", "offer regions", "start developer battle", "sign in elsewhere", "change language"];

    static readonly string[] Spans = ["5m", "1h", "5h", "1d", "8d"];
    static readonly string[] WindowSizes = ["1280 720", "1024 768", "1920 1080", "2560 1080"];
    static readonly string[] Keys = ["Enter", "Space", "Tab", "Left", "Right", "Up", "Down", "Q", "E"];

    readonly Random random = new(seed);
    readonly Dictionary<string, int> tries = [];
    readonly List<string> lines = [$"player {road.Options.Player} {road.Options.Edition.Name}"];

    /// <summary>Since it was last at home.</summary>
    readonly HashSet<string> visited = [];

    /// <summary>The record has been compared there, and nothing is going on.</summary>
    public event Action? CameHome;

    /// <summary>The road so far.</summary>
    public IReadOnlyList<string> Lines => lines;

    public SortedSet<string> Reached { get; } = [];

    /// <summary>The faults found, each once, with the number of lines that lead to it.</summary>
    public Dictionary<string, int> Faults { get; } = [];

    static bool IsAskedToQuit => ZVCPopupOKCancel.isOpen() && Things.Find("SI_DP_LOBBY_CHECK_QUIT_GAME").Count > 0;

    static bool IsSignedIn => Scene != ZVM_SCEN_ID.NSI_LOGIN && ZVCScenManager.GetScenManager()?.GetConnectGame() is { HasLoggedIn: true };

    /// <summary>A server that starts anew knows nobody, and in the publishers' editions that leads back to the title.</summary>
    static bool SignsInByItself => ZVCPublisherModule.Auth.IsTryAuthWhenSessionExpired();

    static bool IsTyping => Things.Seen().Exists(static one => one.GetComponent<InputField>() is { IsEditing: true });

    /// <summary>A squad that defends is sent when the player is done with it, and coming back claims what a new week has brought.</summary>
    static bool IsInArenaLobby => Scene == ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY;

    static ZVM_SCEN_ID? Scene => ZVCScenManager.GetScenManager()?.GetNowScenID();

    static bool IsHome => Scene == ZVM_SCEN_ID.NSI_HOME && Report.Screens() is [ZVCUILobby];

    /// <summary>Notes the screens of a frame: some are gone again when a step ends.</summary>
    public void Look() => Reached.UnionWith(ZVCUIManager.GetOpenedUIsByType<ZVCUIBase>().Select(static screen => screen.GetType().Name));

    /// <summary>
    /// Follows a road until it has opened a screen, or else the whole road or a random number of its steps, to begin in a place that chance
    /// alone seldom finds.
    /// </summary>
    public void Follow(string[] script, string? screen)
    {
        if (screen is not null)
        {
            // Screens open some frames after the step that asks for them.
            Take("settle always");
        }

        var steps = script
            .Where(static line => !line.StartsWith("player ", StringComparison.Ordinal) && !line.Contains("expect quit"))
            .SelectMany(RoadScript.Apart)
            .TakeWhile(static step => !Array.Exists(UnfitSteps, step.StartsWith))
            .ToList();
        var most = screen is not null || random.Next(2) == 0 ? steps.Count : random.Next(steps.Count) + 1;
        foreach (var step in steps.Take(most))
        {
            Take(step);
            if (screen is not null && Report.Screens().Exists(one => one.GetType().Name == screen))
            {
                return;
            }
        }

        if (screen is not null)
        {
            throw new RoadFailure($"the road opens no {screen}");
        }
    }

    public void Play(int steps, CancellationToken stop)
    {
        // The monkey begins behind the download: refusing that quits, and it does not go by the road's frames.
        if (Scene is null)
        {
            Take("reach title");
        }

        // Long frames, so that animations and battles use up fewer of them.
        Take("frame rate 10");
        Take("idle server 5");
        Take("settle always");
        Take($"server seed {seed}");
        Take("allow error the settings name no mail server");
        Take("allow error Server Error Code : NEC_FAIL_INVALID_REQUEST");
        var end = lines.Count + steps;
        while (lines.Count < end && !stop.IsCancellationRequested)
        {
            visited.Clear();
            for (var i = 0; i < StepsBetweenHomes && lines.Count < end && !stop.IsCancellationRequested; i++)
            {
                Take(Forced() ?? (random.Next(4) > 0 ? AskedFor() : null) ?? AtRandom());
            }

            if (IsHome && lines.Count < end && visited.Count < FewestPlaces)
            {
                Faults.TryAdd($"{StepsBetweenHomes} steps led nowhere from home", lines.Count);
            }

            var isOpening = road.Options.Player == RoadOptions.NewPlayer;
            for (var i = 0; !IsHome && !stop.IsCancellationRequested; i++)
            {
                Take(
                    i < (isOpening ? MostStepsOfOpening : MostStepsHome)
                        ? Forced() ?? (i % 5 < 4 ? AskedFor() : null) ?? Homewards(i)
                        : throw new RoadFailure("home cannot be reached")
                );
            }

            Take("check record");
            CameHome?.Invoke();
        }
    }

    static string Place(Vector2 point) =>
        string.Create(CultureInfo.InvariantCulture, $"{100 * point.X / Screen.Size.X:0.##}%,{100 - (100 * point.Y / Screen.Size.Y):0.##}%");

    /// <summary>It never quits, which a new language would do too, and does not linger at the title.</summary>
    static string? Forced() =>
        IsAskedToQuit || ZVCUIManager.GetOpenedUIByType<ZVCUIPopupLanguageSelect>() is not null ? "press Escape"
        : ZVCPopupFirstRunOptionSetup.IsInstanceOpen ? "press Enter"
        : Scene == ZVM_SCEN_ID.NSI_LOGIN && !ZVCPopupOKCancel.isOpen() ? SignIn()
        : null;

    /// <summary>The title asks for an account where none is stored.</summary>
    static string SignIn() => Click("Sign in") is null ? "click 50%,50%" : "fill Id monkey; fill Password monkey; press Enter";

    static string? Click(string thing) =>
        Things.Find(thing).Select(Places.Reach).FirstOrDefault(static point => point is not null) is { } found
            ? $"click {Place(found)} # {thing}"
            : null;

    [GeneratedRegex("the (client logged|server logged|client's record differs).*", RegexOptions.Singleline)]
    private static partial Regex Survivable();

    void Take(string line)
    {
        lines.Add(line);
        try
        {
            new RoadScript().Add(line, "monkey").GoOn(road);
        }
        catch (PlainFailure failure) when (Survivable().Match(failure.Message) is { Success: true } fault)
        {
            Faults.TryAdd(fault.Value, lines.Count);
            road.Hands.IsPointerDown = false;
            road.Hands.HeldKeys.Clear();
        }

        if (App.IsQuitWanted)
        {
            throw new RoadFailure("the game has quit");
        }

        List<string> here = [.. Report.Screens().Select(static screen => screen.GetType().Name), $"{Scene}"];
        Reached.UnionWith(here);
        visited.Add(string.Join(' ', here));
    }

    string AtRandom()
    {
        if (IsTyping && random.Next(2) == 0)
        {
            return $"type {OneOf(Words)}";
        }

        if (ZVCUIPowerSaveMode.IsInstanceOpen && random.Next(4) == 0)
        {
            return Waking;
        }

        return random.Next(1000) switch
        {
            // Coming back brings a fresh record, which would hide a difference. It may rightly end a battle, or what is not sent yet.
            < 4 when IsSignedIn => Scene == ZVM_SCEN_ID.NSI_GAME || IsTyping || IsInArenaLobby
                ? "cut connection"
                : "check record; cut connection",
            < 6 when IsSignedIn && road.Options.HostPort is null && SignsInByItself => "restart server",
            < 34 when IsSignedIn => OnButton(static place => $"click and cut {place}"),
            < 35 when !road.WatchesCutscenes => "watch cutscenes",
            < 45 => $"resize {OneOf(WindowSizes)}",
            < 54 => $"move clock {OneOf(Spans)}",
            < 70 when Scene != ZVM_SCEN_ID.NSI_GAME && Click("Menu") is not null => AnyShortcut(),
            < 100 => "press Escape",
            < 115 => $"press {OneOf(Keys)}",
            < 135 => $"wait {random.Next(1, 4)}",
            < 150 => FormattableString.Invariant($"scroll {Anywhere()} {random.Next(-4, 8)}"),
            < 170 => $"click {Anywhere()}",
            < 210 => OnButton(place => $"drag {place} {Anywhere()}"),
            < 230 => OnButton(static place => $"hold {place}"),
            < 260 => OnButton(static place => $"click twice {place}"),
            < 300 when IsSignedIn => OnButton(static place => $"click and refuse {place}"),
            _ => OnButton(static place => $"click {place}"),
        };
    }

    /// <summary>Mail, news and the sources of items offer shortcuts on every screen that has the top bar.</summary>
    string AnyShortcut()
    {
        var ways = ZVMMissionManager
            .DicMissionId.Values.Where(static mission => mission.m_ShortCutType != ZVM_SHORTCUT_TYPE.SHORTCUT_NONE)
            .GroupBy(static mission => mission.m_ShortCutType, static mission => mission.m_ShortCut)
            .ToList();
        var way = ways[random.Next(ways.Count)];
        return $"follow shortcut {way.Key} {OneOf([.. way])}";
    }

    /// <summary>A step that should lead home: the usual ways out first and, where they do not help, anything.</summary>
    string Homewards(int attempt) =>
        (attempt % 5) switch
        {
            // The opening's battles cannot be given up, a pause wins none, and lessons go on with a click.
            0 or 1 or 2 when Scene == ZVM_SCEN_ID.NSI_GAME && IsInOpening => Click("Continue")
                ?? (attempt % 5 == 0 ? "click 50%,40%" : "wait 3"),
            0 or 2 => Click("HomeButton")
                ?? Click("Give up")
                ?? (Scene is ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM or ZVM_SCEN_ID.NSI_GAME ? Click("Leave") : null)
                ?? (Scene == ZVM_SCEN_ID.NSI_GAME ? Click("Options") : null)
                ?? "press Escape",
            1 => Scene == ZVM_SCEN_ID.NSI_HOME ? "press Escape" : Click("OK") ?? "press Escape",
            3 => ZVCUIPowerSaveMode.IsInstanceOpen ? Waking : "wait 2",
            // Whoever is new has to have a name.
            _ when ZVCPopupNickname.IsInstanceOpen && !ZVCPopupOKCancel.isOpen() => $"fill Name Monkey{random.Next(1000)}; press Enter",
            _ when IsTyping && random.Next(2) == 0 => $"type {OneOf(Words)}",
            _ when Scene == ZVM_SCEN_ID.NSI_GAME && random.Next(3) > 0 => OnButton(place => $"drag {place} {random.Next(15, 70)}%,55%"),
            _ => OnButton(static place => $"click {place}"),
        };

    string OnButton(Func<string, string> step)
    {
        var buttons = Things
            .Seen()
            .Where(static one => ReferenceEquals(Places.HandlerOf(one), one))
            .Select(one => (Thing: one, Key: $"{ZVCUIManager.FindRootUIBase(one)?.GetType().Name ?? "-"} {one.Name}"))
            .ToList();

        // Forty cells of a list together are as attractive as one button.
        var alike = buttons.CountBy(static one => one.Key).ToDictionary();
        foreach (var (thing, key) in buttons.OrderBy(one => -Math.Log(1 - random.NextDouble()) * alike[one.Key] * Wear(one.Thing, one.Key)))
        {
            // Each thing gets one try: behind a popup lie hundreds that cannot be reached.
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

    /// <summary>The top bar leads away from wherever the monkey has got to, so it is worn from the start.</summary>
    double Wear(SceneObject button, string key) =>
        (button.GetComponentAbove<ZVCUIUpsideMenu>() is null ? 1 : WearOfTopBar) + tries.GetValueOrDefault(key);

    string Anywhere() => $"{random.Next(1, 100)}%,{random.Next(1, 100)}%";

    string OneOf(string[] choices) => choices[random.Next(choices.Length)];
}
