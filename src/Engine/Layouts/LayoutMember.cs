using System.Reflection;

namespace Veltrane.Engine;

/// <summary>A field or property that layouts fill.</summary>
abstract class LayoutMember(MemberInfo info, Type type, bool canSet)
{
    ValueKind? kind;

    public string Name { get; } = info.Name;

    public Type Type { get; } = type;

    public bool CanSet { get; } = canSet;

    public ValueKind Kind => kind ??= ValueKinds.Of(Type);

    public abstract object? Get(object owner);

    public abstract void Set(object owner, object? value);

    /// <summary>The field's listener list; a class may leave it empty until a layout names a listener.</summary>
    public IListenerList GetListeners(object owner)
    {
        if (Get(owner) is not IListenerList list)
        {
            list = (IListenerList)Activator.CreateInstance(Type)!;
            Set(owner, list);
        }

        return list;
    }

    public static LayoutMember Of(MemberInfo info)
    {
        if (info is FieldInfo field)
        {
            return new FieldMember(field);
        }

        // Reflection's own property calls compile a method each on their second use, which a first layout would wait for.
        var property = (PropertyInfo)info;
        var type = typeof(PropertyMember<,>).MakeGenericType(property.DeclaringType!, property.PropertyType);
        return (LayoutMember)Activator.CreateInstance(type, property)!;
    }

    sealed class FieldMember(FieldInfo field) : LayoutMember(field, field.FieldType, !field.IsInitOnly)
    {
        public override object? Get(object owner) => field.GetValue(owner);

        public override void Set(object owner, object? value) => field.SetValue(owner, value);
    }

    sealed class PropertyMember<TOwner, TValue>(PropertyInfo property) : LayoutMember(property, property.PropertyType, property.SetMethod is { IsPublic: true })
        where TOwner : class
    {
        Func<TOwner, TValue>? getter;
        Action<TOwner, TValue>? setter;

        public override object? Get(object owner) => (getter ??= property.GetMethod!.CreateDelegate<Func<TOwner, TValue>>())((TOwner)owner);

        public override void Set(object owner, object? value) =>
            (setter ??= property.SetMethod!.CreateDelegate<Action<TOwner, TValue>>())((TOwner)owner, (TValue)value!);
    }
}
