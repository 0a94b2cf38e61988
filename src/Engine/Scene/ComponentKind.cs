using System.Collections.Concurrent;
using System.Reflection;

namespace Veltrane.Engine;

/// <summary>Earlier orders get their frame step first. The default is 0; input collectors stand below it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class FrameOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}

/// <summary>Which per-frame hooks a component class really has, so that the others cost nothing.</summary>
sealed class ComponentKind
{
    static readonly ConcurrentDictionary<Type, ComponentKind> Known = new();

    public bool HasFrame { get; private init; }

    public bool HasLateFrame { get; private init; }

    public bool HasFirstFrame { get; private init; }

    public int Order { get; private init; }

    public static ComponentKind Of(Component component) => Of(component.GetType());

    public static ComponentKind Of(Type type) =>
        Known.GetOrAdd(
            type,
            static type => new ComponentKind
            {
                HasFrame = Overrides(type, "OnFrame"),
                HasLateFrame = Overrides(type, "OnLateFrame"),
                HasFirstFrame = Overrides(type, "OnFirstFrame"),
                Order = type.GetCustomAttribute<FrameOrderAttribute>()?.Order ?? 0,
            }
        );

    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
