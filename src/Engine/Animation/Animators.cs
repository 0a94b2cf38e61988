/*
 * Runs three lists in a fixed order on each Step: animators, then skeletons, then particle
 * systems. A component joins the list that its MovingOrder names and leaves it on Unregister;
 * components that are not IMoving are passed over.
 */
namespace Veltrane.Engine;

/// <summary>Steps every animator, skeleton and particle system that no owner steps by hand.</summary>
public static class Animators
{
    internal const int AnimatorOrder = 0;
    internal const int SkeletonOrder = 1;
    internal const int ParticleOrder = 2;

    /// <summary>
    /// Indexed by the order constants above, so a new constant needs a list here too.
    /// </summary>
    static readonly StepList[] Lists = [new(StepKind.Motion), new(StepKind.Motion), new(StepKind.Motion)];

    internal static void Step()
    {
        foreach (var list in Lists)
        {
            list.Run();
        }
    }

    internal static void Register(Component component)
    {
        if (component is IMoving moving)
        {
            Lists[moving.MovingOrder].Add(component);
        }
    }

    internal static void Unregister(Component component)
    {
        // A negative slot means that the component is in no list; the cast below relies on this
        // check.
        if (component.MotionSlot >= 0)
        {
            Lists[((IMoving)component).MovingOrder].Remove(component);
        }
    }

    internal static void Reset()
    {
        foreach (var list in Lists)
        {
            list.Clear();
        }
    }
}
