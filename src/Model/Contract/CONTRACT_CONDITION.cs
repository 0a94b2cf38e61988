namespace Veltrane.Model;

/// <summary>What opens a contract.</summary>
public enum CONTRACT_CONDITION
{
    NONE,
    CONTRACT_FINISH,
    WARFARE_CLEARED,
    STAGE_CLEARED,
}
