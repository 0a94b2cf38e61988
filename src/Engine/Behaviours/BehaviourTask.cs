namespace Veltrane.Engine;

/// <summary>
/// Something that whoever has a <see cref="BehaviourTree"/> does or asks itself. Files fill the public fields before
/// <see cref="OnSetUp"/>; a field of a <see cref="SharedVariable"/> kind may be tied to a variable of the tree.
/// </summary>
public abstract class BehaviourTask
{
    public BehaviourTree Tree { get; private set; } = null!;

    protected SceneObject Object => Tree.Object;

    /// <summary>Started and not ended. A task that stops its own tree finds itself ended at once.</summary>
    protected bool IsRunning { get; private set; }

    /// <summary>Once, before the first start.</summary>
    protected virtual void OnSetUp() { }

    /// <summary>Each time it is its turn.</summary>
    protected virtual void OnStart() { }

    /// <summary>Every frame from the start on, until it is no longer running.</summary>
    protected abstract BehaviourStatus OnTick();

    /// <summary>Done, or stopped by somebody else.</summary>
    protected virtual void OnEnd() { }

    internal virtual void SetUp(BehaviourTree tree)
    {
        Tree = tree;
        OnSetUp();
    }

    internal BehaviourStatus Run()
    {
        if (!IsRunning)
        {
            IsRunning = true;
            OnStart();
        }

        var status = IsRunning ? OnTick() : BehaviourStatus.Failure;
        if (status != BehaviourStatus.Running)
        {
            End();
        }

        return status;
    }

    internal void End()
    {
        if (IsRunning)
        {
            IsRunning = false;
            OnEnd();
        }
    }
}
