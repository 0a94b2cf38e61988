namespace Veltrane.Client;

public enum GameOptionGraphicAspectRatio
{
    Ratio4_3,
    Ratio16_9,
    Ratio21_9,
}
