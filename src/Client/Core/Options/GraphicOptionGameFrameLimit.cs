namespace Veltrane.Client;

public enum GraphicOptionGameFrameLimit
{
    Thirty,
    Sixty,
}
