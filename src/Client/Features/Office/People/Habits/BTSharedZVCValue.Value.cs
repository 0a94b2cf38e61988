/*
 * Holds the typed value, which BoxedValue reads and writes as an object; a non-null object that is
 * not a T throws.
 */
namespace Veltrane.Client;

public abstract class BTSharedZVCValue<T>(T first) : BTSharedZVCValue
{
    public T Value { get; set; } = first;

    public override object? BoxedValue
    {
        get => Value;
        set => Value = (T)value!;
    }
}
