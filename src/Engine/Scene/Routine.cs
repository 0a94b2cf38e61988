using System.Collections;

namespace Veltrane.Engine;

/// <summary>
/// Work spread over frames. A step yields null to wait for the next frame, one of <see cref="Wait"/>, another routine, another
/// enumerator (run as a part of this one, going on in the same frame until it really waits), or anything that is asked once a
/// frame (<see cref="IWait"/>).
/// </summary>
public sealed class Routine : IWait
{
    readonly Component owner;
    readonly Stack<IEnumerator> steps = new();
    List<Routine>? waiting;
    IWait? wait;
    bool resuming;

    internal Routine(Component owner, IEnumerator steps)
    {
        this.owner = owner;
        this.steps.Push(steps);
    }

    public bool IsRunning { get; private set; } = true;

    /// <summary>Ran to its end: neither stopped nor failed.</summary>
    public bool IsCompleted { get; private set; }

    bool IWait.IsDone => !IsRunning;

    /// <summary>Ends the routine where it stands. Whoever waits for it goes on.</summary>
    public void Stop()
    {
        if (IsRunning)
        {
            End();
        }
    }

    /// <summary>Asks what the routine waits for and goes on when it is there. False: ask again in the next frame.</summary>
    internal bool Poll()
    {
        try
        {
            if (wait is not { IsDone: true })
            {
                return false;
            }
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, $"Routine of {owner}");
            Stop();
            return true;
        }

        wait = null;
        Resume();
        return true;
    }

    internal void Resume()
    {
        if (resuming)
        {
            return;
        }

        resuming = true;
        try
        {
            while (IsRunning && Advance()) { }
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, $"Routine of {owner}");
            Stop();
        }
        finally
        {
            resuming = false;
        }
    }

    /// <summary>One step. False when the routine has to wait or is over.</summary>
    bool Advance()
    {
        var step = steps.Peek();
        if (!step.MoveNext())
        {
            if (!IsRunning)
            {
                return false;
            }

            steps.Pop();
            if (steps.Count > 0)
            {
                return true;
            }

            IsCompleted = true;
            End();
            return false;
        }

        return IsRunning && Take(step.Current);
    }

    /// <summary>Takes what a step yielded. True when the routine may go on at once.</summary>
    bool Take(object? yielded)
    {
        switch (yielded)
        {
            case Routine other:
                if (!other.IsRunning)
                {
                    return true;
                }

                (other.waiting ??= []).Add(this);
                wait = Wait.Forever;
                return false;
            case IEnumerator nested:
                steps.Push(nested);
                return true;
            case IWait condition:
                wait = condition;
                condition.Begin();
                break;
            default:
                wait = Wait.NextFrame;
                break;
        }

        World.Schedule(this, atEndOfFrame: ReferenceEquals(wait, Wait.EndOfFrame));
        return false;
    }

    void End()
    {
        IsRunning = false;
        owner.Forget(this);
        while (steps.Count > 0)
        {
            (steps.Pop() as IDisposable)?.Dispose();
        }

        if (waiting is null)
        {
            return;
        }

        foreach (var other in waiting)
        {
            other.wait = null;
            other.Resume();
        }
    }
}
