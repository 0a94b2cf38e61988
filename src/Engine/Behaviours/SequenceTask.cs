namespace Veltrane.Engine;

/// <summary>One after the other, until one fails.</summary>
public sealed class SequenceTask : OrderedTask
{
    private protected override BehaviourStatus GoesOnAfter => BehaviourStatus.Success;
}
