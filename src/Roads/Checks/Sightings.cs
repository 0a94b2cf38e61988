using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>All that can be seen at a moment: each text, picture and button by its path.</summary>
sealed partial class Sightings
{
    /// <summary>Pixels by which a thing may have moved, beyond what it does by itself.</summary>
    const float Slack = 40;

    /// <summary>Names in a path. The objects above a screen's own say nothing.</summary>
    const int LongestPath = 8;

    readonly Dictionary<string, Sight> seen = [];

    public int Count => seen.Count;

    /// <summary>The same wherever the same kinds of things are shown, however many and whatever they say.</summary>
    public string Kind =>
        string.Join('\n', seen.Keys.Select(static path => Index().Replace(path, "")).Distinct().Order(StringComparer.Ordinal));

    /// <summary>For a look behind something else: where things are, and whether the pointer reaches them. Numbers may change meanwhile.</summary>
    public static Sightings TakePlaces() =>
        Take(static one =>
        {
            var place = Places.Of(one).Center;
            var hit = ReferenceEquals(Places.HandlerOf(one), one) ? Places.HandlerOf(PointerEvents.HitAt(place)) : null;
            var reach = hit is not null && (ReferenceEquals(hit, one) || hit.IsBelow(one)) ? " (to click)" : "";
            return new(Numbers().Replace(LookOf(one, withAlpha: true), "#") + reach, place);
        });

    /// <summary>
    /// For a later look at the same screen: what things say, wherever they have been scrolled to. Only clocks run on, and what glows.
    /// Rankings are asked for once a visit, and visits may pay.
    /// </summary>
    public static Sightings TakeWords() =>
        Take(static one =>
        {
            var runsOn = IsRankingOrPurse(one) ? Numbers() : Clocks();
            return new(runsOn.Replace(LookOf(one, withAlpha: false), "#"), Vector2.Zero);
        });

    /// <summary>What all of the earlier ones agree on, and each of the later ones shows otherwise.</summary>
    public static List<string> Differences(IReadOnlyList<Sightings> before, IReadOnlyList<Sightings> after) =>
        [
            .. before
                .Concat(after)
                .SelectMany(static one => one.seen.Keys)
                .Distinct()
                .Order(StringComparer.Ordinal)
                .Select(path => Difference(path, Sights(before, path), Sights(after, path)))
                .OfType<string>(),
        ];

    static Sightings Take(Func<SceneObject, Sight> look)
    {
        var taken = new Sightings();
        foreach (var one in Things.Seen().Where(static one => Places.IsOnScreen(one) && !MovesByItself(one)))
        {
            if (look(one) is { Look.Length: > 0 } sight)
            {
                taken.seen[PathOf(one)] = sight;
            }
        }

        return taken;
    }

    static bool MovesByItself(SceneObject one) =>
        one.GetComponentAbove<ZVCUIComDragSelectablePanel>() is { m_fAutoMoveTime: > 0 }
        || one.GetComponentAbove<ZVCOfficeBuilding>() is not null
        || one.GetComponentAbove<DiveBackdrop>() is not null
        || one.GetComponentAbove<ZVCUIOverlayCaption>() is not null
        || (one.GetComponent<Label>() is { } label && one.GetComponentAbove<ZVCUIComItemCount>()?.m_lbPlusCount == label);

    static bool IsRankingOrPurse(SceneObject one) =>
        one.GetComponentAbove<ZVCUILeaderBoardSlotAll>() is not null
        || one.GetComponentAbove<ZVCUIFierceBattleBossPersonalRankSlot>() is not null
        || one.GetComponentAbove<ZVCUIUpsideMenu>() is not null;

    static string? Difference(string path, List<Sight?> before, List<Sight?> after)
    {
        var (old, now) = (before[0], after[^1]);
        if (before.Exists(one => one?.Look != old?.Look))
        {
            return null;
        }

        if (after.TrueForAll(one => one?.Look != old?.Look))
        {
            return $"{path}: {old?.Look ?? "nothing"} => {now?.Look ?? "nothing"}";
        }

        var spread = old is null ? 0 : before.Max(one => Vector2.Distance(one!.Place, old.Place));
        return old is not null && after.TrueForAll(one => one is not null && Vector2.Distance(one.Place, old.Place) > Slack + (4 * spread))
            ? $"{path}: {old.Look} moved from {old.Place} to {now!.Place}"
            : null;
    }

    static List<Sight?> Sights(IReadOnlyList<Sightings> taken, string path) => [.. taken.Select(one => one.seen.GetValueOrDefault(path))];

    static string LookOf(SceneObject one, bool withAlpha)
    {
        var text = Things.TextOf(one);
        var look = text.Length > 0 ? $"\"{text}\"" : "";
        foreach (var graphic in one.Components.OfType<Graphic>().Where(static part => part.IsRunning && part.Color.A > 0.05f))
        {
            // In letters: digits are taken for numbers.
            var tint = string.Concat(
                ((float[])[graphic.Color.R, graphic.Color.G, graphic.Color.B, withAlpha ? graphic.Color.A : 1]).Select(static part =>
                    (char)('a' + MathF.Round(part * 10))
                )
            );
            look += graphic is Label or HitArea ? "" : $"{graphic.GetType().Name} {(graphic as Image)?.Sprite?.Name} {tint}";
        }

        return look;
    }

    static string PathOf(SceneObject one)
    {
        List<string> names = [];
        for (var at = one; at is not null && names.Count < LongestPath; at = at.Parent)
        {
            var name = at.Name;
            var same = at.Parent?.Children.Where(child => child.Name == name).ToList();
            names.Add(same is { Count: > 1 } ? $"{name}[{same.IndexOf(at)}]" : name);
        }

        names.Reverse();
        return string.Join('/', names);
    }

    [GeneratedRegex("[0-9][0-9.,:]*")]
    private static partial Regex Numbers();

    [GeneratedRegex(@"[0-9]+:[0-9][0-9](:[0-9][0-9])?|[0-9]+ (min|s)\b")]
    private static partial Regex Clocks();

    [GeneratedRegex(@"\[[0-9]+\]")]
    private static partial Regex Index();

    sealed record Sight(string Look, Vector2 Place);
}
