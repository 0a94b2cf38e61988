namespace Veltrane.Model;

/// <summary>Whether players see what they have not reached yet.</summary>
public enum STAGE_BASIC_UNLOCK_TYPE
{
    SBUT_OPEN,
    SBUT_LOCK,
}
