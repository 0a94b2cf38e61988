namespace Veltrane.Engine;

/// <summary>Stands beside a figure of the world that is drawn in parts, so that other things can lie between them.</summary>
public sealed class SkeletonSeparator : Component
{
    public SkeletonPartRenderer[] Parts { get; set; } = [];
}
