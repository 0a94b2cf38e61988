namespace Veltrane.Client;

/// <summary>What the panels of a kill-count event share.</summary>
static class KillCountActions
{
    /// <summary>The player's count, and how far he has claimed. Empty before his first kill.</summary>
    public static ZVMKillCountData Own(int eventID) => ZVCKillCountManager.GetKillCountData(eventID) ?? new();

    public static long Shared(int eventID) => ZVCKillCountManager.GetKillCountServerData(eventID)?.killCount ?? 0;

    public static void GoToStages() => ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_OPERATION, "EC_EVENT");
}
