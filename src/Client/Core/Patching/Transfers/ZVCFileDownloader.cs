using System.Collections;

namespace Veltrane.Client;

/// <summary>Fetches single files from one server folder into one local folder. Whether they are right is for the caller to check.</summary>
public abstract class ZVCFileDownloader : IDisposable
{
    protected ZVCFileDownloader(string serverBaseAddress, string localBaseAddress)
    {
        m_strServerBaseAddress = WithSlash(serverBaseAddress);
        m_strLocalBaseAddress = WithSlash(localBaseAddress);
    }

    public delegate void DownloadProgress(long currentByte, long totalByte);

    public event DownloadProgress? dOnDownloadProgressUpdated;

    public event Action<bool>? dOnDownloadCompleted;

    protected string m_strServerBaseAddress { get; }

    protected string m_strLocalBaseAddress { get; }

    public abstract IEnumerator DownloadFile(string relativeDownloadPath, string relativeTargetPath, long targetFileSize);

    public string GetLocalFullPath(string relativeTargetPath) => ZVCPatchUtility.PathBelow(m_strLocalBaseAddress, relativeTargetPath);

    public void Dispose()
    {
        Dispose(true);
        GC.SuppressFinalize(this);
    }

    protected virtual void Dispose(bool disposing) { }

    protected void OnProgress(long currentByte, long totalByte) => dOnDownloadProgressUpdated?.Invoke(currentByte, totalByte);

    protected void OnComplete(bool success) => dOnDownloadCompleted?.Invoke(success);

    static string WithSlash(string address) => address.EndsWith('/') ? address : address + "/";
}
