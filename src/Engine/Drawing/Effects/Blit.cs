using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Draws one picture over all of another.</summary>
public static class Blit
{
    static readonly DrawList List = new();

    /// <summary>Null as the destination is the window.</summary>
    public static void Draw(Texture source, RenderTexture? destination, Material? material = null)
    {
        App.Graphics.SetTarget(destination);
        Cover(source, material);
    }

    /// <summary>Draws the source over the whole viewport of the present target.</summary>
    internal static void Cover(Texture source, Material? material = null) => Cover(source, new Rect(0, 0, 1, 1), 1, material);

    /// <param name="part">The part of the source that is drawn, from 0 to 1.</param>
    internal static void Cover(Texture source, Rect part, float alpha, Material? material = null)
    {
        List.Clear();

        // Two units are the whole target: as many pixels as the source has, so that it is not swapped for a smaller copy.
        List.PixelsPerUnit = Math.Max(source.Width, source.Height) / 2f;
        var corners = List.AddQuads(1, source, material);
        var (from, to, color) = (part.Min, part.Max, Color.White.WithAlpha(alpha).ToPremultiplied());
        corners[0] = new Vertex(new Vector3(-1, -1, 0), new Vector2(from.X, to.Y), color);
        corners[1] = new Vertex(new Vector3(-1, 1, 0), from, color);
        corners[2] = new Vertex(new Vector3(1, 1, 0), new Vector2(to.X, from.Y), color);
        corners[3] = new Vertex(new Vector3(1, -1, 0), to, color);
        App.Graphics.Draw(List, Matrix4x4.Identity);
    }
}
