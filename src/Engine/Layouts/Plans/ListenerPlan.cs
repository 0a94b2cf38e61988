using System.Reflection;

namespace Veltrane.Engine;

/// <summary>A listener that the layout names for an event.</summary>
sealed class ListenerPlan : ValuePlan
{
    public ComponentPlan? Target { get; set; }

    public MethodInfo? Method { get; set; }

    /// <summary>Null: the event's own value is handed on.</summary>
    public ValuePlan? Constant { get; set; }

    public override object? Make(in MadeTree made) =>
        Target is null || Method is null
            ? null
            : new LayoutListener(made.Components[Target.Index], Method, Constant is null, Constant?.Make(made));
}
