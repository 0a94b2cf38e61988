/*
 * Holds a float; a plain one converts into a new variable.
 */
namespace Veltrane.Engine;

public sealed class SharedFloat : SharedVariable<float>
{
    public static implicit operator SharedFloat(float value) => new() { Value = value };
}
