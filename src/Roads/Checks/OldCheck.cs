using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>
/// What a screen shows when it is opened afresh is true. Here it has to have been shown before: when the road left the screen, or after a
/// night on which it stayed open.
/// </summary>
public sealed partial class OldCheck : ShownCheck
{
    /// <summary>Seconds: longer than anything on a screen waits to count on.</summary>
    const float Minute = 61;

    /// <summary>Looks in vain until a difference is a fault, and not the way in which a screen fills itself.</summary>
    const int MostLooks = 5;

    /// <summary>Where more than one in so many things differs, something else has been opened.</summary>
    const int MostOld = 8;

    const string Home = nameof(ZVCUILobby);

    readonly bool overnight;

    /// <summary>From home to what is on the screen.</summary>
    readonly List<Visit> path = [new(Home, EnterHome)];

    /// <summary>What was done since the player was last free to look around.</summary>
    readonly List<Action<Road>> deeds = [];

    volatile bool hasAsked;

    /// <param name="overnight">Compares each view after a night, otherwise what the road leaves.</param>
    public OldCheck(string seen, bool overnight)
        : base(seen)
    {
        this.overnight = overnight;
        Connection.Sending += (_, request) => hasAsked |= !Reading().IsMatch(request.GetType().Name);
    }

    public override void After(Road road, string place, Action<Road> step)
    {
        if (Deed().IsMatch(place))
        {
            deeds.Add(step);
        }

        if (ZVCScenManager.GetScenManager() is null || ZVCScenManager.IsInBattle || Road.IsBusy || ZVCPopupOKCancel.isOpen())
        {
            return;
        }

        road.Settle();
        var left = path[^1];
        if (!IsFree)
        {
            // Results go on by themselves, and would be gone when the road wants to click there.
            left.Last = null;
            return;
        }

        road.Frames(1);
        road.Settle();
        // The way home asked for much.
        hasAsked &= left.Last is not null || path.Count > 1;
        hasAsked &= Clicked().Match(place) is not { Success: true } click || !IsTab(click.Groups[1].Value);
        Follow(Here(), place);
        if (IsFree)
        {
            if (overnight)
            {
                Sleep(road, place);
            }
            else if (path[^1] != left)
            {
                LookBack(road, place, left);
            }
        }

        path[^1].Last = IsFree ? Sightings.TakeWords() : null;
        hasAsked = false;
    }

    /// <summary>
    /// Remembers how what is shown came to be chosen. What was asked of the server is not done twice: there it has been kept.
    /// </summary>
    void Follow(string now, string place)
    {
        Action<Road>[] done = [.. deeds];
        deeds.Clear();
        var known = path.FindIndex(visit => visit.Screens == now);
        if (known < 0 && path[^1] is var under && under.Screens.StartsWith($"{now}+", StringComparison.Ordinal))
        {
            // It came up with something that greets the player, such as a reward, and will come without that.
            path[^1] = new(now, under.Open);
            return;
        }

        if (known < 0)
        {
            if (place.Contains("\"go to scene", StringComparison.Ordinal))
            {
                path.RemoveRange(1, path.Count - 1);
            }

            path.Add(new(now, done.Length > 0 && !hasAsked ? road => Repeat(road, done) : null));
            return;
        }

        var closed = path[(known + 1)..];
        path.RemoveRange(known + 1, closed.Count);
        path[known].HasAsked |= hasAsked;
        if (!hasAsked && closed.TrueForAll(static visit => visit is { HasAsked: false, Open: not null }))
        {
            path[known].Deeds.AddRange([.. closed.SelectMany(static visit => visit.Deeds.Prepend(visit.Open!)), .. done]);
        }
    }

    static bool IsTab(string clicked) =>
        Things
            .Find(clicked.Trim('"', '\''))
            .Exists(static one =>
                one.GetComponentAbove<ZVCUIComToggle>() is not null
                || one.GetComponentAbove<ZVCUIShopTab>() is not null
                || one.GetComponentAbove<ZVCUIShopTabSlot>() is not null
            );

    /// <summary>Under its title, since some screens serve several purposes.</summary>
    static string Here()
    {
        var screens = Screens();
        var title = Report.Screens().FindLast(static screen => screen.eUIType == ZVCUIBase.eMenutype.FullScreen)?.MenuName;
        return screens == Home ? Home : $"{title}: {screens}";
    }

    static void Repeat(Road road, IEnumerable<Action<Road>> deeds)
    {
        foreach (var deed in deeds)
        {
            deed(road);
            road.Settle();
        }
    }

    static void EnterHome(Road road) => road.Game.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);

    void Sleep(Road road, string place)
    {
        var visit = path[^1];
        if (visit.Open is null || !MarkSeen(Sightings.TakeWords().Kind))
        {
            return;
        }

        road.MoveClock(TimeSpan.FromDays(1));
        Pass(road, Minute);
        road.Settle();

        // Some are closed by the new day.
        if (Here() == visit.Screens)
        {
            var old = Sightings.TakeWords();
            if (path.Count == 1 || GoBack(road, path[^2].Screens))
            {
                Reopen(road, visit, old, $"{place}, a night later");
            }
        }
    }

    void LookBack(Road road, string place, Visit left)
    {
        var now = path[^1];

        // Any other way to close a screen is an answer, which may change what is shown there.
        if (Leaving().IsMatch(place) && !path.Contains(left) && left is { Open: not null, Last: { } old } && MarkSeen(old.Kind))
        {
            Reopen(road, left, old, $"before {place}");
            GoBack(road, now.Screens);
        }

        if (path.Count == 1 && Here() == Home && MarkSeen($"{Home} after {left.Screens}"))
        {
            // Its numbers roll.
            road.Frames(2);
            Reopen(road, now, Sightings.TakeWords(), place);
        }
    }

    void Reopen(Road road, Visit visit, Sightings old, string what)
    {
        var (fresh, patience) = (new List<Sightings>(), road.Patience);
        visit.Open!(road);
        Look();
        road.Patience = 1;
        foreach (var deed in visit.Deeds)
        {
            if (IsAsBefore())
            {
                break;
            }

            try
            {
                // Some choices are kept, and would be undone.
                deed(road);
                Look();
            }
            catch (RoadFailure)
            {
                // What was clicked then may be gone by now.
            }
        }

        road.Patience = patience;
        GoBack(road, visit.Screens);

        for (var i = 0; i < MostLooks && !IsAsBefore(); i++)
        {
            road.Frames(1);
            Look();
        }

        if (!IsAsBefore())
        {
            // Some buttons rest after a screen has been opened.
            Pass(road, Minute);
            Look();
        }

        if (fresh.Count > 0 && Sightings.Differences([old], fresh) is var found && found.Count * MostOld <= old.Count)
        {
            Note(found, $"{what} [{visit.Screens}]");
        }

        void Look()
        {
            road.Settle();
            if (Here() == visit.Screens)
            {
                fresh.Add(Sightings.TakeWords());
            }
        }

        bool IsAsBefore() => fresh.Count > 0 && Sightings.Differences([old], fresh).Count == 0;
    }

    static void Pass(Road road, float seconds)
    {
        var usual = road.FrameTime;
        road.FrameTime = 0.1f;
        road.Frames(seconds);
        road.FrameTime = usual;
    }

    static bool GoBack(Road road, string parent)
    {
        // From home, back leads out of the game.
        for (var i = 0; i < 3 && Here() != parent && Here() != Home; i++)
        {
            ZVCUIManager.OnBackButton();
            road.Settle();
            road.Frames(0.5f);
        }

        return Here() == parent;
    }

    [GeneratedRegex("\"click (.+)\"$")]
    private static partial Regex Clicked();

    [GeneratedRegex("\"(press Escape|go to scene .*|click (BackButton|Home|Close))\"$")]
    private static partial Regex Leaving();

    /// <summary>Requests that change nothing.</summary>
    [GeneratedRegex(
        "(_LIST|_INFO|_DATA|_STATE|_PROFILE|_FRIEND_CODE|_RANKER|_CHECK|_BIT|_SCEN_CHANGED|_TIME|_SEASON_ID|_EVENT_PASS|_MESSAGE|_PROGRESS)_REQ$"
    )]
    private static partial Regex Reading();

    [GeneratedRegex("\"((double )?click|press|drag|scroll|type|fill|hold|choose|go to scene|open) ")]
    private static partial Regex Deed();

    /// <summary>A screen on the way to what is shown. <c>Open</c> is null where it cannot be come to once more.</summary>
    sealed record Visit(string Screens, Action<Road>? Open)
    {
        /// <summary>What has been chosen there.</summary>
        public List<Action<Road>> Deeds { get; } = [];

        public bool HasAsked { get; set; }

        /// <summary>As the road saw it last.</summary>
        public Sightings? Last { get; set; }
    }
}
