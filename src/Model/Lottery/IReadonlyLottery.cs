/*
 * Read side of a weighted lottery, with cases reachable by index.
 */
namespace Veltrane.Model;

public interface IReadonlyLottery<T>
{
    int TotalRatio { get; }

    int Count { get; }

    T this[int index] { get; }

    T Decide();
}
