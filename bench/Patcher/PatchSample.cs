using System.Security.Cryptography;
using System.Text.Json.Nodes;
using Veltrane.LocalServer;

namespace Veltrane.Bench;

/// <summary>A release of random files on a server of this machine.</summary>
sealed class PatchSample : IDisposable
{
    readonly FileServer server;

    public PatchSample(string folder)
    {
        Folder = folder;
        Directory.CreateDirectory(folder);
        server = new FileServer(folder, 0, 0);
    }

    public string Folder { get; }

    public string Address => $"http://127.0.0.1:{server.Port}/";

    public void Publish(string version, int files, int bytesEach, int seed)
    {
        var random = new Random(seed);
        var manifest = new ZVCPatchInfo { VersionString = version };
        var release = Path.Combine(Folder, Utility.GetPlatformName(), version);
        var bytes = new byte[bytesEach];
        for (var i = 0; i < files; i++)
        {
            // A part of each release is that of the former one.
            if (i % 3 == 0)
            {
                new Random(i).NextBytes(bytes);
            }
            else
            {
                random.NextBytes(bytes);
            }

            var name = $"folder{i % 7}/file{i}";
            var path = Path.Combine(release, name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, bytes);
            manifest.m_dicPatchInfo.Add(
                name,
                new ZVCPatchInfo.PatchFileInfo(name, Convert.ToHexStringLower(MD5.HashData(bytes)), bytesEach)
            );
        }

        manifest.SaveAsJSON(release, "PatchInfo.json");
        MakeCurrent(version);
    }

    public void MakeCurrent(string version)
    {
        var versions = new JsonObject { ["versionList"] = new JsonArray(new JsonObject { ["version"] = version }) };
        WholeFile.Write(
            Path.Combine(Folder, Utility.GetPlatformName(), "version.json"),
            file => file.Write(System.Text.Encoding.UTF8.GetBytes(versions.ToJsonString()))
        );
    }

    public void Dispose() => server.Dispose();
}
