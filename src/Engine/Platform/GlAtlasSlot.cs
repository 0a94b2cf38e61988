using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A picture's place on a page of the atlas, its repeated edge included.</summary>
sealed unsafe class GlAtlasSlot(GlAtlasPage page, GlAtlasPage.Place place)
{
    public GlAtlasPage Page => page;

    /// <summary>The picture's upper left corner on the page, 0 to 1.</summary>
    public Vector2 Offset => new((place.X + 1f) / GlAtlasPage.Width, (place.Y + 1f) / GlAtlasPage.Height);

    public void Free() => page.Free(place);

    /// <summary>Uploads rows of the picture with the edge around them.</summary>
    public void Write(Texture texture, byte[] pixels, int first, int end)
    {
        Gl.BindTexture(Gl.Texture2D, page.Id);
        Gl.PixelStorei(Gl.UnpackRowLength, texture.Width);
        fixed (byte* start = pixels)
        {
            var (left, upper) = (place.X + 1, place.Y + 1);
            var (top, bottom) = (first == 0 ? -1 : first, end == texture.Height ? end + 1 : end);
            for (var y = top; y < bottom; )
            {
                // The rows of the picture go at once, the two beyond it by themselves.
                var rows = y < 0 || y >= texture.Height ? 1 : Math.Min(end, texture.Height) - y;
                var from = start + (Math.Clamp(y, 0, texture.Height - 1) * texture.Width * 4);
                Put(left, upper + y, texture.Width, rows, from);
                Put(left - 1, upper + y, 1, rows, from);
                Put(left + texture.Width, upper + y, 1, rows, from + ((texture.Width - 1) * 4));
                y += rows;
            }
        }

        Gl.PixelStorei(Gl.UnpackRowLength, 0);
    }

    static void Put(int x, int y, int width, int height, byte* pixels) =>
        Gl.TexSubImage2D(Gl.Texture2D, 0, x, y, width, height, Gl.Rgba, Gl.UnsignedByte, pixels);
}
