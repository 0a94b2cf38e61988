namespace Veltrane.Engine;

/// <summary>
/// A component that puts something on the screen: pictures and texts of a canvas, sprites, skeletons and particles of the world.
/// Below a canvas only the place in the tree decides what lies on top; elsewhere layer, order, depth and then the tree do.
/// </summary>
public abstract class Drawable : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>For sprites and images: how much of what lies behind they hide. At 0 they only add their light to it.</summary>
    public float Cover { get; set; } = 1;

    /// <summary>Shared by all who hold it: whoever changes values for one object alone gives it a copy.</summary>
    public Material? Material { get; set; }

    /// <summary>Values for this one alone that go before its material's. Null removes them.</summary>
    public PropertyBlock? Properties { get; set; }

    public string SortingLayer
    {
        get;
        set
        {
            field = value;
            LayerIndex = SortingLayers.IndexOf(value);
        }
    } = SortingLayers.Default;

    public int SortingOrder { get; set; }

    /// <summary>Draws all that stands below its object, too: a canvas, a sorting group. The camera leaves that subtree to it.</summary>
    public virtual bool DrawsSubtree => false;

    /// <summary>Below another one that draws its subtree, this one is still sorted by the camera: a canvas with an order of its own.</summary>
    public virtual bool SortsAlone => false;

    /// <summary>What a camera may frame; empty where nothing is shown.</summary>
    public virtual Bounds WorldBounds => Bounds.Empty;

    internal int LayerIndex { get; private set; }

    /// <summary>Adds the triangles, in world coordinates. The tint is the colour to multiply with: opacity groups and owners above.</summary>
    public abstract void Draw(DrawList list, in Color tint);

    /// <summary>Draws with the own property block. Whoever draws others calls this one.</summary>
    public void DrawWithProperties(DrawList list, in Color tint)
    {
        if (Properties is not { } own)
        {
            Draw(list, tint);
            return;
        }

        list.Properties = own.HasMoreThanColor ? own : null;
        try
        {
            Draw(list, own.TryGet(Engine.Material.ColorProperty, out _) ? tint * own.GetColor(Engine.Material.ColorProperty) : tint);
        }
        finally
        {
            // Cleared after a fault too, or whatever is drawn next would get these values.
            list.Properties = null;
        }
    }

    /// <summary>Whether that camera draws it; by the render layer, unless the component knows its camera.</summary>
    public virtual bool IsSeenBy(Camera camera) => (camera.Mask & (1u << Object.Layer)) != 0 && !(camera.IsForCaptures && this is Graphic);
}
