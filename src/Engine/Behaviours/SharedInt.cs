/*
 * Holds an int; a plain one converts into a new variable.
 */
namespace Veltrane.Engine;

public sealed class SharedInt : SharedVariable<int>
{
    public static implicit operator SharedInt(int value) => new() { Value = value };
}
