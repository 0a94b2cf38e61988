/*
 * Holds a column and a row as a value that serves both as a position and as a move, and as a
 * dictionary key in the search.
 */
namespace Veltrane.Model;

public readonly record struct ZVMAStarSearchLocation(int x, int y)
{
    /// <summary>Fractions are dropped toward zero.</summary>
    public ZVMAStarSearchLocation(float x, float y)
        : this((int)x, (int)y) { }

    public static ZVMAStarSearchLocation operator +(ZVMAStarSearchLocation a, ZVMAStarSearchLocation b) => new(a.x + b.x, a.y + b.y);

    /// <summary>
    /// Equality still compares x and y. Large products wrap instead of throwing; (1,2) gives 597 ^
    /// 2346 = 2943.
    /// </summary>
    public override int GetHashCode() => unchecked(x * 597 ^ y * 1173);
}
