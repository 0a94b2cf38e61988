namespace Veltrane.Client;

public enum GraphicOptionAnimationQuality
{
    Normal,
    High,
}
