namespace Veltrane.Client;

/// <summary>A place for a layout that a table names. It holds one at a time, and closes it when it is destroyed.</summary>
public sealed class EmbeddedLayout : Component
{
    ZVCAssetInstanceData? instance;
    string shown = "";

    /// <param name="name">"bundle@asset", or one name for both; empty for none. What is there already stays.</param>
    public SceneObject? Show(string name)
    {
        if (name != shown)
        {
            ZVCAssetResourceManager.CloseInstance(instance);
            instance =
                name.Length == 0
                    ? null
                    : ZVCAssetResourceManager.OpenInstance<Layout>(ZVMAssetName.ParseBundleName(name, name), parent: Object);
            instance?.m_Instant?.FillParent();
            shown = name;
        }

        return instance?.m_Instant;
    }

    protected override void OnDestroyed() => Show("");
}
