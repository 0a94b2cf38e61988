using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Draws lists of triangles. The one without a window takes them and does nothing.</summary>
public interface IGraphics
{
    /// <summary>Null: the window itself.</summary>
    void SetTarget(RenderTexture? target);

    /// <summary>The part of the target, 0 to 1 with y up, that is drawn to.</summary>
    void SetViewport(Rect part);

    /// <summary>Fills the viewport.</summary>
    void Clear(Color color);

    /// <summary>Draws with a matrix from the world to clip space (-1 to 1, y up).</summary>
    void Draw(DrawList list, in Matrix4x4 worldToClip);

    /// <summary>Frees what the graphics card holds of it. Drawing it again uploads it again.</summary>
    void Release(Texture texture);

    /// <summary>The picture as premultiplied RGBA rows from the top; null where nothing is drawn.</summary>
    byte[]? Read(RenderTexture target);
}
