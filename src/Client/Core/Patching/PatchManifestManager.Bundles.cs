namespace Veltrane.Client;

/// <remarks>For code that brings up to date one bundle at a time.</remarks>
public static partial class PatchManifestManager
{
    public static void AddPatchFileInfo(string bundleName)
    {
        if (GetLastedFileInfo(bundleName) is not { } lasted)
        {
            ErrorLog($"[versionStr:{_lastedPatchInfo?.VersionString}][downLoadedAssetBundleName:{bundleName}] Not found fileInfo In");
            return;
        }

        if (_curPatchInfo is null)
        {
            return;
        }

        _curPatchInfo.m_dicPatchInfo[bundleName] = new ZVCPatchInfo.PatchFileInfo(bundleName, lasted.Hash, lasted.Size);
        SaveCurrent();
    }

    public static void RemovePatchFileInfo(string bundleName)
    {
        _curPatchInfo?.RemovePatchFileInfo(bundleName);
        SaveCurrent();
    }

    public static bool NeedToBeUpdated(string bundleName)
    {
        if (GetLastedFileInfo(bundleName) is not { } lasted)
        {
            return false;
        }

        if (_curPatchInfo?.GetPatchInfo(bundleName) is not { } current)
        {
            return true;
        }

        if (CheckAssetExist(bundleName))
        {
            return lasted.FileUpdated(current);
        }

        _curPatchInfo.RemovePatchFileInfo(bundleName);
        return true;
    }

    public static ZVCPatchInfo.PatchFileInfo? GetLastedFileInfo(string bundleName) => _lastedPatchInfo?.GetPatchInfo(bundleName);

    public static bool IsExistInLastedManifest(string bundleName)
    {
        if (_lastedPatchInfo is not null)
        {
            return _lastedPatchInfo.PatchInfoExists(bundleName);
        }

        ErrorLog("lastedPatchInfo Is null");
        return false;
    }

    public static bool CheckAssetExist(string name)
    {
        var path = ZVCPatchUtility.PathBelow(AssetBundleManager.GetStreamingAssetsPath(), name);
        if (File.Exists(path))
        {
            return true;
        }

        DebugLog($"<color=#8C5BFF>[{path}] not exist </color>");
        return false;
    }

    static void SaveCurrent() => _curPatchInfo?.SaveAsJSON(PatchManifestPath.LocalDownloadPath, PatchManifestPath.ManifestFile);
}
