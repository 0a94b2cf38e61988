using System.Diagnostics;
using static Veltrane.Client.ZVCPatchDownloader;

namespace Veltrane.Bench;

/// <summary>
/// Kills a downloading program at random moments, while the server goes back and forth between two releases. After each kill the next
/// start must either trust nothing but whole files, or fetch what is not.
/// </summary>
static class KillsCommand
{
    const string Child = "--child";
    const int Files = 150;
    const int FileBytes = 200_000;

    public static bool Run(string[] args)
    {
        if (args is [Child, var address, var folder])
        {
            return Patch(address, folder) is { DownloadStatus: not PatchDownloadStatus.Error, VersionCheckStatus: VersionStatus.UpToDate };
        }

        var kills = WrongArgument.Number(args, 0, 200);
        var work = Directory.CreateTempSubdirectory("veltrane-kills-").FullName;
        try
        {
            return Run(kills, work);
        }
        finally
        {
            World.Reset();
            Directory.Delete(work, recursive: true);
        }
    }

    static bool Run(int kills, string work)
    {
        using var sample = new PatchSample(Path.Combine(work, "server"));

        // The sizes are the same in both, so that only what the patcher has noted tells old from new.
        sample.Publish("1", Files, FileBytes, seed: 1);
        sample.Publish("2", Files, FileBytes, seed: 2);
        var data = Path.Combine(work, "data");
        var random = new Random(1);
        var (starts, struck, failures, wrong) = (0, 0, 0, 0);
        var runTime = TimeSpan.FromSeconds(0.4);
        for (var i = 0; struck < kills; i++)
        {
            sample.MakeCurrent(i % 4 < 2 ? "1" : "2");
            starts++;
            struck += StartAndKill(sample.Address, data, runTime * random.NextDouble()) ? 1 : 0;
            if (i % 5 != 4)
            {
                continue;
            }

            // No full check here: the patcher must know by itself.
            failures += Patch(sample.Address, data).VersionCheckStatus == VersionStatus.UpToDate ? 0 : 1;
            wrong += CountWrong(data);
        }

        Figures.Say("programs killed", $"{struck} of {starts} while they downloaded");
        var figures = new Figures();
        figures.AtMost("starts that failed after that", failures, "starts", 0);
        figures.AtMost("wrong files that counted as right", wrong, "files", 0);
        return figures.AllMet;
    }

    static ZVCPatchDownloader Patch(string address, string folder)
    {
        var downloader = PatchRun.Start(address, folder);
        PatchRun.Check(downloader);
        if (downloader.VersionCheckStatus == VersionStatus.RequireDownload)
        {
            PatchRun.Download(downloader);
        }

        return downloader;
    }

    /// <summary>False when it had ended before.</summary>
    static bool StartAndKill(string address, string folder, TimeSpan after)
    {
        using var process = Process.Start(
            new ProcessStartInfo("dotnet") { ArgumentList = { typeof(KillsCommand).Assembly.Location, "kills", Child, address, folder } }
        )!;

        // The download is what counts, so the clock starts with its first file.
        var history = Path.Combine(folder, "Assetbundles", "NewPatchInfo.json");
        var before = File.Exists(history) ? File.GetLastWriteTimeUtc(history) : default;
        while (!process.HasExited && (!File.Exists(history) || File.GetLastWriteTimeUtc(history) == before))
        {
            process.WaitForExit(2);
        }

        if (process.WaitForExit(after))
        {
            return false;
        }

        process.Kill();
        process.WaitForExit();
        return true;
    }

    static int CountWrong(string data)
    {
        var folder = Path.Combine(data, "Assetbundles");
        return ZVCPatchInfo
            .LoadFromJSON(Path.Combine(folder, "PatchInfo.json"))
            .m_dicPatchInfo.Values.Count(file =>
                file.CheckFileIntegrity(Path.Combine(folder, file.FileName)) != ZVCPatchInfo.eFileIntergityStatus.OK
            );
    }
}
