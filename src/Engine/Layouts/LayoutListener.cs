using System.Reflection;

namespace Veltrane.Engine;

/// <summary>A method of a component that a layout names for an event, with a constant or the event's own value.</summary>
public sealed class LayoutListener(Component target, MethodInfo method, bool passesValue, object? constant)
{
    public Component Target { get; } = target;

    public string Method => method.Name;

    public object? Constant { get; } = constant;

    /// <summary>Calls the method, unless its component is destroyed. A fault in it is logged.</summary>
    public void Invoke(object? eventValue = null)
    {
        if (Target.IsDestroyed)
        {
            return;
        }

        try
        {
            object?[]? arguments = method.GetParameters().Length == 0 ? null : [passesValue ? eventValue : Constant];
            method.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, $"{Target}, {Method}");
        }
    }

    /// <summary>The same call, aimed at a copy's own component and argument.</summary>
    internal LayoutListener Remapped(TreeCopy copy) =>
        new((Component)copy.Remap(Target)!, method, passesValue, Constant is EngineObject reference ? copy.Remap(reference) : Constant);
}
