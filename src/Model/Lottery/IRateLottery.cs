/*
 * Adds filling by rate to the read-only rate lottery.
 */
namespace Veltrane.Model;

public interface IRateLottery<T> : IReadOnlyRateLottery<T>
{
    void AddCase(int rate, T value);
}
