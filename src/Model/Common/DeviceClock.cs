namespace Veltrane.Model;

/// <summary>Takes the device's clock for the server's: right for a server, and for a client that has not asked one yet.</summary>
public sealed class DeviceClock : IServiceClock
{
    public DateTime UtcNow => DateTime.UtcNow;

    public DateTime ServerUtcNow => DateTime.UtcNow;

    public TimeSpan ServiceTimeOffset { get; set; }
}
