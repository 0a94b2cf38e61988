/*
 * Opens scenes from bundles, over several frames or within the call. Both ways remap the variant
 * first and use that one name for loading and lookup, since loaded bundles are found by it.
 */
namespace Veltrane.Client;

/// <remarks>A scene is a layout in a bundle of its own.</remarks>
public static partial class AssetBundleManager
{
    const string SceneFolder = "scene/";

    public static AssetBundleLoadLevelOperation LoadLevelAsync(string levelName, bool isAdditive) =>
        LoadLevelAsync(SceneFolder + levelName, levelName, isAdditive);

    public static AssetBundleLoadLevelOperation LoadLevelAsync(string assetBundleName, string levelName, bool isAdditive)
    {
        var name = RemapVariantName(assetBundleName);
        LoadAssetBundle(name, true, false);
        // The operation gets the remapped name because it looks the bundle up itself, frame after
        // frame.
        return Start(new AssetBundleLoadLevelOperation(name, levelName, isAdditive));
    }

    public static void LoadLevel(string levelName, bool isAdditive) => LoadLevel(SceneFolder + levelName, levelName, isAdditive);

    public static void LoadLevel(string assetBundleName, string levelName, bool isAdditive)
    {
        var name = RemapVariantName(assetBundleName);
        // With false the bundle is loaded within this call, so the lookup right below can already
        // find it.
        LoadAssetBundle(name, false, false);
        if (GetLoadedAssetBundle(name, out _)?.m_AssetBundle is { } bundle)
        {
            World.OpenScene(bundle.Load<Layout>(levelName), isAdditive);
        }
        else
        {
            EngineLog.Error("Scene bundle not found");
        }
    }
}
