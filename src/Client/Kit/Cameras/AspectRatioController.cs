namespace Veltrane.Client;

/// <summary>The wanted shape of the window. Nothing enforces it: every screen holds from 4:3 to 21:9.</summary>
public sealed class AspectRatioController : Component
{
    public bool allowFullscreen = true;
    public float aspectRatioWidth = 16;
    public float aspectRatioHeight = 9;
    public int minWidthPixel = 512;
    public int minHeightPixel = 512;
    public int maxWidthPixel = 2048;
    public int maxHeightPixel = 2048;
}
