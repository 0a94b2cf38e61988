using System.Reflection;

namespace Veltrane.Engine;

/// <remarks>
/// Delegates of the exact type: reflection's own calls compile a method for each property on their second use, which the first
/// opening of a screen would wait for.
/// </remarks>
abstract class PropertyMember : LayoutMember
{
    public override string Name => Property.Name;

    public override Type Type => Property.PropertyType;

    protected PropertyInfo Property { get; private set; } = null!;

    public static PropertyMember Of(PropertyInfo property)
    {
        var kind = typeof(Typed<,>).MakeGenericType(property.DeclaringType!, property.PropertyType);
        var member = (PropertyMember)Activator.CreateInstance(kind)!;
        member.Property = property;
        member.IsShownText = property.IsDefined(typeof(ShownTextAttribute));
        return member;
    }

    sealed class Typed<TOwner, TValue> : PropertyMember
        where TOwner : class
    {
        Func<TOwner, TValue> Getter => field ??= Property.GetMethod!.CreateDelegate<Func<TOwner, TValue>>();

        Action<TOwner, TValue>? Setter => field ??= Property.SetMethod?.CreateDelegate<Action<TOwner, TValue>>();

        public override object? Get(object owner) => Getter((TOwner)owner);

        public override void Set(object owner, object? value) => Setter!((TOwner)owner, (TValue)value!);

        public override void Prepare()
        {
            _ = (Getter, Setter);
            WarmUp.PrepareMethods(GetType());
        }
    }
}
