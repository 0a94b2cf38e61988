using System.Reflection;

namespace Veltrane.Packer;

/// <summary>
/// A field that is declared with a question mark may be absent from a layout, and the code that reads it says nothing. Where no layout at all
/// gives it, a player misses something, or it is there for a reason: EmptyFields.tsv has those.
/// </summary>
public sealed class GivenFields
{
    const string ReasonsFile = "EmptyFields.tsv";

    readonly Dictionary<Type, FieldInfo[]> optional = [];
    readonly HashSet<string> names = [];
    readonly HashSet<string> given = [];

    /// <summary>Notes what a layout gives to its objects.</summary>
    public void Note(SceneObject made)
    {
        foreach (var component in made.Components)
        {
            if (!optional.TryGetValue(component.GetType(), out var fields))
            {
                optional[component.GetType()] = fields = [.. component.GetType().GetFields().Where(IsOptional)];
                names.UnionWith(fields.Select(NameOf));
            }

            given.UnionWith(fields.Where(field => field.GetValue(component) is not null).Select(NameOf));
        }

        foreach (var child in made.Children)
        {
            Note(child);
        }
    }

    /// <param name="sourceFolder">Has the reasons, in the packer's part.</param>
    public IEnumerable<Finding> Check(string sourceFolder)
    {
        var reasons = new Reasons(sourceFolder, ReasonsFile);
        var missing = names.Except(given).Where(name => !reasons.Excuse(name)).Order(StringComparer.Ordinal);
        return
        [
            .. missing.Select(name => new Finding(reasons.Path, 0, $"No layout gives {name}, and no reason stands here")),
            .. reasons.Outdated(name => given.Contains(name) ? $"A layout gives {name}" : $"No layout has a {name}"),
        ];
    }

    static string NameOf(FieldInfo field) => $"{field.DeclaringType!.Name.Split('`')[0]}.{field.Name}";

    static bool IsOptional(FieldInfo field) =>
        !field.IsStatic
        && !field.FieldType.IsValueType
        && !field.FieldType.IsAssignableTo(typeof(Delegate))
        && field.GetCustomAttribute<NotInLayoutAttribute>() is null
        && new NullabilityInfoContext().Create(field).ReadState == NullabilityState.Nullable;
}
