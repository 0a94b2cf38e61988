namespace Veltrane.Model;

/// <summary>Whom an artifact serves.</summary>
public enum ZVM_DIVE_ARTIFACT_CATEGORY
{
    NDAC_ALL,
    NDAC_COUNTER,
    NDAC_SOLDIER,
    NDAC_MECHANIC,
    NDAC_ETC,
}
