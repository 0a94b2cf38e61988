/*
 * Holds text that starts as an empty string instead of null.
 */
namespace Veltrane.Engine;

public sealed class SharedString : SharedVariable<string>
{
    public SharedString() => Value = "";

    public static implicit operator SharedString(string value) => new() { Value = value };
}
