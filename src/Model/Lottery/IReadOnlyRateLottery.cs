/*
 * Read side of a rate lottery: callers draw and query without adding cases.
 */
namespace Veltrane.Model;

public interface IReadOnlyRateLottery<T>
{
    int TotalRate { get; }

    T Decide();

    bool Decide(out T result);

    bool HasValue(T value);

    bool TryGetRatePercent(T value, out float ratePercent);
}
