using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>
/// What a screen shows when it is opened afresh is true. Here it has to have been shown before: when the road left the screen, or after a
/// night on which it stayed open.
/// </summary>
/// <param name="overnight">Compares each screen and tab after a night, otherwise what the road leaves.</param>
public sealed partial class OldCheck(string seen, bool overnight) : ShownCheck(seen)
{
    /// <summary>Seconds: longer than anything on a screen waits to count on.</summary>
    const float Minute = 61;

    /// <summary>Looks in vain until a difference is a fault, and not the way in which a screen fills itself.</summary>
    const int MostLooks = 5;

    const string Home = nameof(ZVCUILobby);

    readonly Dictionary<string, Visit> visits = new() { [Home] = new("", EnterHome) };
    string at = Home;

    public override void After(Road road, string place, Action<Road> step)
    {
        if (!IsFree || ZVCScenManager.IsInBattle)
        {
            return;
        }

        road.Frames(1);
        road.Settle();
        var (now, left) = (Screens(), at);
        var tab = now == left && Clicked().Match(place) is { Success: true } click && IsTab(click.Groups[1].Value) ? place : "";
        if (tab.Length > 0)
        {
            visits.GetValueOrDefault(now)?.Tabs.Add(step);
        }
        else if (now != left && !visits.ContainsKey(now) && Repeatable().IsMatch(place))
        {
            visits[now] = new(left, step);
        }

        if (overnight)
        {
            Sleep(road, place, now, tab);
        }
        else if (now != left)
        {
            LookBack(road, place, left, now);
        }

        at = Screens();
        visits.GetValueOrDefault(at)?.Last = Sightings.TakeWords();
    }

    static void EnterHome(Road road) => road.Game.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);

    static bool IsTab(string clicked) =>
        Things
            .Find(clicked.Trim('"', '\''))
            .Exists(static one =>
                one.GetComponentAbove<ZVCUIComToggle>() is not null
                || one.GetComponentAbove<ZVCUIShopTab>() is not null
                || one.GetComponentAbove<ZVCUIShopTabSlot>() is not null
                || one.GetComponentAbove<ZVCUIGauntletLobbyAsyncSubTab>() is not null
            );

    void Sleep(Road road, string place, string screen, string tab)
    {
        if (!visits.TryGetValue(screen, out var visit) || !IsNew($"{screen} {tab}"))
        {
            return;
        }

        var usual = road.FrameTime;
        road.MoveClock(TimeSpan.FromDays(1));
        road.FrameTime = 0.1f;
        road.Frames(Minute);
        road.Settle();
        road.FrameTime = usual;

        // Some are closed by the new day.
        if (Screens() == screen)
        {
            var old = Sightings.TakeWords();
            if (GoBack(road, visit.Parent))
            {
                Reopen(road, visit, screen, old, $"{place}, a night later");
            }
        }
    }

    void LookBack(Road road, string place, string left, string now)
    {
        // A popup's answer changes what it was opened over.
        var wasPopup = left.StartsWith($"{now}+", StringComparison.Ordinal);
        if (!wasPopup && visits.GetValueOrDefault(left) is { Last: { } old } visit && visit.Parent == now && IsNew(left))
        {
            Reopen(road, visit, left, old, $"before {place}");
            GoBack(road, now);
        }

        if (Screens() == Home && IsNew($"{Home} after {left}"))
        {
            Reopen(road, visits[Home], Home, Sightings.TakeWords(), place);
        }
    }

    void Reopen(Road road, Visit visit, string screen, Sightings old, string what)
    {
        visit.Open(road);
        road.Settle();
        foreach (var choose in visit.Tabs)
        {
            choose(road);
            road.Settle();
        }

        List<Sightings> fresh = [];
        while (Screens() == screen && fresh.Count < MostLooks && (fresh.Count == 0 || Sightings.Differences([old], fresh).Count > 0))
        {
            road.Frames(1);
            fresh.Add(Sightings.TakeWords());
        }

        if (Screens() == screen)
        {
            Note(Sightings.Differences([old], fresh), $"{what} [{screen}]");
        }
    }

    static bool GoBack(Road road, string parent)
    {
        for (var i = 0; i < 3 && parent.Length > 0 && Screens() != parent; i++)
        {
            ZVCUIManager.OnBackButton();
            road.Settle();
            road.Frames(0.5f);
        }

        return parent.Length == 0 || Screens() == parent;
    }

    [GeneratedRegex("\"click (.+)\"$")]
    private static partial Regex Clicked();

    [GeneratedRegex("\"(click|go to scene|open)")]
    private static partial Regex Repeatable();

    /// <summary>How a road has come to a screen, and what it has chosen there.</summary>
    sealed record Visit(string Parent, Action<Road> Open)
    {
        public List<Action<Road>> Tabs { get; } = [];

        /// <summary>As the road saw it last.</summary>
        public Sightings? Last { get; set; }
    }
}
