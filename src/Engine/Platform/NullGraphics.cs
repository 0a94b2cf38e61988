using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Takes everything and shows nothing.</summary>
sealed class NullGraphics : IGraphics
{
    public void SetTarget(RenderTexture? target) { }

    public void SetViewport(Rect part) { }

    public void Clear(Color color) { }

    public void Draw(DrawList list, in Matrix4x4 worldToClip) { }

    public void Release(Texture texture) { }

    public byte[]? Read(RenderTexture target) => null;
}
