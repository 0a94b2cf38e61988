namespace Veltrane.Client;

public enum GameOptionDamageNumber
{
    Off,
    Limited,
    On,
}
