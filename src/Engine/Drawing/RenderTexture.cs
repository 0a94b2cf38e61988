namespace Veltrane.Engine;

/// <summary>A texture that cameras draw into. It is used like any other: the right way up, premultiplied. Starts transparent.</summary>
public sealed class RenderTexture(int width, int height, string name = "")
    : Texture(Math.Clamp(width, 1, MaxSide), Math.Clamp(height, 1, MaxSide), null, name)
{
    const int MaxSide = 8192;

    /// <summary>Gives the graphics card its memory back; safe to call twice.</summary>
    public void Release() => App.Graphics.Release(this);
}
