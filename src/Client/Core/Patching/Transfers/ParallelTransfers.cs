using static Veltrane.Client.ZVCPatchParallelDownloadWorker;
using PatchFileInfo = Veltrane.Model.ZVCPatchInfo.PatchFileInfo;

namespace Veltrane.Client;

/// <summary>Many files on their way at once. After a failure for good no further file is started, but the others finish.</summary>
sealed class ParallelTransfers : IDisposable
{
    public const int PARALLEL_DOWNLOAD_COUNT = 16;

    readonly Queue<PatchFileInfo> DownloadQueue;
    readonly List<ZVCPatchParallelDownloadWorker> lstWorker = [];

    public ParallelTransfers(string serverBaseAddress, string localBaseAddress, IEnumerable<PatchFileInfo> files)
    {
        DownloadQueue = new(files);
        for (var i = 0; i < PARALLEL_DOWNLOAD_COUNT; i++)
        {
            lstWorker.Add(new ZVCPatchParallelWebDownloadWorker(serverBaseAddress, localBaseAddress));
        }
    }

    /// <summary>The files that were finished in the last frame.</summary>
    public List<PatchFileInfo> Completed { get; } = [];

    public long BytesOnTheWay { get; private set; }

    public string? StopError { get; private set; }

    /// <summary>One frame. True when nothing is left to do.</summary>
    public bool Update()
    {
        Completed.Clear();
        BytesOnTheWay = 0;
        var isFinished = true;
        foreach (var worker in lstWorker)
        {
            BytesOnTheWay += worker.Update();
            isFinished &= !GoOn(worker);
        }

        return isFinished;
    }

    public void Dispose()
    {
        foreach (var worker in lstWorker)
        {
            worker.Dispose();
        }

        lstWorker.Clear();
    }

    /// <summary>False when this worker has no more to do.</summary>
    bool GoOn(ZVCPatchParallelDownloadWorker worker)
    {
        switch (worker.State)
        {
            case eState.Error:
                StopError = worker.lastError;
                return false;
            case eState.Busy or eState.Retry:
                return true;
            case eState.Complete:
                if (worker.PatchFileInfo is { } file)
                {
                    Completed.Add(file);
                }

                worker.Cleanup();
                break;
        }

        if (StopError is not null || !DownloadQueue.TryDequeue(out var next))
        {
            return false;
        }

        worker.StartDownloadFile(next);
        return true;
    }
}
