using System.Collections;
using System.Reflection;

namespace Veltrane.Bench;

/// <summary>Fills records with the same plausible values at every run: ids, counts and names as a long-playing account has them.</summary>
sealed class RecordFiller(int seed, IReadOnlyDictionary<string, int> counts)
{
    const int DeepestRecord = 12;

    readonly Random random = new(seed);
    int depth;

    int UsualCount => depth < 4 ? 3 : 1;

    public static IEnumerable<FieldInfo> WiredFields(Type type)
    {
        var inherited = type.BaseType == typeof(object) || type.BaseType == typeof(ValueType) ? [] : WiredFields(type.BaseType!);
        return inherited.Concat(
            type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.IsDefined(typeof(NotWiredAttribute)) && !field.FieldType.IsAssignableTo(typeof(Delegate)))
        );
    }

    public T Fill<T>()
        where T : ISerializable => (T)Fill(typeof(T));

    public ISerializable Fill(Type type)
    {
        var record = (ISerializable)Activator.CreateInstance(type)!;
        FillFields(record);
        return record;
    }

    void FillFields(object record)
    {
        depth++;
        foreach (var field in WiredFields(record.GetType()))
        {
            // Arrays of a fixed length have it from the constructor.
            var slots = (field.GetValue(record) as Array)?.Length ?? 0;
            field.SetValue(record, Value(field.FieldType, slots > 0 ? slots : counts.GetValueOrDefault(field.Name, UsualCount)));
        }

        depth--;
    }

    object? Value(Type type, int count)
    {
        if (typeof(ISerializable).IsAssignableFrom(type))
        {
            return Record(type);
        }

        if (type.IsEnum)
        {
            return Enum.GetValues(type).GetValue(random.Next(Enum.GetValues(type).Length));
        }

        if (type.IsArray)
        {
            return Array(type.GetElementType()!, count);
        }

        return type.IsGenericType ? Container(type, count) : Plain(type);
    }

    object? Record(Type type)
    {
        if (depth > DeepestRecord)
        {
            return type.IsValueType ? Activator.CreateInstance(type) : null;
        }

        var record = Activator.CreateInstance(type)!;
        FillFields(record);
        return record;
    }

    Array Array(Type element, int count)
    {
        var array = System.Array.CreateInstance(element, count);
        for (var i = 0; i < count; i++)
        {
            array.SetValue(Value(element, UsualCount), i);
        }

        return array;
    }

    object Container(Type type, int count)
    {
        var container = Activator.CreateInstance(type)!;
        var arguments = type.GetGenericArguments();
        var add = type.GetMethod("Add", arguments)!;
        for (var i = 0; i < count; i++)
        {
            if (container is IDictionary map)
            {
                map[Value(arguments[0], 0)!] = Value(arguments[1], UsualCount);
            }
            else
            {
                add.Invoke(container, [Value(arguments[0], UsualCount)]);
            }
        }

        return container;
    }

    object Plain(Type type) =>
        Type.GetTypeCode(type) switch
        {
            TypeCode.Boolean => random.Next(2) == 1,
            TypeCode.SByte => (sbyte)random.Next(8),
            TypeCode.Byte => (byte)random.Next(100),
            TypeCode.Int16 => (short)random.Next(2_000),
            TypeCode.UInt16 => (ushort)random.Next(ushort.MaxValue),
            TypeCode.Int32 => random.Next(3) == 0 ? random.Next(100_000) : random.Next(100),
            TypeCode.UInt32 => (uint)random.Next(100_000),
            TypeCode.Int64 => 1_000_000_000_000 + random.Next(),
            TypeCode.UInt64 => (ulong)random.Next(),
            TypeCode.Single => random.Next(100_000) / 100f,
            TypeCode.Double => random.NextDouble(),
            TypeCode.DateTime => new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddMinutes(random.Next(500_000)),
            TypeCode.String => $"name {random.Next(100_000)}",
            _ => type == typeof(TimeSpan) ? TimeSpan.FromMinutes(random.Next(10_000)) : new BitArray(64),
        };
}
