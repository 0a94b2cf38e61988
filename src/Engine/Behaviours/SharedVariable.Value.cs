/*
 * Backs the boxed and the parsed access with one typed value: both write through Value, so an
 * override of it sees them.
 */
namespace Veltrane.Engine;

public abstract class SharedVariable<T> : SharedVariable
{
    public virtual T Value { get; set; } = default!;

    public override object? BoxedValue
    {
        get => Value;
        set => Value = (T)value!;
    }

    public override bool TryParse(string text)
    {
        if (!TextValue.TryParse(typeof(T), text, out var value))
        {
            return false;
        }

        Value = (T)value!;
        return true;
    }
}
