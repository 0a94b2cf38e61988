namespace Veltrane.Engine;

/// <summary>Turns success of its only task into failure and the other way round.</summary>
public sealed class InvertTask : BehaviourGroup
{
    protected override BehaviourStatus OnTick() =>
        Tasks[0].Run() switch
        {
            BehaviourStatus.Success => BehaviourStatus.Failure,
            BehaviourStatus.Failure => BehaviourStatus.Success,
            var running => running,
        };
}
