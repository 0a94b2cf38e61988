using System.Numerics;

namespace Veltrane.Client;

public static class RectExtensions
{
    /// <summary>The smallest rectangle around both.</summary>
    public static Rect Union(this Rect a, Rect b)
    {
        var low = Vector2.Min(a.Min, b.Min);
        return new Rect(low, Vector2.Max(a.Max, b.Max) - low);
    }
}
