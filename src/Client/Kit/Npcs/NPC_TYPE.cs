namespace Veltrane.Client;

/// <summary>The people of the facilities.</summary>
public enum NPC_TYPE
{
    /// <summary>Has no lines.</summary>
    NONE = -1,
    STORE_VEZAZO,
    MACHINE_GAP,
    OPERATOR_LENA,
    OPERATOR_CHLOE,
    PROFESSOR_DUROVI,
    FACTORY_RURIDEDIV,
    MANAGER_REZODAZ,
    HANGAR_DAVIVAVA,
    ASSISTANT_RAROZOVOZUR,
    STORE_SIGMA,
}
