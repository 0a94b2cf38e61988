namespace Veltrane.Client;

/// <summary>Waits in real time, or until somebody calls it off.</summary>
public sealed class WaitForSecondsWithCancel(float time, WaitForSecondsWithCancel.CancelWait waitCondition, Action? onCancel = null) : IWait
{
    /// <summary>True calls the wait off, even in the frame in which the time is up.</summary>
    public delegate bool CancelWait();

    readonly double waitTime = Time.SinceStart + time;

    bool IWait.IsDone
    {
        get
        {
            if (!waitCondition())
            {
                return Time.SinceStart >= waitTime;
            }

            Log.Info("CancelWait");
            onCancel?.Invoke();
            return true;
        }
    }
}
