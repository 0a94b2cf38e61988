namespace Veltrane.Engine;

/// <summary>Perlin noise: random values that change gradually from place to place, the same on every run.</summary>
public static class Noise
{
    /// <summary>About 0 to 1; 0.5 at every whole number.</summary>
    public static float At(float x, float y)
    {
        var (left, bottom) = (MathF.Floor(x), MathF.Floor(y));
        var (column, row) = ((int)left, (int)bottom);
        (x, y) = (x - left, y - bottom);
        var (u, v) = (Fade(x), Fade(y));
        var low = float.Lerp(Corner(column, row, x, y), Corner(column + 1, row, x - 1, y), u);
        var high = float.Lerp(Corner(column, row + 1, x, y - 1), Corner(column + 1, row + 1, x - 1, y - 1), u);
        return Math.Clamp((float.Lerp(low, high, v) + 1) / 2, 0, 1);
    }

    static float Fade(float t) => t * t * t * ((t * ((t * 6) - 15)) + 10);

    /// <summary>How far the point lies in the random direction that belongs to the corner.</summary>
    static float Corner(int column, int row, float x, float y)
    {
        var hash = ((uint)column * 0x9E3779B1u) ^ ((uint)row * 0x85EBCA77u);
        hash = (hash ^ (hash >> 15)) * 0x2C1B3C6Du;
        return ((hash >> 29) & 7) switch
        {
            0 => x + y,
            1 => x - y,
            2 => -x + y,
            3 => -x - y,
            4 => x,
            5 => -x,
            6 => y,
            _ => -y,
        };
    }
}
