using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Veltrane.LocalServer;

/// <summary>
/// Saved state as text. Of the game's own records it holds the fields that travel, by name: unlike their wire form it stays
/// readable when a record gets a new field.
/// </summary>
static class RecordJson
{
    static readonly JsonSerializerOptions options = new()
    {
        WriteIndented = true,
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepWiredFields } },
    };

    public static byte[] Write<T>(T record) => JsonSerializer.SerializeToUtf8Bytes(record, options);

    public static T Read<T>(byte[] json) => JsonSerializer.Deserialize<T>(json, options) ?? throw new JsonException("no record");

    public static object Read(JsonElement json, Type type) => json.Deserialize(type, options) ?? throw new JsonException("no record");

    static void KeepWiredFields(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object || !type.Type.IsAssignableTo(typeof(ISerializable)))
        {
            return;
        }

        type.Properties.Clear();
        foreach (var field in type.Type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (PropertyOf(field) is var property && (property ?? (MemberInfo)field).IsDefined(typeof(NotWiredAttribute)))
            {
                continue;
            }

            var entry = type.CreateJsonPropertyInfo(field.FieldType, property?.Name ?? field.Name);
            entry.Get = field.GetValue;
            entry.Set = field.SetValue;
            type.Properties.Add(entry);
        }
    }

    /// <summary>The automatic property that the field stands behind.</summary>
    static PropertyInfo? PropertyOf(FieldInfo field) =>
        field.IsDefined(typeof(CompilerGeneratedAttribute)) && field.Name[0] == '<'
            ? field.DeclaringType!.GetProperty(
                field.Name[1..field.Name.IndexOf('>')],
                BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic
            )
            : null;
}
