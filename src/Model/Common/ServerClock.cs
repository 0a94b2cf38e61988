namespace Veltrane.Model;

/// <summary>Questions to the server's UTC clock.</summary>
public static class ServerClock
{
    public static DateTime UtcNow => ServiceTime.Clock.ServerUtcNow;

    /// <summary>Zero once the moment has come.</summary>
    public static TimeSpan TimeLeft(DateTime finishUtc)
    {
        var left = finishUtc - UtcNow;
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    public static bool HasPassed(DateTime timeUtc) => timeUtc < UtcNow;

    /// <summary>Both ends belong to the period. A period without bounds always runs.</summary>
    public static bool IsRunning(DateTime startUtc, DateTime finishUtc)
    {
        if (startUtc == DateTime.MinValue && (finishUtc == DateTime.MinValue || finishUtc == DateTime.MaxValue))
        {
            return true;
        }

        var now = UtcNow;
        return startUtc <= now && now <= finishUtc;
    }
}
