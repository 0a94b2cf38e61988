namespace Veltrane.Roads;

/// <summary>
/// Marks a static method without parameters that returns a part of what the client knows of the player, such as a manager's list. At the
/// end of every road that part must be what a fresh sign-in makes it.
/// </summary>
/// <param name="except">Fields, by name, that may differ.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class RecordAttribute(params string[] except) : Attribute
{
    public IReadOnlyList<string> Except => except;
}
