namespace Veltrane.Engine;

/// <summary>A component as a layout describes it.</summary>
sealed class ComponentPlan(ClassSchema schema, ObjectPlan owner, MarkupElement source)
{
    /// <summary>Where the component was written first.</summary>
    public MarkupElement Source { get; } = source;

    public ClassSchema Schema { get; } = schema;

    public ObjectPlan Owner { get; } = owner;

    public FieldPlans Fields { get; } = new();

    public int Index { get; set; }
}
