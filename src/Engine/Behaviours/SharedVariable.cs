namespace Veltrane.Engine;

/// <summary>A value that the tasks of one <see cref="BehaviourTree"/> share by its name.</summary>
public abstract class SharedVariable
{
    public abstract object? BoxedValue { get; set; }

    /// <summary>Takes the value from its written form; false leaves it as it was.</summary>
    public abstract bool TryParse(string text);

    public override string ToString() => BoxedValue?.ToString() ?? "";
}
