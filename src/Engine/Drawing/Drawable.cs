namespace Veltrane.Engine;

/// <summary>
/// A component that puts something on the screen: pictures and texts of a canvas, sprites, skeletons and particles of the world.
/// Below a canvas only the place in the tree decides what lies on top; elsewhere layer, order, depth and then the tree do.
/// </summary>
public abstract class Drawable : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Shared by all who hold it: whoever changes values for one object alone gives it a copy.</summary>
    public Material? Material { get; set; }

    public string SortingLayer { get; set; } = "Default";

    public int SortingOrder { get; set; }

    /// <summary>Adds the triangles, in world coordinates. The tint is the colour to multiply with: opacity groups and owners above.</summary>
    public abstract void Draw(DrawList list, in Color tint);
}
