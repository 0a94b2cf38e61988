using System.Collections;

namespace Veltrane.Client;

public static class RoutineExtensions
{
    /// <summary>Starts a routine whose value or fault is wanted. Waiting is for its <paramref name="running"/> part.</summary>
    public static RoutineWithResult<T> StartRoutine<T>(this Component owner, IEnumerator routine, out Routine? running)
    {
        var result = new RoutineWithResult<T>();
        running = owner.StartRoutine(result.InternalRoutine(routine));
        return result;
    }
}
