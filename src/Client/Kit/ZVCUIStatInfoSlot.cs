/*
 * Makes lines from a prefab in an asset bundle, fills them and releases them. GetNewInstance and
 * DestoryInstance go together, as the one opens the resource and the other closes it under the
 * same two names.
 */
namespace Veltrane.Client;

/// <summary>A line of the help on stats: its name and what it does.</summary>
public sealed class ZVCUIStatInfoSlot : Component
{
    const string BundleName = "zvm_ui_tutorial_pf_unit";
    const string AssetName = "TUTORIAL_PF_UNIT_STAT_SLOT";

    public Label? m_title;
    public Label? m_Desc;

    public static ZVCUIStatInfoSlot? GetNewInstance(SceneObject? parent)
    {
        var made = ZVCAssetResourceManager.OpenResource<Layout>(BundleName, AssetName)?.GetAsset<Layout>()?.Create(parent);
        if (made?.GetComponent<ZVCUIStatInfoSlot>() is not { } slot)
        {
            Log.Error(made is null ? "TUTORIAL_PF_UNIT_STAT_SLOT Prefab null!" : "ZVCUIUnitInfoDetailStatSlot null!");
            // A prefab without the component is of no use, so the copy is destroyed before null is
            // returned.
            made?.Destroy();
            return null;
        }

        // The slot is handed over hidden; the caller has to show it.
        made.Hide();
        return slot;
    }

    public void DestoryInstance()
    {
        ZVCAssetResourceManager.CloseResource(BundleName, AssetName);
        Object?.Destroy();
    }

    public void SetData(string title, string desc)
    {
        ZVCUtil.SetLabelText(m_title, title);
        ZVCUtil.SetLabelText(m_Desc, desc);
    }
}
