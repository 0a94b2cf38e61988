namespace Veltrane.Engine;

/// <summary>Runs one of its tasks, which is drawn anew at each start.</summary>
public sealed class RandomTask : BehaviourGroup
{
    BehaviourTask? chosen;

    protected override void OnStart() => chosen = Tasks.Length == 0 ? null : Random.Shared.GetItems(Tasks, 1)[0];

    protected override BehaviourStatus OnTick() => chosen?.Run() ?? BehaviourStatus.Failure;
}
