/*
 * Adds, subtracts and negates cell coordinates component by component. As a record struct it is
 * copied on assignment and compared by x and y.
 */
namespace Veltrane.Model;

/// <summary>A cell of a plane.</summary>
public record struct OfficeFloorPosition(int x, int y)
{
    public OfficeFloorPosition((int, int) pair)
        : this(pair.Item1, pair.Item2) { }

    public static OfficeFloorPosition operator +(OfficeFloorPosition a) => a;

    public static OfficeFloorPosition operator -(OfficeFloorPosition a) => new(-a.x, -a.y);

    public static OfficeFloorPosition operator +(OfficeFloorPosition a, OfficeFloorPosition b) => new(a.x + b.x, a.y + b.y);

    /// <summary>
    /// (5, 3) minus (2, 4) is (5, 3) + (-2, -4), or (3, -1).
    /// </summary>
    public static OfficeFloorPosition operator -(OfficeFloorPosition a, OfficeFloorPosition b) => a + -b;

    public readonly (int, int) ToPair() => (x, y);

    public override readonly string ToString() => $"({x}, {y})";
}
