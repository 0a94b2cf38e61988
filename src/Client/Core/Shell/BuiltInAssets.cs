using System.Text;

namespace Veltrane.Client;

/// <summary>
/// The few bundles that ship with the program: what the patch scene shows before anything has been downloaded. Once the manifest is
/// there, the downloaded bundles take over.
/// </summary>
public static class BuiltInAssets
{
    static readonly Dictionary<string, IBundle?> bundles = new(StringComparer.OrdinalIgnoreCase);

    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "StreamingAssets");

    /// <summary>Layouts and code get their assets from here.</summary>
    public static void Use()
    {
        // A tool or a test that gives assets from the content folder keeps doing so.
        if (!AssetBundleManager.IsSimulated)
        {
            AssetSource.Loader = Load;
        }
    }

    public static object? Load(string bundleName, string assetName, Type type)
    {
        if (!bundles.TryGetValue(bundleName, out var bundle))
        {
            bundles[bundleName] = bundle = Open(bundleName);
        }

        return bundle?.Load(assetName, type);
    }

    /// <summary>A script that ships as plain text; empty where there is none.</summary>
    public static string ReadText(string name) =>
        AssetSource.Load<byte[]>(PatchScene.Bundle, name) is { } text ? Encoding.UTF8.GetString(text)
        : Path.Combine(Folder, name) is var path && File.Exists(path) ? File.ReadAllText(path)
        : "";

    static IBundle? Open(string bundleName)
    {
        var path = Path.Combine(Folder, bundleName.ToLowerInvariant());
        return File.Exists(path) ? AssetBundleManager.BundleLoader.Load(AssetBundleManager.OpenCryptoBundleFileStream(path)) : null;
    }
}
