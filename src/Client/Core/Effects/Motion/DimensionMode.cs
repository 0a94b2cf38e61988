namespace Veltrane.Client;

public enum DimensionMode
{
    ThreeDimension,
    TwoDimension,

    /// <summary>Flat, but what stands higher lies a little further back.</summary>
    TwoAndHalfDimension,
}
