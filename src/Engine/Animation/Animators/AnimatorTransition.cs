namespace Veltrane.Engine;

/// <summary>A way into a state that opens when all of its conditions hold. Without a source it leads there from every state.</summary>
sealed record AnimatorTransition(string? From, string To, AnimatorCondition[] Conditions)
{
    public bool HasTrigger => Array.Exists(Conditions, static condition => condition.Compare == AnimatorCompare.Triggered);
}
