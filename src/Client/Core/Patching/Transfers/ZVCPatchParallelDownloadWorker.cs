using PatchFileInfo = Veltrane.Model.ZVCPatchInfo.PatchFileInfo;

namespace Veltrane.Client;

/// <summary>Fetches one file at a time, and again after a pause when it fails.</summary>
public abstract class ZVCPatchParallelDownloadWorker(string serverBaseAddress, string localBaseAddress) : IDisposable
{
    const float RETRY_WAIT_SECOND = 1;

    float m_retryWaitTime;
    int m_retryCount;

    public enum eState
    {
        Idle,
        Busy,
        Retry,
        Error,
        Complete,
    }

    public eState State { get; protected set; }

    public string lastError { get; private set; } = "";

    /// <summary>None for a download by paths alone: nothing is known of the file then.</summary>
    public PatchFileInfo? PatchFileInfo { get; private set; }

    protected string m_strServerBaseAddress { get; } = serverBaseAddress;

    protected string m_strLocalBaseAddress { get; } = localBaseAddress;

    protected string m_strRelativeSourcePath { get; set; } = "";

    protected string m_strRelativeTargetPath { get; set; } = "";

    protected string TargetPath => ZVCPatchUtility.PathBelow(m_strLocalBaseAddress, m_strRelativeTargetPath);

    public void StartDownloadFile(PatchFileInfo fileInfo)
    {
        PatchFileInfo = fileInfo;
        StartDownloadFile(fileInfo.FileName, fileInfo.FileName);
    }

    public abstract void StartDownloadFile(string relativeSourcePath, string relativeTargetPath);

    /// <summary>Call it once a frame. Returns the bytes of the file on its way.</summary>
    public abstract long Update();

    /// <summary>Makes the worker ready for another file.</summary>
    public abstract void Cleanup();

    public virtual void RetryDownloadFile() => StartDownloadFile(m_strRelativeSourcePath, m_strRelativeTargetPath);

    public void Dispose()
    {
        Dispose(true);
        GC.SuppressFinalize(this);
    }

    protected abstract void Dispose(bool disposing);

    protected void Complete() => (State, m_retryCount) = (eState.Complete, 0);

    /// <summary>Leaves no partial file behind. After too many failures the worker gives up.</summary>
    protected void WaitAndRetry(string error)
    {
        lastError = error;
        ZVCPatchUtility.DeleteFile(TargetPath);
        if (m_retryCount > ZVCPatchDownloader.MAX_ERROR_COUNT)
        {
            Log.Error($"{m_strRelativeTargetPath} : {error}");
            State = eState.Error;
            return;
        }

        Log.Warn($"{m_strRelativeTargetPath} : {error}");
        (State, m_retryWaitTime) = (eState.Retry, 0);
        m_retryCount++;
    }

    protected void WaitForRetry()
    {
        m_retryWaitTime += Time.UnscaledDelta;
        if (m_retryWaitTime <= RETRY_WAIT_SECOND)
        {
            return;
        }

        m_retryWaitTime = 0;
        RetryDownloadFile();
    }
}
