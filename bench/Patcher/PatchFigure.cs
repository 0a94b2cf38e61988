using System.Diagnostics;
using static Veltrane.Client.ZVCPatchDownloader;

namespace Veltrane.Bench;

/// <summary>How long players wait for the patcher, over loopback.</summary>
public sealed class PatchFigure : AssetFigure
{
    const int LargeFiles = 24;
    const int LargeFileBytes = 50_000_000;

    public override void Measure(Figures figures)
    {
        var folder = Directory.CreateTempSubdirectory("veltrane-patch-").FullName;
        try
        {
            MeasureSmall(figures, folder);
            MeasureLarge(figures, folder);
        }
        finally
        {
            World.Reset();
            StartOptions.Current = new StartOptions();
            ModelCallbacks.Log = null;
            Directory.Delete(folder, recursive: true);
        }
    }

    static void MeasureSmall(Figures figures, string folder)
    {
        using var sample = new PatchSample(Path.Combine(folder, "small"));
        sample.Publish("1", 1000, 20_000, seed: 1);
        var data = Path.Combine(folder, "small-data");
        figures.AtMost("download of 1,000 small files", Download(sample, data), "s", 5);
        var downloader = PatchRun.Start(sample.Address, data);
        var watch = Stopwatch.StartNew();
        PatchRun.Check(downloader);
        figures.AtMost("check of 1,000 files that are up to date", watch.Elapsed.TotalMilliseconds, "ms", 300);
        if (downloader.VersionCheckStatus != VersionStatus.UpToDate)
        {
            throw new InvalidOperationException($"Not up to date: {downloader.ErrorString}");
        }
    }

    static void MeasureLarge(Figures figures, string folder)
    {
        using var sample = new PatchSample(Path.Combine(folder, "large"));
        sample.Publish("1", LargeFiles, LargeFileBytes, seed: 1);
        var seconds = Download(sample, Path.Combine(folder, "large-data"));
        figures.AtLeast("download and check of large files", LargeFiles * (LargeFileBytes / 1e6) / seconds, "MB/s", 300);
    }

    static double Download(PatchSample sample, string data)
    {
        var downloader = PatchRun.Start(sample.Address, data);
        PatchRun.Check(downloader);
        var watch = Stopwatch.StartNew();
        PatchRun.Download(downloader);
        return downloader.DownloadStatus == PatchDownloadStatus.Finished
            ? watch.Elapsed.TotalSeconds
            : throw new InvalidOperationException($"The download has failed: {downloader.ErrorString}");
    }
}
