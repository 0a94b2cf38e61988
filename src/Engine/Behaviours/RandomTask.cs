namespace Veltrane.Engine;

/// <summary>One of its tasks, another one each time.</summary>
public sealed class RandomTask : BehaviourGroup
{
    BehaviourTask? chosen;

    protected override void OnStart() => chosen = Tasks.Length == 0 ? null : Random.Shared.GetItems(Tasks, 1)[0];

    protected override BehaviourStatus OnTick() => chosen?.Run() ?? BehaviourStatus.Failure;
}
