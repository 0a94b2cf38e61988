using System.Reflection;

namespace Veltrane.Engine;

/// <summary>A field or property that layouts fill.</summary>
abstract class LayoutMember
{
    ValueKind? kind;

    public abstract string Name { get; }

    public abstract Type Type { get; }

    public ValueKind Kind => kind ??= ValueKinds.Of(Type);

    /// <summary>A text that the player reads.</summary>
    public bool IsShownText { get; private protected set; }

    public static LayoutMember Of(MemberInfo info) =>
        info is FieldInfo field ? new FieldMember(field) : PropertyMember.Of((PropertyInfo)info);

    public abstract object? Get(object owner);

    public abstract void Set(object owner, object? value);

    /// <summary>Does in advance what would slow down the first use.</summary>
    public virtual void Prepare() { }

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

    sealed class FieldMember(FieldInfo info) : LayoutMember
    {
        public override string Name => info.Name;

        public override Type Type => info.FieldType;

        public override object? Get(object owner) => info.GetValue(owner);

        public override void Set(object owner, object? value) => info.SetValue(owner, value);
    }
}
