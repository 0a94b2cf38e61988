using System.Text.Json.Nodes;

namespace Veltrane.Hosting;

/// <summary>The current version of the packed content.</summary>
public sealed class CurrentRelease
{
    static readonly string[] ShippedBundles = ["kit", PatchScene.Bundle, "zvm_scen_app"];

    readonly string folder;

    public CurrentRelease(string packed)
    {
        var platform = Path.Combine(packed, Utility.GetPlatformName());
        var versions = JsonNode.Parse(File.ReadAllText(Path.Combine(platform, "version.json")))!;
        folder = Path.Combine(platform, (string)versions["versionList"]![0]!["version"]!);
    }

    /// <summary>Puts together what the program needs before it has downloaded anything.</summary>
    public void Ship(string target)
    {
        Directory.CreateDirectory(target);
        foreach (var bundle in ShippedBundles)
        {
            // A copy of the file itself would be as write-protected as a program's folder may be, and in the way of the next start.
            using var source = File.OpenRead(Path.Combine(folder, bundle));
            // Not over the old one: a game that is just ending still has it open.
            WholeFile.Write(Path.Combine(target, bundle), source.CopyTo);
        }
    }

    /// <summary>Tells a shipped program where to download from. The patcher reads it some frames after the start.</summary>
    public static void Direct(string target, string address)
    {
        var config = new JsonObject { ["address"] = address + "VTConfig.txt" };
        File.WriteAllText(Path.Combine(target, "VTConfigServerAddress.txt"), config.ToJsonString());
    }

    /// <summary>Leaves a download folder as the patcher would, which then finds nothing to do.</summary>
    public void PretendDownload(string target)
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(target, Path.GetRelativePath(folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
