using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>
/// Copies of pictures at half the size, a quarter and so on, for where they are shown small. Skipping pixels looks ragged, and reading
/// large pictures for few pixels is what software drawing is slowest at. A copy is made when it is first needed.
/// </summary>
static class SmallerTextures
{
    const int Smallest = 4;

    /// <summary>The copy with one to two pixels for each pixel of the target.</summary>
    public static Texture Choose(Texture texture, ReadOnlySpan<Vertex> corners, float pixelsPerUnit)
    {
        if (!texture.Smooth || texture is AtlasPage || !GlTextures.IsWhole(texture) || corners.Length < 3)
        {
            return texture;
        }

        var excess = Math.Min(
            Excess(texture, corners[0], corners[1], pixelsPerUnit),
            Excess(texture, corners[1], corners[2], pixelsPerUnit)
        );
        excess *= (App.IsLowQuality ? 2 : 1) / Flatness(corners[0], corners[1], corners[2]);
        while (excess >= 2 && texture.Width >= Smallest * 2 && texture.Height >= Smallest * 2)
        {
            texture = Half(texture);
            excess /= 2;
        }

        return texture;
    }

    /// <summary>1 for what faces the viewer. A floor is seen from the side, and its pixels lie closer together than its edges tell.</summary>
    static float Flatness(in Vertex a, in Vertex b, in Vertex c)
    {
        var (one, other) = (a.Position - b.Position, c.Position - b.Position);
        var seen = MathF.Abs((one.X * other.Y) - (one.Y * other.X));
        return Math.Max(MathF.Sqrt(seen / Math.Max(one.Length() * other.Length(), 1e-6f)), 0.5f);
    }

    /// <summary>Pixels of the texture for one of the target along an edge.</summary>
    static float Excess(Texture texture, in Vertex from, in Vertex to, float pixelsPerUnit)
    {
        var shown = Vector3.Distance(from.Position, to.Position) * pixelsPerUnit;
        var own = ((to.Uv - from.Uv) * new Vector2(texture.Width, texture.Height)).Length();
        return own / Math.Max(shown, 0.01f);
    }

    static Texture Half(Texture texture)
    {
        var native = GlTextures.Look(texture);
        if (native.Half is null || native.HalfVersion != texture.Version)
        {
            native.Half = new Texture(texture.Width / 2, texture.Height / 2, Shrink(texture), texture.Name) { Repeat = texture.Repeat };
            native.HalfVersion = texture.Version;
        }

        return native.Half;
    }

    static byte[] Shrink(Texture texture)
    {
        var (width, height) = (texture.Width / 2, texture.Height / 2);
        var smaller = new byte[width * height * 4];
        var source = MemoryMarshal.Cast<byte, uint>(texture.Pixels);
        var target = MemoryMarshal.Cast<byte, uint>(smaller.AsSpan());
        for (var y = 0; y < height; y++)
        {
            var upper = source.Slice(y * 2 * texture.Width, texture.Width);
            var lower = source.Slice(((y * 2) + 1) * texture.Width, texture.Width);
            for (var x = 0; x < width; x++)
            {
                target[(y * width) + x] = Mean(upper[x * 2], upper[(x * 2) + 1], lower[x * 2], lower[(x * 2) + 1]);
            }
        }

        return smaller;
    }

    /// <summary>Two channels at a time: each has the room of the next one for its carry.</summary>
    static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint Even = 0x00FF00FF;
        const uint Half = 0x00020002;
        var even = (((a & Even) + (b & Even) + (c & Even) + (d & Even) + Half) >> 2) & Even;
        var odd = ((((a >> 8) & Even) + ((b >> 8) & Even) + ((c >> 8) & Even) + ((d >> 8) & Even) + Half) >> 2) & Even;
        return even | (odd << 8);
    }
}
