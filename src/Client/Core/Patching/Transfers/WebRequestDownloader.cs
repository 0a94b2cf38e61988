using System.Collections;

namespace Veltrane.Client;

public class WebRequestDownloader(string serverBaseAddress, string localBaseAddress)
    : ZVCFileDownloader(serverBaseAddress, localBaseAddress)
{
    public override IEnumerator DownloadFile(string relativeDownloadPath, string relativeTargetPath, long targetFileSize)
    {
        var path = GetLocalFullPath(relativeTargetPath);
        ZVCPatchUtility.CreateFolderOf(path);
        using var request = WebRequest.ToFile(m_strServerBaseAddress + relativeDownloadPath, path);
        while (!request.IsDone)
        {
            OnProgress(request.DownloadedBytes, targetFileSize);
            yield return null;
        }

        if (!request.IsSuccess)
        {
            Log.Error($"{relativeDownloadPath} : {request.Error}");
        }

        OnComplete(request.IsSuccess);
    }
}
