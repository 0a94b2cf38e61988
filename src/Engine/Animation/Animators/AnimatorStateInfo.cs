namespace Veltrane.Engine;

/// <summary>
/// Where an animator stands. The normalized time is 0 at the start and 1 after one pass, and keeps growing, also in states that do not
/// loop: waits for "more than 1" would hang otherwise.
/// </summary>
public readonly record struct AnimatorStateInfo(string Name, float Length, float Speed, bool Loops, float NormalizedTime)
{
    public bool IsName(string name) => Name == name;

    public bool HasEnded => NormalizedTime >= 1;
}
