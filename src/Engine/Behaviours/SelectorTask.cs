namespace Veltrane.Engine;

/// <summary>One after the other, until one succeeds.</summary>
public sealed class SelectorTask : OrderedTask
{
    private protected override BehaviourStatus GoesOnAfter => BehaviourStatus.Failure;
}
