namespace Veltrane.Model;

/// <summary>The clock that all schedules follow. The client's is synchronised with the server; a test's stands still.</summary>
public interface IServiceClock
{
    /// <summary>The device's own UTC time.</summary>
    DateTime UtcNow { get; }

    /// <summary>The server's UTC time, as well as it is known.</summary>
    DateTime ServerUtcNow { get; }

    /// <summary>Wall-clock time of the service's home time zone minus UTC.</summary>
    TimeSpan ServiceTimeOffset { get; }
}
