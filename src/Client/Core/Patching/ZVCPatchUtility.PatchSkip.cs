namespace Veltrane.Client;

// A player who starts for the first time may play the prologue with what came with the program.
public static partial class ZVCPatchUtility
{
    public const string PREF_KEY_TUTORIAL_CLEARED = "PKTutorialCleared";
    public const string PREF_KEY_RESERVE_SKIP_TEST = "PKSkipTestReserve";

    public static void SaveTutorialClearedStatus() => Save(PREF_KEY_TUTORIAL_CLEARED);

    public static bool GetTutorialClearedStatus() => StoredSettings.Store.GetInt(PREF_KEY_TUTORIAL_CLEARED) != 0;

    public static void DeleteTutorialClearedStatus() => StoredSettings.Store.Delete(PREF_KEY_TUTORIAL_CLEARED);

    public static void ReservePatchSkipTest() => Save(PREF_KEY_RESERVE_SKIP_TEST);

    /// <summary>For developers who want to start as new players do.</summary>
    public static void ProcessPatchSkipTest(string localDownloadPath)
    {
        if (StoredSettings.Store.GetInt(PREF_KEY_RESERVE_SKIP_TEST) == 0)
        {
            return;
        }

        StoredSettings.Store.Delete(PREF_KEY_RESERVE_SKIP_TEST);
        DeleteTutorialClearedStatus();
        StoredSettings.Store.Save();
        if (Directory.Exists(localDownloadPath))
        {
            Directory.Delete(localDownloadPath, recursive: true);
        }
    }

    public static bool IsPatchSkip()
    {
        if (ZVCPatchDownloader.Instance is not null)
        {
            return ZVCDefineManager.DEFINE_PATCH_SKIP
                && !GetTutorialClearedStatus()
                && IsFileExists(GetInnerAssetPath(PatchManifestPath.ManifestFile));
        }

        Log.Error("PatchDownloader not initialized!");
        return false;
    }

    static void Save(string key)
    {
        StoredSettings.Store.SetInt(key, 1);
        StoredSettings.Store.Save();
    }
}
