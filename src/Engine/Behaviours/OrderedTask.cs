namespace Veltrane.Engine;

/// <summary>Runs its tasks in their order, within one frame as far as they come.</summary>
public abstract class OrderedTask : BehaviourGroup
{
    int at;

    /// <summary>The status with which a task has to end for the next one to run.</summary>
    private protected abstract BehaviourStatus GoesOnAfter { get; }

    protected override void OnStart() => at = 0;

    protected override BehaviourStatus OnTick()
    {
        for (; at < Tasks.Length; at++)
        {
            var status = Tasks[at].Run();
            if (status != GoesOnAfter || !IsRunning)
            {
                return status;
            }
        }

        return GoesOnAfter;
    }
}
