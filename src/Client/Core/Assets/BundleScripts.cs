namespace Veltrane.Client;

/// <summary>Data scripts as the client has them: loose files of extra downloads first, then the bundles.</summary>
public sealed class BundleScripts(string extraFolder) : IScriptSource
{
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
        ZVCAssetResourceManager.CloseResource(data);
        return bytes;
    }

    public bool HasAsset(string bundleName, string assetName) => AssetBundleManager.IsAssetExists(bundleName, assetName);
}
