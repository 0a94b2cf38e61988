using System.Diagnostics;
using static Veltrane.Client.ZVCPatchDownloader;

namespace Veltrane.Bench;

/// <summary>What the patch screen does, without its questions, at the frame rate of the boot.</summary>
static class PatchRun
{
    static readonly TimeSpan Frame = TimeSpan.FromSeconds(1.0 / 30);

    public static ZVCPatchDownloader Start(string serverAddress, string dataFolder)
    {
        World.Reset();
        ModelCallbacks.Log = static (level, text, _) =>
        {
            if (level == LogLevel.Error)
            {
                Console.Error.WriteLine(text);
            }
        };
        StartOptions.Current = new StartOptions { DataFolder = dataFolder };
        ZVCConnectionInfo.DownloadServerAddress = ZVCConnectionInfo.DownloadServerAddress2 = serverAddress;
        return ZVCPatchParallelDownloader.InitInstance(static _ => { });
    }

    public static void Check(ZVCPatchDownloader downloader, bool integrity = false)
    {
        downloader.CheckVersion(["asset"], integrity);
        Until(() => downloader.VersionCheckStatus != VersionStatus.Unchecked);
        if (downloader.VersionCheckStatus == VersionStatus.UpToDate)
        {
            downloader.DoWhenEndDownload();
        }
    }

    public static void Download(ZVCPatchDownloader downloader)
    {
        downloader.StartFileDownload();
        Until(() => downloader.DownloadStatus != PatchDownloadStatus.Downloading);
    }

    static void Until(Func<bool> condition)
    {
        var watch = Stopwatch.StartNew();
        var last = TimeSpan.Zero;
        while (!condition())
        {
            Task.Delay(TimeSpan.FromTicks(Math.Max(0, (last + Frame - watch.Elapsed).Ticks))).Wait();
            World.Step((float)(watch.Elapsed - last).TotalSeconds);
            World.EndFrame();
            last = watch.Elapsed;
        }
    }
}
