using System.Collections;

namespace Veltrane.Client;

/// <summary>
/// A routine that ends with a value: the first of exactly that type which it, or a routine within it, yields. A fault ends it too, and
/// meets whoever reads the value.
/// </summary>
public sealed class RoutineWithResult<T>
{
    T? returnVal;
    Exception? e;

    internal Routine? Routine { get; set; }

    public T? Value => e is null ? returnVal : throw e;

    /// <summary>What ended the routine before its time.</summary>
    public Exception? Fault => e?.InnerException;

    public IEnumerator InternalRoutine(IEnumerator routine)
    {
        var stack = new Stack<IEnumerator>();
        stack.Push(routine);
        try
        {
            while (stack.TryPeek(out var top))
            {
                if (!TryAdvance(top, out var hasMore))
                {
                    yield break;
                }

                if (!hasMore)
                {
                    stack.Pop();
                    continue;
                }

                switch (top.Current)
                {
                    case IEnumerator nested:
                        stack.Push(nested);
                        break;
                    case T value when value.GetType() == typeof(T):
                        returnVal = value;
                        yield break;
                    case var wait:
                        yield return wait;
                        break;
                }
            }
        }
        finally
        {
            // Each may hold a file or a request that its own end would have released.
            while (stack.TryPop(out var open))
            {
                (open as IDisposable)?.Dispose();
            }
        }
    }

    /// <summary>False when it threw.</summary>
    bool TryAdvance(IEnumerator step, out bool hasMore)
    {
        try
        {
            hasMore = step.MoveNext();
            return true;
        }
        catch (Exception exception)
        {
            e = new InvalidOperationException(exception.Message, exception);
            Log.Error($"Coroutine Exception : {exception}");
            hasMore = false;
            return false;
        }
    }
}
