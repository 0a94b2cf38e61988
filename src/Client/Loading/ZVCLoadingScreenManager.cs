namespace Veltrane.Client;

public static partial class ZVCLoadingScreenManager
{
    public enum eGameContentsType
    {
        NONE,
        WARFARE,
        DUNGEON,
        DIVE,
        FIERCE,
        GAUNTLET,
        RAID,
        SHADOW_PALACE,
        EPISODE,
        DEFAULT,
        TRIM,
    }
}
