namespace Veltrane.Engine;

/// <summary>What one draw call draws, and with which state.</summary>
struct GlBatch
{
    /// <summary>Null: the plain or the solid shader.</summary>
    public Material? Material;
    public PropertyBlock? Properties;

    /// <summary>0: one colour, no texture.</summary>
    public int Texture;

    /// <summary>The page behind <see cref="Texture"/>, where it is one.</summary>
    public GlAtlasPage? Page;

    public int Clip;

    /// <summary>Off where all pixels cover what lies below.</summary>
    public bool Blend;

    /// <summary>Small enough that it may as well be drawn with the state of its neighbours.</summary>
    public bool IsSmall;

    public int FirstIndex;
    public int IndexCount;
    public int FirstVertex;
    public int VertexCount;
}
