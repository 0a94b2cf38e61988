namespace Veltrane.Client;

public sealed class ZVCPatchParallelWebDownloadWorker(string serverBaseAddress, string localBaseAddress)
    : ZVCPatchParallelDownloadWorker(serverBaseAddress, localBaseAddress)
{
    WebRequest? webRequest;

    public override void StartDownloadFile(string relativeSourcePath, string relativeTargetPath)
    {
        if (State == eState.Busy)
        {
            Log.Error("Logic Error : Already working!");
            return;
        }

        (m_strRelativeSourcePath, m_strRelativeTargetPath) = (relativeSourcePath, relativeTargetPath);
        State = eState.Busy;
        Release();
        ZVCPatchUtility.CreateFolderOf(TargetPath);
        webRequest = WebRequest.ToFile(m_strServerBaseAddress + relativeSourcePath, TargetPath);
    }

    public override long Update()
    {
        if (State == eState.Retry)
        {
            WaitForRetry();
            return 0;
        }

        if (webRequest is not { } request)
        {
            return 0;
        }

        if (!request.IsDone)
        {
            return request.DownloadedBytes;
        }

        Release();
        if (request.IsSuccess)
        {
            OnDownloadFinished(request.Hash);
        }
        else
        {
            WaitAndRetry(request.Error);
        }

        return 0;
    }

    public override void Cleanup()
    {
        Release();
        State = eState.Idle;
    }

    protected override void Dispose(bool disposing) => Release();

    /// <summary>The digest was worked out on the way: reading the file once more would take as long as the download.</summary>
    void OnDownloadFinished(string hash)
    {
        Log.Debug(m_strRelativeTargetPath + " Download finished");
        if (PatchFileInfo is { Hash.Length: > 0 } wanted && wanted.Hash != hash)
        {
            WaitAndRetry($"Integrity check failed : {m_strRelativeTargetPath}");
        }
        else if (PatchFileInfo is { } file && !ZVCPatchUtility.CheckSize(TargetPath, file.Size))
        {
            WaitAndRetry($"size check failed : {m_strRelativeTargetPath}");
        }
        else
        {
            Complete();
        }
    }

    void Release()
    {
        webRequest?.Dispose();
        webRequest = null;
    }
}
