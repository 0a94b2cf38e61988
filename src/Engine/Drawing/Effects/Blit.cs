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

    /// <summary>Over the present target's viewport.</summary>
    internal static void Cover(Texture source, Material? material = null)
    {
        List.Clear();
        var corners = List.AddQuads(1, source, material);
        corners[0] = new Vertex(new Vector3(-1, -1, 0), new Vector2(0, 1), uint.MaxValue);
        corners[1] = new Vertex(new Vector3(-1, 1, 0), new Vector2(0, 0), uint.MaxValue);
        corners[2] = new Vertex(new Vector3(1, 1, 0), new Vector2(1, 0), uint.MaxValue);
        corners[3] = new Vertex(new Vector3(1, -1, 0), new Vector2(1, 1), uint.MaxValue);
        App.Graphics.Draw(List, Matrix4x4.Identity);
    }
}
