namespace Veltrane.Engine;

/// <summary>
/// The base of scene objects and components. A destroyed one equals null, and every operation on it does nothing,
/// so that <c>x?.Hide()</c> and <c>x == null</c> are both safe to write without knowing whether x still lives.
/// </summary>
#pragma warning disable CS0660, CS0661 // identity is reference identity; only the comparison with null differs
public abstract class EngineObject
#pragma warning restore CS0660, CS0661
{
    public bool IsDestroyed { get; protected set; }

    public static bool operator ==(EngineObject? a, EngineObject? b)
    {
        if (ReferenceEquals(a, b))
        {
            return true;
        }

        return (a is null || a.IsDestroyed) && (b is null || b.IsDestroyed);
    }

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);
}
