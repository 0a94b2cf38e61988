namespace Veltrane.Model;

public enum ZVM_TACTICAL_COMMAND_TYPE
{
    NTCT_INVALID,

    /// <summary>The player uses it.</summary>
    NTCT_ACTIVE,

    /// <summary>It fires by itself after the right deployments.</summary>
    NTCT_COMBO,
}
