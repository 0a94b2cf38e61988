namespace Veltrane.Engine;

/// <summary>An object or component of the same tree. It is known once the whole layout is read; until then, and if it is missing, null.</summary>
sealed class ReferenceValue : ValuePlan
{
    public ObjectPlan? Object { get; set; }

    public ComponentPlan? Component { get; set; }

    public override object? Make(in MadeTree made) =>
        Component is not null ? made.Components[Component.Index]
        : Object is not null ? made.Objects[Object.Index]
        : null;
}
