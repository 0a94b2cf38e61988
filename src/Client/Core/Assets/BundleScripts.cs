namespace Veltrane.Client;

/// <summary>Data scripts as the client has them: loose files of extra downloads first, then the bundles.</summary>
public sealed class BundleScripts(string extraFolder) : IScriptSource
{
    /// <summary>While tables are loaded: one script of each bundle, with which the bundle stays open for the others.</summary>
    static Dictionary<string, ZVCAssetResourceData>? held;

    public ScriptForm Form =>
        new(
            ZVCDefineManager.DEFINE_USE_COMPILED_LUA,
            ZVCDefineManager.DEFINE_USE_CONVERTED_FILENAME,
            ZVCDefineManager.DEINFE_USE_CONVERTED_FILENAME_TO_UPPERCASE,
            ZVCDefineManager.DEFINE_USE_DEV_SCRIPT
        );

    public byte[]? ReadLooseFile(string path) =>
        ZVCDefineManager.DEFINE_EXTRA_ASSET && Path.Combine(extraFolder, path) is var file && File.Exists(file)
            ? File.ReadAllBytes(file)
            : null;

    public byte[]? ReadAsset(string bundleName, string assetName)
    {
        var data = ZVCAssetResourceManager.OpenResource<byte[]>(bundleName, assetName);
        var bytes = data?.GetAsset<byte[]>();
        if (data is null || held?.TryAdd(bundleName, data) != true)
        {
            ZVCAssetResourceManager.CloseResource(data);
        }

        return bytes;
    }

    /// <summary>Some two hundred tables lie in a few bundles, which would otherwise be opened anew for each.</summary>
    public static void KeepBundlesOpen(Action load)
    {
        held = new(StringComparer.OrdinalIgnoreCase);
        try
        {
            load();
        }
        finally
        {
            foreach (var script in held.Values)
            {
                ZVCAssetResourceManager.CloseResource(script);
            }

            held = null;
        }
    }

    public bool HasAsset(string bundleName, string assetName) => AssetBundleManager.IsAssetExists(bundleName, assetName);
}
