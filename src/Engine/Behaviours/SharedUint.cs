/*
 * Holds a uint; a plain one converts into a new variable.
 */
namespace Veltrane.Engine;

public sealed class SharedUint : SharedVariable<uint>
{
    public static implicit operator SharedUint(uint value) => new() { Value = value };
}
