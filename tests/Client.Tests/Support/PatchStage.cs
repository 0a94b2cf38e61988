using System.Diagnostics;
using static Veltrane.Client.ZVCPatchDownloader;

namespace Veltrane.Client.Tests;

/// <summary>A device with a data folder of its own beside a patch server.</summary>
sealed class PatchStage : IDisposable
{
    readonly float patience = WebRequest.Patience;

    public PatchStage()
    {
        // The clock below runs ahead of the server: only a test that wants silence sets a limit to it.
        WebRequest.Patience = float.PositiveInfinity;
        World.Reset();
        ZVCStringTable.Clear();
        StoredSettings.Store = new MemorySettings();
        StartOptions.Current = new StartOptions { DataFolder = Folder };
        ZVCConnectionInfo.DownloadServerAddress = ZVCConnectionInfo.DownloadServerAddress2 = Server.Address;
    }

    public PatchServer Server { get; } = new();

    public string Folder { get; } = Directory.CreateTempSubdirectory("veltrane-").FullName;

    public string Downloads => Path.Combine(Folder, "Assetbundles");

    public string this[string name]
    {
        get => File.ReadAllText(Path.Combine(Downloads, name));
        set
        {
            Directory.CreateDirectory(Downloads);
            File.WriteAllText(Path.Combine(Downloads, name), value);
        }
    }

    /// <summary>For waiting: false as well while the file is being replaced.</summary>
    public bool Holds(string name, string text)
    {
        try
        {
            return this[name] == text;
        }
        catch (IOException)
        {
            return false;
        }
    }

    /// <summary>The files that are there, without the patcher's own lists.</summary>
    public IEnumerable<string> Files =>
        Directory
            .GetFiles(Downloads, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(Downloads, path).Replace('\\', '/'))
            .Where(static name => !name.EndsWith("PatchInfo.json", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal);

    /// <summary>Starts the program anew and looks for a new release.</summary>
    public static ZVCPatchDownloader Check(bool integrity = false, params string[] variants)
    {
        Instance?.Object.DestroyNow();
        var downloader = ZVCDefineManager.DEFINE_EXTRA_ASSET
            ? (ZVCPatchDownloader)LegacyPatchDownloader.InitInstance(static _ => { })
            : ZVCPatchParallelDownloader.InitInstance(static _ => { });
        downloader.CheckVersion([.. variants, "asset"], integrity);
        Until(
            () => downloader.VersionCheckStatus != VersionStatus.Unchecked || downloader.BuildCheckStatus == BuildStatus.RequireAppUpdate,
            "the check"
        );
        return downloader;
    }

    /// <summary>Checks, and downloads what is missing.</summary>
    public static ZVCPatchDownloader Patch(bool integrity = false, params string[] variants)
    {
        var downloader = Check(integrity, variants);
        if (downloader.VersionCheckStatus == VersionStatus.RequireDownload)
        {
            downloader.StartFileDownload();
            Until(() => downloader.DownloadStatus != PatchDownloadStatus.Downloading, "the download");
        }

        return downloader;
    }

    /// <summary>The game's clock runs ahead of the wall's, so that pauses and time limits cost little.</summary>
    public static void Until(Func<bool> condition, string awaited)
    {
        const double Speed = 20;
        var watch = Stopwatch.StartNew();
        for (var last = 0.0; !condition(); )
        {
            var now = watch.Elapsed.TotalSeconds;
            Assert.True(now < 120, $"Waited in vain for {awaited}");
            World.Step((float)((now - last) * Speed));
            World.EndFrame();
            last = now;
            Thread.Yield();
        }
    }

    public void Dispose()
    {
        World.Reset();
        Server.Dispose();
        StartOptions.Current = new StartOptions();
        ZVCConnectionInfo.DownloadServerAddress = ZVCConnectionInfo.DownloadServerAddress2 = "";
        WebRequest.Patience = patience;
        Spin.Until(DeleteFolder, "the end of the last download");
    }

    /// <summary>False while a download that was given up still holds on to the folder.</summary>
    bool DeleteFolder()
    {
        try
        {
            Directory.Delete(Folder, recursive: true);
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }
}
