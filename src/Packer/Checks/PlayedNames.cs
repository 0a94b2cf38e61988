using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>
/// Code plays movements, sets triggers and puts on skins by name. A figure or an animator that lacks one says nothing, and a player looks at
/// something that stands still. Where that is meant, UnmovedNames.tsv has the reason.
/// </summary>
public sealed partial class PlayedNames
{
    const string ReasonsFile = "UnmovedNames.tsv";

    /// <summary>For each class what the layouts have in which it stands.</summary>
    readonly Dictionary<string, HashSet<string>> around = [];

    readonly HashSet<string> all = [];

    public void Note(object? asset) => all.UnionWith(NamesOf(asset));

    public void Note(SceneObject made)
    {
        List<Component> components = [.. ComponentsOf(made)];
        HashSet<string> names = [.. components.SelectMany(static one => NamesOf(DataOf(one)))];
        foreach (var type in components.SelectMany(static one => Lineage(one.GetType())).Distinct())
        {
            if (!around.TryGetValue(type.Name, out var known))
            {
                around.Add(type.Name, known = []);
            }

            known.UnionWith(names);
        }
    }

    /// <param name="sourceFolder">Has the reasons, in the packer's part.</param>
    public IEnumerable<Finding> Check(string sourceFolder, IEnumerable<(string Path, string Text)> sources)
    {
        var reasons = new Reasons(sourceFolder, ReasonsFile);
        foreach (var (path, text) in sources.Where(static source => source.Path.Contains("Client")))
        {
            // A large class has several files, such as ZVCUIShop.Purchase.cs.
            var owner = Path.GetFileName(path).Split('.')[0];
            foreach (Match start in Playing().Matches(text))
            {
                var said = text[start.Index..EndOf(text, start.Index + start.Length)];
                var isValue = start.Value.EndsWith('=');
                foreach (var name in Quoted().Matches(said).Select(static name => name.Groups[1].Value))
                {
                    // Beside values of such fields stand the names of columns and objects, which are not in capitals.
                    if (!(isValue && name.Any(char.IsLower)) && !Has(owner, name, said) && !reasons.Excuse($"{owner}.{name}"))
                    {
                        yield return new(
                            path,
                            CodeCheck.LineAt(text, start.Index),
                            $"No figure or animator that {owner} has to do with knows {name}, and {ReasonsFile} has no reason for it"
                        );
                    }
                }
            }
        }

        foreach (var outdated in reasons.Outdated(static name => $"{name} needs no reason"))
        {
            yield return outdated;
        }
    }

    bool Has(string owner, string name, string said)
    {
        var known = around.TryGetValue(owner, out var near) && near.Count > 0 ? near : all;
        return known.Contains(name)
            // A part of a name, which is put together there.
            || (said.Contains('+') && known.Any(one => one.Contains(name, StringComparison.Ordinal)));
    }

    static IEnumerable<string> NamesOf(object? asset) =>
        asset switch
        {
            AnimatorData animator => animator.Names,
            SkeletonData skeleton => skeleton.Names,
            _ => [],
        };

    static object? DataOf(Component component) =>
        component switch
        {
            Animator animator => animator.Data,
            SkeletonGraphic figure => figure.Data,
            SkeletonAnimation figure => figure.Data,
            _ => null,
        };

    static IEnumerable<Component> ComponentsOf(SceneObject made) => made.Components.Concat(made.Children.SelectMany(ComponentsOf));

    static IEnumerable<Type> Lineage(Type type)
    {
        for (var one = type; one is not null && one != typeof(Component); one = one.BaseType)
        {
            yield return one;
        }
    }

    /// <summary>Where an argument list, or a value that begins there, is over.</summary>
    static int EndOf(string text, int start)
    {
        var (depth, isQuoted) = (0, false);
        for (var i = start; i < text.Length; i++)
        {
            var sign = text[i];
            isQuoted ^= sign == '"';
            depth +=
                isQuoted ? 0
                : sign is '(' or '[' or '{' ? 1
                : sign is ')' or ']' or '}' ? -1
                : 0;
            if (depth < 0 || (!isQuoted && depth == 0 && sign == ';'))
            {
                return i;
            }
        }

        return text.Length;
    }

    [GeneratedRegex(
        """
            \b(?:(?:Play|PlayOnce|PlayAnim|PlayLoadingAnim|PlaySpineAnimation|SetAnimation|AddAnimation|SetTrigger|SetBool|SetInteger|SetSkin|HasSkin)\(
            |\w*(?:[Aa]nim|ANIM|[Ss]kin|SKIN|TRIGGER)\w*\s*=(?![=>]))
            """,
        RegexOptions.IgnorePatternWhitespace
    )]
    private static partial Regex Playing();

    [GeneratedRegex("(?<!\\$)\"(?!SI_)(\\w+)\"(?!\\.Length)")]
    private static partial Regex Quoted();
}
