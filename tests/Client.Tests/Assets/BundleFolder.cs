/*
 * Gives a test its own temporary data folder, fills it with bundles and drives the static asset
 * managers over it. Bundles are added first, each as a zip whose bytes are masked before they
 * reach the disk, with its dependencies noted on the way. Start then writes those dependencies as
 * the manifest bundle and steps frames until the manager has it in use. Since the managers,
 * options and world are static, Dispose resets them before it deletes the folder.
 */
using System.IO.Compression;
using System.Text;

namespace Veltrane.Client.Tests;

/// <summary>Downloaded bundles in a folder of the test's own, and the real managers over them.</summary>
sealed class BundleFolder : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veltrane-").FullName;
    readonly Dictionary<string, string[]> dependencies = [];

    public BundleFolder()
    {
        World.Reset();
        StartOptions.Current = new StartOptions { DataFolder = folder };
        EngineLog.Logged += Note;
    }

    public List<string> Complaints { get; } = [];

    public void Dispose()
    {
        // Unsubscribed first, so what the teardown logs is not added to Complaints.
        EngineLog.Logged -= Note;
        ZVCAssetResourceManager.UnloadAllResources();
        Frame();
        AssetBundleManager.UnloadAllAndCleanup();
        AssetBundleManager.ActiveVariants = [AssetBundleManager.DEFAULT_VARIENT];
        (AssetSource.Loader, AssetSource.AsyncLoader) = (null, null);
        StartOptions.Current = new StartOptions();
        ZVMLua.Source = new ScriptTexts { Form = ScriptForm.Packed };
        World.Reset();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Each asset is a file name and its text.</summary>
    public void Add(string bundle, string[] needs, params (string Name, string Text)[] assets)
    {
        dependencies[bundle] = needs;
        Write(bundle, [.. assets.Select(static asset => (asset.Name, Encoding.UTF8.GetBytes(asset.Text)))]);
    }

    public void Add(string bundle, string name, byte[] data)
    {
        dependencies[bundle] = [];
        Write(bundle, (name, data));
    }

    /// <summary>A file that looks like a bundle from afar.</summary>
    public void AddBroken(string bundle)
    {
        dependencies[bundle] = [];
        WriteFile(bundle, new byte[1000]);
    }

    /// <summary>
    /// Call it after the bundles are added: the manifest is written from the dependencies noted so
    /// far, and a bundle added later would be missing from it.
    /// </summary>
    public void Start()
    {
        Write(
            Utility.GetPlatformName(),
            (AssetBundleManifest.AssetName + AssetBundleManifest.Extension, new AssetBundleManifest(dependencies).Write())
        );
        var manifest = AssetBundleManager.Initialize();
        FramesUntil("the manifest", manifest.IsDone);
        FramesUntil("the manifest in use", () => AssetBundleManager.IsAssetBundleManifestLoaded);
    }

    public static void Frame()
    {
        World.Step(1f / 60);
        ZVCAssetResourceManager.Update();
        World.EndFrame();
    }

    /// <summary>
    /// The condition is asked before a frame is run, so one that already holds costs no frame.
    /// </summary>
    public static void FramesUntil(string awaited, Func<bool> condition) =>
        Spin.Until(
            () =>
            {
                if (condition())
                {
                    return true;
                }

                Frame();
                return false;
            },
            awaited
        );

    public static int References(string bundle) => AssetBundleManager.GetLoadedAssetBundle(bundle, out _)?.m_ReferencedCount ?? 0;

    void Write(string bundle, params (string Name, byte[] Data)[] assets)
    {
        var stream = new MemoryStream();
        // The zip writes its directory when it is disposed, so this block has to end before the
        // stream's bytes are taken.
        using (var zip = new ZipArchive(stream, ZipArchiveMode.Create, leaveOpen: true) { Comment = bundle.Split('.')[0] })
        {
            foreach (var (name, data) in assets)
            {
                // Disposed within each turn, since an archive being created allows one open entry
                // at a time.
                using var entry = zip.CreateEntry(name).Open();
                entry.Write(data);
            }
        }

        WriteFile(bundle, stream.ToArray());
    }

    void WriteFile(string bundle, byte[] bytes)
    {
        var path = Path.Combine(folder, "Assetbundles", bundle);
        // Masks the array in place, which is why callers hand over a fresh one.
        BundleHead.Mask(bytes, bytes.Length, path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
    }

    void Note(string message, string stack, EngineLogType type)
    {
        if (type != EngineLogType.Log)
        {
            Complaints.Add(message);
        }
    }
}
