namespace Veltrane.Client;

public enum GraphicOptionQualityLevel
{
    Low,
    High,
}
