/*
 * Adds rate and value pairs in order; a throw midway keeps the earlier ones.
 */
namespace Veltrane.Model;

public static class RateLotteryExt
{
    public static void AddCase<T>(this IRateLottery<T> self, params (int Rate, T Value)[] cases)
    {
        foreach (var (rate, value) in cases)
        {
            self.AddCase(rate, value);
        }
    }
}
