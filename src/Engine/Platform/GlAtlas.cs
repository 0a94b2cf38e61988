namespace Veltrane.Engine;

/// <summary>
/// Shared textures for letters and small pictures, so that a screen full of them is a few draw calls. Each picture has its edge
/// repeated around it, or its neighbours would shine in.
/// </summary>
sealed unsafe class GlAtlas
{
    /// <summary>A page of letters and its edges side by side. Odd on purpose: rows at round distances share too few cache lines.</summary>
    const int Width = AtlasPage.Side + 8;

    const int Height = 4096;

    readonly List<Page> pages = [];

    /// <summary>Null where it fits on no page that the graphics card can hold.</summary>
    public Slot? Place(int width, int height)
    {
        foreach (var page in pages)
        {
            if (page.TryPlace(width + 2, height + 2, out var x, out var y))
            {
                return new Slot(page, x + 1, y + 1);
            }
        }

        var added = new Page();
        pages.Add(added);
        return added.TryPlace(width + 2, height + 2, out var left, out var top) ? new Slot(added, left + 1, top + 1) : null;
    }

    /// <summary>A place on a page, in pixels from the upper left corner.</summary>
    public sealed record Slot(Page Page, int X, int Y)
    {
        public System.Numerics.Vector2 Offset => new((float)X / Width, (float)Y / Height);

        public void Free() => Page.Free();

        /// <summary>Uploads rows of the picture with the edge around them.</summary>
        public void Write(Texture texture, byte[] pixels, int first, int end)
        {
            Gl.BindTexture(Gl.Texture2D, Page.Id);
            Gl.PixelStorei(Gl.UnpackRowLength, texture.Width);
            fixed (byte* start = pixels)
            {
                var (top, bottom) = (first == 0 ? -1 : first, end == texture.Height ? end + 1 : end);
                for (var y = top; y < bottom;)
                {
                    // The rows of the picture go at once, the two beyond it by themselves.
                    var rows = y < 0 || y >= texture.Height ? 1 : Math.Min(end, texture.Height) - y;
                    var from = start + (Math.Clamp(y, 0, texture.Height - 1) * texture.Width * 4);
                    Put(X, Y + y, texture.Width, rows, from);
                    Put(X - 1, Y + y, 1, rows, from);
                    Put(X + texture.Width, Y + y, 1, rows, from + ((texture.Width - 1) * 4));
                    y += rows;
                }
            }

            Gl.PixelStorei(Gl.UnpackRowLength, 0);
        }

        static void Put(int x, int y, int width, int height, byte* pixels) =>
            Gl.TexSubImage2D(Gl.Texture2D, 0, x, y, width, height, Gl.Rgba, Gl.UnsignedByte, pixels);
    }

    public sealed class Page
    {
        readonly List<(int Top, int Height, int Used)> rows = [];
        int bottom;
        int count;

        public Page()
        {
            Id = GlTextures.Make(Width, Height, smooth: true, repeat: false, null);
            // The first texel is white: small plain areas then need no call of their own.
            var white = uint.MaxValue;
            Gl.TexSubImage2D(Gl.Texture2D, 0, 0, 0, 1, 1, Gl.Rgba, Gl.UnsignedByte, &white);
            Restart();
        }

        public int Id { get; }

        public static System.Numerics.Vector2 White => new(0.5f / Width, 0.5f / Height);

        public static System.Numerics.Vector2 ScaleOf(Texture texture) => new((float)texture.Width / Width, (float)texture.Height / Height);

        public bool TryPlace(int width, int height, out int x, out int y)
        {
            // Rows of at most a quarter more than needed: low pictures must not waste high rows.
            var row = rows.FindIndex(found => found.Height >= height && found.Height <= height + (height / 4) + 2 && found.Used + width <= Width);
            if (row < 0)
            {
                if (bottom + height > Height || width > Width)
                {
                    (x, y) = (0, 0);
                    return false;
                }

                row = rows.Count;
                rows.Add((bottom, height, 0));
                bottom += height;
            }

            (x, y) = (rows[row].Used, rows[row].Top);
            rows[row] = rows[row] with { Used = x + width };
            count++;
            return true;
        }

        /// <summary>Only an empty page is used anew: pictures of a screen come and go together.</summary>
        public void Free()
        {
            if (--count == 0)
            {
                Restart();
            }
        }

        void Restart()
        {
            rows.Clear();
            bottom = 2;
        }
    }
}
