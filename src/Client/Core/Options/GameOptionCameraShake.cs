namespace Veltrane.Client;

public enum GameOptionCameraShake
{
    None,
    Low,
    Normal,
}
