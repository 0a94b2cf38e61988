/*
 * Fills records with random values through reflection and describes them as text, so that a test
 * can compare what was sent with what arrived. Fill goes through the fields that travel and asks
 * Value for each one, which calls itself for nested records, arrays, lists and maps and ends in
 * Plain. Describe walks the same fields, so both sides agree on what counts as content. All values
 * come from one seeded Random, so they depend on the order in which records are filled.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text;

namespace Veltrane.Model.Tests;

/// <summary>Fills any message or record with values that differ from its start values, and tells what a record holds.</summary>
sealed class RecordGraph(int seed)
{
    readonly Random random = new(seed);

    public ISerializable Fill(ISerializable record)
    {
        foreach (var field in WiredFields(record.GetType()))
        {
            field.SetValue(record, Value(field.FieldType, field.GetValue(record)));
        }

        return record;
    }

    /// <summary>
    /// The order of the cases matters: a string is also an IEnumerable and so is a map, so both
    /// must come before the general list. The kind of a time is printed because equal ticks alone
    /// would hide its loss.
    /// </summary>
    public static string Describe(object? value) =>
        value switch
        {
            null => "absent",
            string text => $"'{text}'",
            DateTime time => $"{time.Ticks} {time.Kind}",
            IDictionary map => $"{{{string.Join(", ", map.Keys.Cast<object>().Select(key => $"{key}: {Describe(map[key])}"))}}}",
            IEnumerable items => $"[{string.Join(", ", items.Cast<object?>().Select(Describe))}]",
            ISerializable record => Describe(record),
            _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
        };

    static string Describe(ISerializable record)
    {
        var text = new StringBuilder(record.GetType().Name).Append('(');
        foreach (var field in WiredFields(record.GetType()))
        {
            text.Append(field.Name).Append('=').Append(Describe(field.GetValue(record))).Append("; ");
        }

        return text.Append(')').ToString();
    }

    static IEnumerable<FieldInfo> WiredFields(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Where(field => !IsLocal(type, field));

    // The field behind an automatic property bears the property's name in brackets, that behind an event holds its subscribers.
    static bool IsLocal(Type type, FieldInfo field) =>
        field.FieldType.IsAssignableTo(typeof(Delegate))
        || (
            (field.Name.StartsWith('<') ? type.GetProperty(field.Name[1..field.Name.IndexOf('>')]) : (MemberInfo)field)?.IsDefined(
                typeof(NotWiredAttribute)
            ) ?? true
        );

    /// <summary>
    /// Nested records are always created, never left null, so a record type that held itself would
    /// recurse without end.
    /// </summary>
    object Value(Type type, object? start)
    {
        if (typeof(ISerializable).IsAssignableFrom(type))
        {
            return Fill((ISerializable)Activator.CreateInstance(type)!);
        }

        if (type.IsArray)
        {
            // Keeps the length the record starts with, because an array may have a fixed size on
            // the wire; an absent array gets one item.
            return Items(type.GetElementType()!, (start as Array)?.Length ?? 1);
        }

        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>))
        {
            return Map(type);
        }

        if (type.IsGenericType)
        {
            // Relies on a constructor that takes the items, as List has. Items is typed as Array,
            // so it is passed as one argument and not spread over the parameter list. The upper
            // bound is exclusive, which gives one or two items.
            return Activator.CreateInstance(type, Items(type.GetGenericArguments()[0], random.Next(1, 3)))!;
        }

        return Plain(type);
    }

    Array Items(Type type, int count)
    {
        var items = Array.CreateInstance(type, count);
        for (var i = 0; i < count; i++)
        {
            items.SetValue(Value(type, null), i);
        }

        return items;
    }

    IDictionary Map(Type type)
    {
        var map = (IDictionary)Activator.CreateInstance(type)!;
        // A single entry avoids equal random keys and any question of order.
        map[Value(type.GetGenericArguments()[0], null)] = Value(type.GetGenericArguments()[1], null);
        return map;
    }

    object Plain(Type type)
    {
        // From 2 to 99, so it differs from the common start values 0 and 1 and still fits the
        // smallest number types.
        var number = random.Next(2, 100);
        if (type.IsEnum)
        {
            // The number need not be a defined member; ToObject accepts it all the same.
            return Enum.ToObject(type, number);
        }

        if (type == typeof(DateTime))
        {
            return new DateTime(number, DateTimeKind.Utc);
        }

        if (type == typeof(TimeSpan))
        {
            return new TimeSpan(number);
        }

        // A bool may happen to equal its start value. ChangeType also covers strings, so 42
        // becomes "42".
        return type == typeof(bool) ? random.Next(2) == 1 : Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
    }
}
