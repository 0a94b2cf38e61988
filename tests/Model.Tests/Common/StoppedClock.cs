/*
 * Holds both UTC times at one fixed instant.
 */
namespace Veltrane.Model.Tests;

sealed record StoppedClock(DateTime UtcNow, TimeSpan ServiceTimeOffset) : IServiceClock
{
    public DateTime ServerUtcNow => UtcNow;
}
