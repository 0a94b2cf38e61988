namespace Veltrane.Client;

/// <summary>A part of screens that is opened several times, each time with a layout of its own.</summary>
public abstract class ZVCUIInstantiatable : Component
{
    public static T? OpenInstance<T>(string bundleName, string assetName, SceneObject? parent)
        where T : ZVCUIInstantiatable
    {
        var instance = ZVCAssetResourceManager
            .OpenResource<Layout>(bundleName, assetName, false)
            ?.GetAsset<Layout>()
            ?.Create(parent)
            .GetComponent<T>();
        ZVCUIManager.OpenUI(instance?.Object);
        return instance;
    }

    /// <summary>Closes the object by the names that it was opened with.</summary>
    protected void CloseInstance(string bundleName, string assetName)
    {
        ZVCAssetResourceManager.CloseResource(bundleName, assetName);
        Object?.Destroy();
    }
}
