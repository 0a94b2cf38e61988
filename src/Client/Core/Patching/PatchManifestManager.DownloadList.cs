using System.Collections;
using static Veltrane.Model.ZVCPatchInfo;

namespace Veltrane.Client;

public static partial class PatchManifestManager
{
    const int FilesPerFrame = 10;

    /// <summary>For routines: puts into <paramref name="retVal"/> what is missing, damaged or older than the latest manifest.</summary>
    /// <param name="fullIntegrityCheck">Reads every file and compares its digest, which takes a while; else only sizes count.</param>
    public static IEnumerator GetDownloadList(
        List<PatchFileInfo> retVal,
        bool bCheckPreExistOldPatchInfo,
        ZVCPatchInfo? currentManifest,
        ZVCPatchInfo? lastedManifest,
        string downloadBasePath,
        bool fullIntegrityCheck,
        ZVCPatchDownloader.OnIntegrityCheckProgress? onIntegrityProgress
    )
    {
        retVal.Clear();
        if (lastedManifest is null)
        {
            ErrorLog("NewManifest Null!");
            yield break;
        }

        if (currentManifest is null)
        {
            DebugLog("All new Download");
            retVal.AddRange(lastedManifest.m_dicPatchInfo.Values);
            yield break;
        }

        DebugLog(fullIntegrityCheck ? "Doing full integrity check" : "Integrity check skip");
        var isArchiveOpen = ZVCPatchUtility.PackagedFiles is { IsArchiveOpen: true };
        var checks = fullIntegrityCheck ? StartChecks(currentManifest, lastedManifest, downloadBasePath) : [];
        var count = 0;
        foreach (var newInfo in lastedManifest.m_dicPatchInfo.Values)
        {
            if (fullIntegrityCheck && ++count % FilesPerFrame == 0)
            {
                onIntegrityProgress?.Invoke(count, lastedManifest.m_dicPatchInfo.Count);
                yield return null;
            }

            var old = currentManifest.GetPatchInfo(newInfo.FileName);
            if (old is null ? !isArchiveOpen || bCheckPreExistOldPatchInfo : newInfo.FileUpdated(old))
            {
                if (!ZVCDefineManager.DEFINE_SEMI_FULL_BUILD || !IsShipped(newInfo, fullIntegrityCheck))
                {
                    retVal.Add(newInfo);
                }

                continue;
            }

            while (checks.TryGetValue(newInfo, out var running) && !running.IsCompleted)
            {
                yield return null;
            }

            if (!IsOnDisk(newInfo, downloadBasePath, checks.GetValueOrDefault(newInfo), fullIntegrityCheck))
            {
                retVal.Add(newInfo);
            }
        }
    }

    /// <summary>Digests of large files would hold up the frames, so they are worked out beside them.</summary>
    static Dictionary<PatchFileInfo, Task<bool>> StartChecks(ZVCPatchInfo current, ZVCPatchInfo lasted, string folder) =>
        lasted
            .m_dicPatchInfo.Values.Where(file => current.GetPatchInfo(file.FileName) is not { } old || !file.FileUpdated(old))
            .ToDictionary(
                static file => file,
                file => Task.Run(() => ZVCPatchUtility.CheckIntegrity(ZVCPatchUtility.PathBelow(folder, file.FileName), file.Hash))
            );

    static bool IsOnDisk(PatchFileInfo file, string folder, Task<bool>? check, bool fullIntegrityCheck)
    {
        if (!fullIntegrityCheck && ZVCDefineManager.DEFINE_LB)
        {
            return true;
        }

        var path = ZVCPatchUtility.PathBelow(folder, file.FileName);
        return ZVCPatchUtility.IsFileExists(path)
            ? ZVCPatchUtility.CheckSize(path, file.Size) && check?.GetAwaiter().GetResult() != false
            : IsShipped(file, fullIntegrityCheck);
    }

    /// <summary>Whether the program shipped with the right version of the file.</summary>
    static bool IsShipped(PatchFileInfo file, bool fullIntegrityCheck)
    {
        var path = ZVCPatchUtility.GetInnerAssetPath(file.FileName);
        return ZVCPatchUtility.IsFileExists(path)
            && ZVCPatchUtility.CheckSize(path, file.Size)
            && (!fullIntegrityCheck || ZVCPatchUtility.CheckIntegrity(path, file.Hash));
    }
}
