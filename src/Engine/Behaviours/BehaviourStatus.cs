/*
 * Tells how a task stands after a tick; anything but Running ends it.
 */
namespace Veltrane.Engine;

public enum BehaviourStatus
{
    Failure,
    Success,
    Running,
}
