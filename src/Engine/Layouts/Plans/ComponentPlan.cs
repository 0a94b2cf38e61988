namespace Veltrane.Engine;

/// <summary>A component as a layout describes it.</summary>
sealed class ComponentPlan(ClassSchema schema, ObjectPlan owner, MarkupElement source)
{
    /// <summary>Where the component was written first.</summary>
    public MarkupElement Source { get; } = source;

    public ClassSchema Schema { get; private set; } = schema;

    public ObjectPlan Owner { get; } = owner;

    public FieldPlans Fields { get; } = new();

    public int Index { get; set; }

    /// <summary>Changes the class to a derived one. What is written already stays: base classes' fields come first.</summary>
    public void Become(Type derived) => Schema = ClassSchema.Of(derived);

    /// <summary>By the name of its class or of one that this is derived from.</summary>
    public bool IsCalled(ReadOnlySpan<char> className)
    {
        for (var type = Schema.Type; type != typeof(Component) && type is not null; type = type.BaseType)
        {
            if (className.SequenceEqual(type.Name))
            {
                return true;
            }
        }

        return false;
    }
}
