namespace Veltrane.Client;

/// <summary>What the tuning tab celebrates.</summary>
public enum TuningEffect
{
    Perfected,
    OptionRolled,
    SetRolled,
    OptionTaken,
    SetTaken,
}
