/*
 * Adds filling by weight to the read-only ratio lottery.
 */
namespace Veltrane.Model;

public interface IRatioLottery<T> : IReadonlyLottery<T>
{
    void AddCase(int ratio, T value);
}
