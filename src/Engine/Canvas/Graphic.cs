namespace Veltrane.Engine;

/// <summary>The base of what a canvas shows and of what catches pointers there. Full transparency does not stop hits.</summary>
public abstract class Graphic : Drawable
{
    /// <summary>Catches pointer hits within its rectangle.</summary>
    public bool CatchesHits { get; set; } = true;
}
