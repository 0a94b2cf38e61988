using System.Diagnostics;

namespace Veltrane.Engine;

/// <summary>
/// An asset whose bytes a worker fetches and unpacks. It is made of them on the main thread, since layouts and materials ask for
/// further assets.
/// </summary>
sealed class AssetRequest(Task<FoundAsset?> fetching, Func<FoundAsset, object?> make) : IRequest<object>
{
    object? result;
    bool made;

    public bool IsDone
    {
        get
        {
            if (!made && fetching.IsCompleted && Budget.TryBegin())
            {
                made = true;
                result = Make();
                Budget.End();
            }

            return made;
        }
    }

    public object? Result => IsDone ? result : null;

    /// <summary>Many assets may arrive at once. Those that would hold up the frame wait for the next one.</summary>
    static class Budget
    {
        static long frame = -1;
        static TimeSpan spent;
        static long start;

        static TimeSpan PerFrame => TimeSpan.FromMilliseconds(AssetSource.IsHurried ? 30 : 6);

        public static bool TryBegin()
        {
            if (frame != Time.Frame)
            {
                (frame, spent) = (Time.Frame, TimeSpan.Zero);
            }

            start = Stopwatch.GetTimestamp();
            return spent < PerFrame;
        }

        public static void End() => spent += Stopwatch.GetElapsedTime(start);
    }

    object? Make()
    {
        if (fetching.Exception is { } fault)
        {
            EngineLog.Exception(fault.InnerException ?? fault, "Loading an asset");
            return null;
        }

        return fetching.Result is { } found ? make(found) : null;
    }
}
