using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>Reads the texts on the screen as a proof-reader would. What it finds are hints: a long name may well be shortened on purpose.</summary>
public static partial class Proofs
{
    /// <summary>In a layout's units: a text may stand out of its box by so much unnoticed.</summary>
    const float Leeway = 6;

    /// <summary>Of a line's height, the share above and below that letters leave free.</summary>
    const float Leading = 0.2f;

    /// <summary>Nothing can be read through what is more opaque than this.</summary>
    const float Opaque = 0.85f;

    /// <summary>How the line of a finding begins.</summary>
    public const string Mark = "Proof at ";

    static readonly HashSet<string> Told = [];
    static bool isKorean;
    static readonly List<string> OwnWords = [];

    /// <summary>Texts read so far, again at every look.</summary>
    public static int TextsRead { get; private set; }

    /// <summary>Nobody translates what a road itself says.</summary>
    internal static string Own(string words)
    {
        OwnWords.Add(Things.Plain(words));
        return words;
    }

    /// <summary>Tells each finding once for each shape of the window.</summary>
    /// <param name="isAtRest">Texts that still move may pass over each other.</param>
    public static void Read(Road road, string place, bool isAtRest)
    {
        if (!road.Options.ReadsProofs || App.IsQuitWanted)
        {
            return;
        }

        // The step may have changed texts after its last frame.
        LayoutPass.Run();
        Read();
        foreach (var size in road.Options.ProofSizes)
        {
            road.InWindowOf(size, Read);
        }

        void Read()
        {
            // Where scripts are tried out in another language, the screen around them keeps its own.
            isKorean =
                (road.Options.Language, ZVCStringTable.GetNationalCode()) is (ZVM_NATIONAL_CODE.NNC_KOREA, ZVM_NATIONAL_CODE.NNC_KOREA);
            var shape = $"{Screen.Width}x{Screen.Height}";
            foreach (var finding in Find(isAtRest).Concat(isAtRest ? FindBlocked() : []).Where(one => Told.Add($"{shape} {one}")))
            {
                Console.WriteLine($"{Mark}{shape}, {place}: {finding}");
            }
        }
    }

    static IEnumerable<string> Find(bool isAtRest)
    {
        var things = Things.Seen().Index().ToList();
        var labels = things.Where(static one => Things.TextOf(one.Item).Length > 0 && Places.IsOnScreen(one.Item));
        var texts = labels
            .Select(static one => (Order: one.Index, Label: one.Item.GetComponent<Label>()!))
            .Where(static text => text.Label.Color.A > 0.1f && IsForPlayers(text.Label.Object))
            .ToList();
        TextsRead += texts.Count;
        var plates = things
            .Where(static one => IsPlate(one.Item))
            .Select(static one => (Order: one.Index, Box: Places.Of(one.Item)))
            .ToList();
        foreach (var screen in texts.GroupBy(static text => ScreenOf(text.Label.Object)))
        {
            var inks = screen.Select(static text => (text.Order, text.Label, Ink: InkOf(text.Label))).ToList();
            foreach (var (index, (order, label, ink)) in inks.Index())
            {
                var other = inks.Skip(index + 1)
                    .FirstOrDefault(next =>
                        isAtRest
                        && next.Label.Text != label.Text
                        && Shared(ink, next.Ink) is { Size: { X: > 1, Y: > 1 } } shared
                        && !plates.Exists(plate => plate.Order > order && plate.Order < next.Order && Covers(plate.Box, shared))
                        && !IsPassing(label)
                        && !IsPassing(next.Label)
                        && !HasGround(next.Label, label, shared)
                    )
                    .Label;
                if ((FaultOf(label) ?? (other is null ? null : $"meets \"{Things.TextOf(other.Object)}\"")) is { } fault)
                {
                    yield return $"{screen.Key?.Name} {label.Object.Parent?.Name}/{label.Object.Name} \"{Things.TextOf(label.Object)}\" {fault}";
                }
            }
        }
    }

    /// <summary>Buttons that can be seen but not clicked, because a mere message lies in front.</summary>
    static IEnumerable<string> FindBlocked()
    {
        var seen = Things.Seen();
        List<SceneObject> hits = [];
        foreach (var button in seen.Where(static one => ReferenceEquals(Places.HandlerOf(one), one)))
        {
            var box = Places.Of(button);
            if (box.Size is not { X: > 1, Y: > 1 } || Places.Reach(button) is not null)
            {
                continue;
            }

            PointerEvents.HitAll(box.Center, hits);
            if (
                hits.Exists(hit => ReferenceEquals(Places.HandlerOf(hit), button))
                && ReferenceEquals(ScreenOf(hits[0]), ScreenOf(button))
                && MessageOf(hits[0], button) is { } message
            )
            {
                yield return $"{ScreenOf(button)?.Name} {button.Parent?.Name}/{button.Name} is covered by \"{message}\"";
            }
        }

        // A panel with buttons of its own covers others on purpose, and so does a shade over all of a button.
        string? MessageOf(SceneObject cover, SceneObject button)
        {
            while (cover.Parent is { } parent && !button.IsBelow(parent))
            {
                cover = parent;
            }

            var parts = seen.FindAll(one => ReferenceEquals(one, cover) || one.IsBelow(cover));
            return parts.Exists(one =>
                ReferenceEquals(Places.HandlerOf(one), one) || (IsShade(one) && Covers(Places.Of(one), Places.Of(button)))
            )
                ? null
                : parts.Select(Things.TextOf).FirstOrDefault(static text => text.Length > 0);
        }
    }

    static string? FaultOf(Label label)
    {
        var text = Things.TextOf(label.Object);
        // The longest names may be shortened where a label does so, but not those of today.
        var size = label.Ellipsis ? SizeAsItIs(label) : SizeOf(label);
        var excess = size - label.Object.Rect.Size;
        var isLaidOut = label.Object.Rect.Width > label.Size;
        // What is typed scrolls in its field, and a place without a width is none, as for news that run through a window.
        var hasPlace = label.Object.GetComponentAbove<InputField>()?.Label != label && label.Object.Rect.Width > 0 && !IsSqueezed(label);
        return Key().Matches(text).Any(IsForeign) ? "is a key"
            : hasPlace && excess.X > (label.Ellipsis ? 1 : Leeway) ? $"is too wide by {excess.X:0}"
            : label.Wrap && isLaidOut && excess.Y > label.Size / 2 ? $"is too high by {excess.Y:0}"
            : isKorean && EnglishWords().Matches(Names().Replace(LongestTexts.WithoutNames(text), "")).Any(IsForeign) ? "is in English"
            : null;
    }

    static bool IsForeign(Match word) => !OwnWords.Exists(words => words.Contains(word.Value, StringComparison.Ordinal));

    /// <summary>Some labels make a text fit, in the frame after it has changed.</summary>
    static bool IsSqueezed(Label label) =>
        label.Object.GetComponent<ZVCUIComTextWidthScaler>() is not null || label.Object.LocalScale.X < label.Object.LocalScale.Y;

    static Vector2 SizeOf(Label label) => SizeOf(label, label.Object.Rect.Width);

    static Vector2 SizeOf(Label label, float room) =>
        new(label.Wrap ? Math.Min(label.PreferredWidth, room) : label.PreferredWidth, label.GetPreferredHeight(room));

    /// <summary>With today's names.</summary>
    static Vector2 SizeAsItIs(Label label)
    {
        var rewording = Label.Rewording;
        Label.Rewording = null;
        var plain = new Label
        {
            Font = label.Font,
            Size = label.Size,
            Style = label.Style,
            RichText = label.RichText,
            LineSpacing = label.LineSpacing,
            Wrap = label.Wrap,
            Text = label.Text,
        };
        var size = SizeOf(plain, label.Object.Rect.Width);
        Label.Rewording = rewording;
        return size;
    }

    /// <summary>Where its letters are on the screen.</summary>
    static Rect InkOf(Label label)
    {
        var (room, box) = (Vector2.Max(label.Object.Rect.Size, Vector2.One), Places.Whole(label.Object));
        var size = label.Ellipsis || label.Cut ? Vector2.Min(SizeOf(label), room) : SizeOf(label);
        var (anchor, free) = (new Vector2((int)label.Align % 3, 2 - ((int)label.Align / 3)) / 2, new Vector2(1, label.Size * 2 * Leading));
        var (corner, scale) = (((room - size) * anchor) + (free / 2), box.Size / room);
        return Places.Seen(label.Object, new Rect(box.Min + (corner * scale), (size - free) * scale));
    }

    static Rect Shared(Rect one, Rect other)
    {
        var min = Vector2.Max(one.Min, other.Min);
        return new Rect(min, Vector2.Min(one.Max, other.Max) - min);
    }

    static bool Covers(Rect plate, Rect box) =>
        Vector2.Min(plate.Min, box.Min) == plate.Min && Vector2.Max(plate.Max, box.Max) == plate.Max;

    /// <summary>A panel or a plain area, which hides the texts that are drawn before it.</summary>
    static bool IsPlate(SceneObject thing) =>
        thing.GetComponent<Image>() is { IsRunning: true, Color.A: > Opaque } image
        && (image.Sprite is null || image.Type == ImageType.Sliced);

    /// <summary>Numbers and names fly up in a fight, wherever others do.</summary>
    static bool IsPassing(Label label)
    {
        var at = label.Object;
        while (at is not null && !at.Name.StartsWith("AB_FX_", StringComparison.Ordinal))
        {
            at = at.Parent;
        }

        return at is not null;
    }

    /// <summary>The later text stands on a picture of its own, which hides the earlier one.</summary>
    static bool HasGround(Label later, Label earlier, Rect shared)
    {
        for (var at = later.Object.Parent; at is not null && !earlier.Object.IsBelow(at); at = at.Parent)
        {
            if (at.GetComponent<Image>() is { IsRunning: true, Color.A: > Opaque } && Covers(Places.Of(at), shared))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Where the game is built and tried out, scripts go by their names, and the words are English.</summary>
    static bool IsForPlayers(SceneObject? thing) =>
        thing is null
        || (
            thing.Name
                is not (
                    "ZVM_UI_DEV_CONSOLE"
                    or "ZVM_UI_DEBUG_DISPLAY"
                    or "NUF_CUTSCEN_SIM_PREFAB"
                    or "NUF_VOICE_LIST_PREFAB"
                    or "PATCH_TOOL"
                )
            && IsForPlayers(thing.Parent)
        );

    static bool IsShade(SceneObject thing) => thing.GetComponent<Image>() is { IsRunning: true, Color.A: > Opaque / 2 };

    static SceneObject? ScreenOf(SceneObject? thing) =>
        thing?.Parent is null || thing.GetComponent<ZVCUIBase>() is not null ? thing : ScreenOf(thing.Parent);

    [GeneratedRegex(@"\b[A-Z]{2,}_[A-Z_0-9]{3,}|\{\d\}")]
    private static partial Regex Key();

    /// <summary>The game, its build and the languages are called the same everywhere, and before one is chosen, all are shown.</summary>
    [GeneratedRegex(
        @"Veltrane|(App|Protocol|Data) Version|https?://\S+|\b\w\.[0-9a-f]{12}|English|WeChat|Weibo|Google|Apple|Facebook|Twitter|Steam|Server · |Korea · |Global · |For ages 12 and up"
    )]
    private static partial Regex Names();

    [GeneratedRegex("[A-Za-z][a-z]{3,}")]
    private static partial Regex EnglishWords();
}
