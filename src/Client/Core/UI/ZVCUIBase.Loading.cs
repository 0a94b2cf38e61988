namespace Veltrane.Client;

/// <remarks>For screens whose scene keeps the layout itself; the manager never unloads them.</remarks>
public abstract partial class ZVCUIBase
{
    public static ZVCAssetResourceData? OpenInstanceAsync<T>(string bundleName, string assetName)
        where T : ZVCUIBase => ZVCAssetResourceManager.OpenResource<Layout>(bundleName, assetName, true);

    /// <summary>True when the loading is over. There is no screen then if the layout is missing or holds another one.</summary>
    public static bool CheckInstanceLoaded<T>(ZVCAssetResourceData? assetData, SceneObject? parent, out T? instance)
        where T : ZVCUIBase
    {
        instance = null;
        if (assetData?.IsDone() != true)
        {
            return false;
        }

        instance = assetData.GetAsset<Layout>()?.Create(parent).GetComponent<T>();
        ZVCUIManager.OpenUI(instance?.Object);
        return true;
    }
}
