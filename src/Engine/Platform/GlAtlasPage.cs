using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A texture that is filled row by row. Places that become free are given to pictures of about the same size.</summary>
sealed unsafe class GlAtlasPage
{
    /// <summary>A page of letters and its edges side by side. Odd on purpose: rows at round distances share too few cache lines.</summary>
    public const int Width = AtlasPage.Side + 8;

    public const int Height = 4096;

    /// <summary>Rows for pictures; the first ones belong to the white texel.</summary>
    public const int Usable = Height - FirstRow;

    const int FirstRow = 2;

    readonly List<(int Top, int Height, int Used)> rows = [];
    readonly List<Place> free = [];
    int bottom = FirstRow;
    int count;

    public GlAtlasPage()
    {
        Id = GlTextures.Make(Width, Height, smooth: true, repeat: false, null);
        // With a white texel on the page, small areas of one colour need no draw call of their own.
        var white = uint.MaxValue;
        Gl.TexSubImage2D(Gl.Texture2D, 0, 0, 0, 1, 1, Gl.Rgba, Gl.UnsignedByte, &white);
    }

    public int Id { get; }

    public static Vector2 White => new(0.5f / Width, 0.5f / Height);

    public static Vector2 ScaleOf(Texture texture) => new((float)texture.Width / Width, (float)texture.Height / Height);

    public bool TryPlace(int width, int height, out Place place)
    {
        var found = free.FindIndex(gap => Fits(gap.Width, width) && Fits(gap.Height, height));
        if (found >= 0)
        {
            place = free[found];
            free.RemoveAt(found);
            count++;
            return true;
        }

        var row = rows.FindIndex(row => Fits(row.Height, height) && row.Used + width <= Width);
        if (row < 0)
        {
            if (bottom + height > Height)
            {
                place = default;
                return false;
            }

            row = rows.Count;
            rows.Add((bottom, height, 0));
            bottom += height;
        }

        place = new Place(rows[row].Used, rows[row].Top, width, rows[row].Height);
        rows[row] = rows[row] with { Used = place.X + width };
        count++;
        return true;
    }

    public void Free(Place place)
    {
        free.Add(place);
        if (--count == 0)
        {
            free.Clear();
            rows.Clear();
            bottom = FirstRow;
        }
    }

    /// <summary>Small pictures must not waste large places.</summary>
    static bool Fits(int room, int wanted) => room >= wanted && room <= wanted + (wanted / 4) + 2;

    public readonly record struct Place(int X, int Y, int Width, int Height);
}
