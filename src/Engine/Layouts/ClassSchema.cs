using System.Collections.Concurrent;
using System.Reflection;

namespace Veltrane.Engine;

/// <summary>
/// The public fields and settable properties of a component or record class, base classes first and in the order in which they are
/// declared. They are filled in that order: a slider needs its limits before its value.
/// </summary>
sealed class ClassSchema
{
    const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, ClassSchema> Known = new();
    static readonly ConcurrentDictionary<MemberInfo, LayoutMember> KnownMembers = new();

    readonly List<MemberInfo> infos = [];
    readonly List<LayoutMember?> found = [];
    readonly Dictionary<string, int> places = new(StringComparer.Ordinal);
    readonly Dictionary<string, int> loosePlaces = new(StringComparer.OrdinalIgnoreCase);
    LayoutMember[]? members;
    int[]? neverNull;
    int[]? required;

    ClassSchema(Type type)
    {
        Type = type;
        Collect(type);
    }

    public Type Type { get; }

    /// <summary>All members that a copy takes over from its original.</summary>
    public ReadOnlySpan<LayoutMember> Members =>
        members ??= [.. infos.Select(MemberOf).Where(static member => member.Kind != ValueKind.None)];

    /// <summary>The places of fields that are never null by their type, and yet are until a layout fills them.</summary>
    public ReadOnlySpan<int> Required => required ??= FindRequired();

    /// <summary>The known names, for a message about an unknown one.</summary>
    public string Names => string.Join(", ", infos.Select(static info => info.Name).Order(StringComparer.OrdinalIgnoreCase));

    public static ClassSchema Of(Type type) => Known.GetOrAdd(type, static type => new ClassSchema(type));

    /// <summary>The place of that name, or -1; "color" finds "Color" unless another one is written just so.</summary>
    public int IndexOf(string name) => places.TryGetValue(name, out var place) || loosePlaces.TryGetValue(name, out place) ? place : -1;

    public LayoutMember this[int place] => found[place] ??= MemberOf(infos[place]);

    public object Create() => Activator.CreateInstance(Type)!;

    /// <summary>Asks reflection for all that reading and copying will need. It runs none of the class's code, so any thread may.</summary>
    public void Prepare()
    {
        neverNull ??= FindNeverNull();
        foreach (var member in Members)
        {
            member.Prepare();
        }
    }

    int[] FindRequired()
    {
        object? blank = null;
        return Array.FindAll(neverNull ??= FindNeverNull(), place => this[place].Get(blank ??= Create()) is null);
    }

    int[] FindNeverNull()
    {
        var nullability = new NullabilityInfoContext();
        var places = new List<int>();
        for (var i = 0; i < infos.Count; i++)
        {
            if (
                infos[i] is FieldInfo { FieldType.IsValueType: false } field
                && this[i].Kind is ValueKind.Object or ValueKind.Component or ValueKind.Asset
                && nullability.Create(field).WriteState == NullabilityState.NotNull
            )
            {
                places.Add(i);
            }
        }

        return [.. places];
    }

    static LayoutMember MemberOf(MemberInfo info) => KnownMembers.GetOrAdd(info, LayoutMember.Of);

    void Collect(Type? type)
    {
        if (type is null || type == typeof(object) || type == typeof(ValueType) || type == typeof(EngineObject))
        {
            return;
        }

        Collect(type.BaseType);
        foreach (var field in type.GetFields(Own).OrderBy(static field => field.MetadataToken))
        {
            Add(field, field.FieldType, !field.IsInitOnly);
        }

        // A boxed struct's properties cannot be set through delegates; records that are structs have fields.
        foreach (var property in type.GetProperties(Own).OrderBy(static property => property.MetadataToken))
        {
            if (!type.IsValueType && property.GetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0)
            {
                Add(property, property.PropertyType, property.SetMethod is { IsPublic: true });
            }
        }
    }

    void Add(MemberInfo info, Type type, bool canSet)
    {
        if ((!canSet && !typeof(IListenerList).IsAssignableFrom(type)) || info.IsDefined(typeof(NotInLayoutAttribute)))
        {
            return;
        }

        if (places.TryGetValue(info.Name, out var overridden))
        {
            infos[overridden] = info;
            return;
        }

        places.Add(info.Name, infos.Count);
        loosePlaces.TryAdd(info.Name, infos.Count);
        infos.Add(info);
        found.Add(null);
    }
}
