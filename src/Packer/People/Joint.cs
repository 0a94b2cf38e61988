using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>A point that a share of a drawing turns on.</summary>
/// <param name="Sway">Degrees to either side.</param>
sealed record Joint(SKPoint At, float Sway, Joint? Parent);
