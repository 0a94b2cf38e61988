/*
 * Holds a bool; a plain one converts into a new variable.
 */
namespace Veltrane.Engine;

public sealed class SharedBool : SharedVariable<bool>
{
    public static implicit operator SharedBool(bool value) => new() { Value = value };
}
