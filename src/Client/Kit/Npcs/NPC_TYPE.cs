namespace Veltrane.Client;

/// <summary>The people of the facilities.</summary>
public enum NPC_TYPE
{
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
