using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>Reads the texts on the screen as a proof-reader would. What it finds are hints: a long name may well be shortened on purpose.</summary>
static partial class Proofs
{
    /// <summary>In a layout's units: a text may stand out of its box by so much unnoticed.</summary>
    const float Leeway = 6;

    /// <summary>Of a line's height, the share above and below that letters leave free.</summary>
    const float Leading = 0.2f;

    /// <summary>Nothing can be read through what is more opaque than this.</summary>
    const float Opaque = 0.85f;

    static readonly HashSet<string> Told = [];

    /// <summary>Tells each finding once.</summary>
    /// <param name="isAtRest">Texts that still move may pass over each other.</param>
    public static void Read(Road road, string place, bool isAtRest)
    {
        foreach (var finding in road.Options.ReadsProofs ? Find(isAtRest).Concat(isAtRest ? FindBlocked() : []).Where(Told.Add) : [])
        {
            Console.WriteLine($"Proof at {place}: {finding}");
        }
    }

    static IEnumerable<string> Find(bool isAtRest)
    {
        var things = Things.Seen().Index().ToList();
        var labels = things.Where(static one => Things.TextOf(one.Item).Length > 0 && Places.IsOnScreen(one.Item));
        var texts = labels
            .Select(static one => (Order: one.Index, Label: one.Item.GetComponent<Label>()!))
            .Where(static text => text.Label.Color.A > 0.1f);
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
                    )
                    .Label;
                if ((FaultOf(label) ?? (other is null ? null : $"meets \"{Things.TextOf(other.Object)}\"")) is { } fault)
                {
                    yield return $"{screen.Key?.Name} {label.Object.Parent?.Name}/{label.Object.Name} \"{(LongestTexts.IsShown ? "" : Things.TextOf(label.Object))}\" {fault}";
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

        // A panel with buttons of its own covers others on purpose.
        string? MessageOf(SceneObject cover, SceneObject button)
        {
            while (cover.Parent is { } parent && !button.IsBelow(parent))
            {
                cover = parent;
            }

            var parts = seen.FindAll(one => ReferenceEquals(one, cover) || one.IsBelow(cover));
            return parts.Exists(static one => ReferenceEquals(Places.HandlerOf(one), one))
                ? null
                : parts.Select(Things.TextOf).FirstOrDefault(static text => text.Length > 0);
        }
    }

    static string? FaultOf(Label label)
    {
        var (text, size, scale) = (Things.TextOf(label.Object), SizeOf(label), label.Object.LocalScale);
        // Some labels are squeezed until their text fits.
        var excess = (size with { X = size.X * scale.X / scale.Y }) - label.Object.Rect.Size;
        var isLaidOut = label.Object.Rect.Width > label.Size;
        var isKorean = ZVCStringTable.GetNationalCode() == ZVM_NATIONAL_CODE.NNC_KOREA;
        return Key().IsMatch(text) ? "is a key"
            : LongestTexts.IsShown && label.Ellipsis ? null
            : excess.X > (label.Ellipsis ? 1 : Leeway) ? $"is too wide by {excess.X:0}"
            : label.Wrap && isLaidOut && excess.Y > label.Size / 2 ? $"is too high by {excess.Y:0}"
            : isKorean && EnglishWords().IsMatch(text) ? "is in English"
            : null;
    }

    static Vector2 SizeOf(Label label) =>
        new(label.Wrap ? Math.Min(label.PreferredWidth, label.Object.Rect.Width) : label.PreferredWidth, label.PreferredHeight);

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

    static SceneObject? ScreenOf(SceneObject? thing) =>
        thing?.Parent is null || thing.GetComponent<ZVCUIBase>() is not null ? thing : ScreenOf(thing.Parent);

    [GeneratedRegex(@"\b[A-Z]{2,}_[A-Z_0-9]{3,}|\{\d\}")]
    private static partial Regex Key();

    [GeneratedRegex("[A-Za-z][a-z]{3,}")]
    private static partial Regex EnglishWords();
}
