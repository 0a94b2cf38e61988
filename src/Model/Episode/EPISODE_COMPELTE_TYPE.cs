namespace Veltrane.Model;

/// <summary>What counts towards the completion of an episode.</summary>
public enum EPISODE_COMPELTE_TYPE
{
    NONE,
    MEDAL,
    CLEAR,
}
