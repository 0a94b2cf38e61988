namespace Veltrane.Engine;

/// <summary>Where a figure is seen, going by the <see cref="SpriteMask"/>.</summary>
public enum MaskInteraction
{
    None,
    Inside,
    Outside,
}
