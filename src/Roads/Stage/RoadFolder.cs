using System.Diagnostics;
using System.Globalization;

namespace Veltrane.Roads;

/// <summary>For one road's downloads, settings, players and logs.</summary>
public static class RoadFolder
{
    internal const string Data = "data";
    internal const string Shipped = "shipped";

    static readonly TimeSpan FailedRoadsKeptFor = TimeSpan.FromHours(2);

    public static string New()
    {
        var all = Directory.CreateDirectory(Path.Combine(Repository.Work, "roads"));
        foreach (var old in all.GetDirectories().Where(static one => !IsPlayed(one)))
        {
            if (DateTime.UtcNow - old.LastWriteTimeUtc > FailedRoadsKeptFor)
            {
                Repository.Remove(old.FullName);
            }
            else
            {
                KeepTraces(old.FullName);
            }
        }

        return all.CreateSubdirectory($"{DateTime.Now:HHmmss}-{Environment.ProcessId}").FullName;
    }

    /// <summary>What may tell why a road has failed is small. The rest is the same 140 MB for every road.</summary>
    internal static void KeepTraces(string folder)
    {
        foreach (var part in (string[])[Path.Combine(folder, Data, AssetBundleManager.DownloadFolderName), Path.Combine(folder, Shipped)])
        {
            if (Directory.Exists(part))
            {
                Repository.Remove(part);
            }
        }
    }

    /// <summary>A road that was killed has not cleared up. A folder that somebody has named himself is his.</summary>
    static bool IsPlayed(DirectoryInfo folder)
    {
        if (!int.TryParse(folder.Name.Split('-')[^1], CultureInfo.InvariantCulture, out var id))
        {
            return true;
        }

        try
        {
            using var player = Process.GetProcessById(id);
            return true;
        }
        catch (ArgumentException)
        {
            return false;
        }
    }
}
