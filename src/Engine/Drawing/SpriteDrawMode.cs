namespace Veltrane.Engine;

/// <summary>How a sprite of the world fills the size it is given.</summary>
public enum SpriteDrawMode
{
    /// <summary>It has its own size.</summary>
    Simple,

    /// <summary>Stretched between its borders.</summary>
    Sliced,

    /// <summary>Repeated between its borders.</summary>
    Tiled,
}
