/*
 * Passes setting up and ending on to the tasks within, which BehaviourPlan.Make hands over through
 * Fill.
 */
namespace Veltrane.Engine;

/// <summary>A task that runs others.</summary>
public abstract class BehaviourGroup : BehaviourTask
{
    private protected BehaviourTask[] Tasks { get; private set; } = [];

    internal void Fill(BehaviourTask[] tasks) => Tasks = tasks;

    internal override void SetUp(BehaviourTree tree)
    {
        base.SetUp(tree);
        foreach (var task in Tasks)
        {
            task.SetUp(tree);
        }
    }

    protected override void OnEnd()
    {
        // Tasks that are not running ignore End, so finished ones don't end twice.
        foreach (var task in Tasks)
        {
            task.End();
        }
    }
}
