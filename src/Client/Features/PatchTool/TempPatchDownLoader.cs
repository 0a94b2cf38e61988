/*
 * Fetches a file as a routine that reports progress and yields until the request is done. The
 * outcome is not returned: success is silent, while a failure is logged and passed to the caller's
 * callback, if there is one.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>Fetches one file and says why when it does not come.</summary>
public sealed class TempPatchDownLoader(string serverBaseAddress, string localBaseAddress)
    : ZVCFileDownloader(serverBaseAddress, localBaseAddress)
{
    public override IEnumerator DownloadFile(string relativeDownloadPath, string relativeTargetPath, long targetFileSize) =>
        DownloadFile1(relativeDownloadPath, relativeTargetPath, targetFileSize, null);

    public IEnumerator DownloadFile1(string relativeDownloadPath, string relativeTargetPath, long targetFileSize, Action<string>? onError)
    {
        var address = m_strServerBaseAddress + relativeDownloadPath;
        var path = GetLocalFullPath(relativeTargetPath);
        ZVCPatchUtility.CreateFolderOf(path);
        using var request = WebRequest.ToFile(address, path);
        while (!request.IsDone)
        {
            OnProgress(request.DownloadedBytes, targetFileSize);
            yield return null;
        }

        if (request.IsSuccess)
        {
            yield break;
        }

        Log.Error(request.Error);
        // The callback gets the address and the path, while the cause of the failure goes to the
        // log alone.
        onError?.Invoke($"{address} \n {path}");
    }
}
