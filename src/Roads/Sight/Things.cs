using System.Globalization;
using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>
/// Finds what a road names among the objects that can be seen: by its text, the key of its text, its own name or the class of one of its
/// components. "A > B" is the B nearest to A, "B#2" the second B in reading order, and * stands for any letters.
/// </summary>
public static partial class Things
{
    /// <summary>In reading order; those named by their text first.</summary>
    public static List<SceneObject> Find(string thing) => Find(thing, static _ => true);

    /// <param name="counts">Which of the objects may be meant, before "#2" counts them.</param>
    public static List<SceneObject> Find(string thing, Func<SceneObject, bool> counts)
    {
        var seen = Seen();
        List<SceneObject>? found = null;
        var parts = thing.Split(" > ");
        foreach (var (index, part) in parts.Index())
        {
            var numbered = Numbered().Match(part);
            var named = Named(seen, numbered.Success ? numbered.Groups[1].Value : part);
            named = index == parts.Length - 1 ? named.FindAll(one => counts(one)) : named;
            found = found is null ? named : [.. found.SelectMany(anchor => Near(anchor, parts[index - 1], named)).Distinct()];
            if (numbered.Success)
            {
                found = [.. found.Skip(int.Parse(numbered.Groups[2].Value, CultureInfo.InvariantCulture) - 1).Take(1)];
            }
        }

        return found!;
    }

    /// <summary>What a label says, without its tags and on one line; empty for other objects.</summary>
    public static string TextOf(SceneObject thing) => thing.GetComponent<Label>() is { IsRunning: true } label ? Plain(label.Text) : "";

    /// <summary>All that is switched on and not transparent, wherever it lies, in the order of the tree.</summary>
    internal static List<SceneObject> Seen()
    {
        List<SceneObject> seen = [];
        foreach (var root in World.Roots)
        {
            Collect(root, seen);
        }

        return seen;
    }

    internal static IEnumerable<SceneObject> InReadingOrder(IEnumerable<SceneObject> things) =>
        things
            .Select(static one => (Thing: one, Places.Of(one).Center))
            .OrderBy(static one => -MathF.Round(one.Center.Y / 4))
            .ThenBy(static one => one.Center.X)
            .Select(static one => one.Thing);

    static void Collect(SceneObject at, List<SceneObject> into)
    {
        if (!at.IsActive || at.GetComponent<OpacityGroup>() is { IsRunning: true, Alpha: < 0.02f })
        {
            return;
        }

        into.Add(at);
        foreach (var child in at.Children)
        {
            Collect(child, into);
        }
    }

    static List<SceneObject> Named(List<SceneObject> seen, string name)
    {
        var texts = Translations.Of(name).Select(Plain).Append(name).ToArray();
        var byText = seen.Where(one => TextOf(one) is { Length: > 0 } text && texts.Any(wanted => Fits(wanted, text, ignoreCase: true)));
        var byName = seen.Where(one => Fits(name, one.Name, ignoreCase: false) || one.Components.Any(part => part.GetType().Name == name));
        var texted = InReadingOrder(byText.Where(Places.IsOnScreen)).ToList();
        // A button that is called what it says is one thing, not two.
        return [.. texted, .. InReadingOrder(byName.Where(one => Places.IsOnScreen(one) && !texted.Exists(text => text.IsBelow(one))))];
    }

    static bool Fits(string pattern, string text, bool ignoreCase) =>
        pattern.Contains('*')
            ? System.IO.Enumeration.FileSystemName.MatchesSimpleExpression(pattern, text, ignoreCase)
            : text.Equals(pattern, ignoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal);

    /// <summary>
    /// Those inside an anchor. A label has no inside: from there the search widens, parent by parent, as far as an object that is called
    /// what the label says, such as its button.
    /// </summary>
    static IEnumerable<SceneObject> Near(SceneObject anchor, string name, List<SceneObject> candidates)
    {
        var around = anchor;
        while (
            TextOf(anchor).Length > 0
            && !candidates.Exists(one => one.IsBelow(around))
            && around.GetComponent<ZVCUIBase>() is null
            && around.Name != name
            && around.Parent is { } parent
        )
        {
            around = parent;
        }

        return candidates.Where(one => one.IsBelow(around));
    }

    /// <summary>Without tags, on one line.</summary>
    internal static string Plain(string text) => Spaces().Replace(Tags().Replace(text, ""), " ").Trim();

    [GeneratedRegex(@"^(.+)#(\d+)$")]
    private static partial Regex Numbered();

    [GeneratedRegex("</?(b|i|u|s|color|size)(=[^>]*)?>")]
    private static partial Regex Tags();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Spaces();
}
