using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Veltrane.Roads;

/// <summary>
/// Writes what travels of a record down as values by their paths. Absent, empty and zero all leave no line: the wire does not keep
/// them apart.
/// </summary>
/// <param name="leavesOut">Fields, by name.</param>
sealed class RecordLines(Dictionary<string, string> lines, Predicate<string> leavesOut)
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The objects that are being walked through. Parts of a record refer back to their owners.</summary>
    readonly HashSet<object> above = new(ReferenceEqualityComparer.Instance);

    public void Add(string path, object? value)
    {
        switch (value)
        {
            case null or Delegate or "" or false:
                break;
            case DateTime time:
                AddValue(path, time == default ? "0" : time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture));
                break;
            case string or bool or IFormattable:
                var isZero = value.GetType().IsValueType && value.Equals(Activator.CreateInstance(value.GetType()));
                AddValue(path, isZero ? "0" : Convert.ToString(value, CultureInfo.InvariantCulture)!);
                break;
            case not null when !IsTable(value.GetType()) && above.Add(value):
                AddParts(path, value);
                above.Remove(value);
                break;
        }
    }

    /// <summary>Rows of the tables are the same for everybody, and records keep those that they have looked up.</summary>
    static bool IsTable(Type type) => type.Name.Contains("Templet", StringComparison.Ordinal);

    static string FirstField(object? item) =>
        $"{(item is ISerializable ? item.GetType().GetFields(OwnFields).FirstOrDefault()?.GetValue(item) : item)}";

    static bool IsSet(Type type) =>
        type.GetInterfaces().Any(static one => one.IsGenericType && one.GetGenericTypeDefinition() == typeof(ISet<>));

    void AddValue(string path, string text)
    {
        if (text != "0")
        {
            lines[path] = text;
        }
    }

    void AddParts(string path, object value)
    {
        if (value is IDictionary dictionary)
        {
            foreach (DictionaryEntry entry in dictionary)
            {
                Add($"{path}[{entry.Key}]", entry.Value);
            }
        }
        else if (value is IEnumerable items)
        {
            var isSet = IsSet(value.GetType());
            // A reply's own lists are mostly the values of dictionaries, in no order of their own.
            var isUnordered = above.Count <= 2;
            var listed = items.Cast<object?>().ToList();
            var isKeyed = isUnordered && listed.Select(FirstField).Distinct().Count() == listed.Count;
            foreach (var (index, item) in (isUnordered ? [.. listed.OrderBy(FirstField, StringComparer.Ordinal)] : listed).Index())
            {
                Add($"{path}[{(isSet ? item : isKeyed ? FirstField(item) : index)}]", isSet ? true : item);
            }
        }
        else
        {
            AddFields(path, value, value.GetType());
        }
    }

    void AddFields(string path, object value, Type? type)
    {
        for (; type is not null; type = type.BaseType)
        {
            foreach (var field in type.GetFields(OwnFields))
            {
                // The field behind a property is called <Name>k__BackingField.
                var name = field.Name.TrimStart('<').Split('>')[0];
                var member = name == field.Name ? field : (MemberInfo?)type.GetProperty(name, OwnFields) ?? field;
                if (!leavesOut(name) && !member.IsDefined(typeof(NotWiredAttribute)))
                {
                    Add($"{path}.{name}", field.GetValue(value));
                }
            }
        }
    }
}
