namespace Veltrane.Model;

public enum ZVM_ATTACK_STATE_DATA_TYPE
{
    NASDT_NORMAL,

    /// <summary>The answer to a hit.</summary>
    NASDT_REVENGE,
}
