/*
 * Shows one title with its description, in a layout loaded from an asset bundle. GetNewInstance
 * stores the asset record in the slot it returns, or returns null if there is none.
 * DestoryInstance needs that record to close the instance, then lets go of it.
 */
namespace Veltrane.Client;

/// <summary>A line of the help on stats: its name and what it does.</summary>
public sealed class ZVCUIStatInfoSlot : Component
{
    const string BundleName = "zvm_ui_tutorial_pf_unit";
    const string AssetName = "TUTORIAL_PF_UNIT_STAT_SLOT";

    ZVCAssetInstanceData? m_Instance;

    public Label? m_title;
    public Label? m_Desc;

    public static ZVCUIStatInfoSlot? GetNewInstance(SceneObject? parent)
    {
        var slot = LayoutInstances.Open<ZVCUIStatInfoSlot>(BundleName, AssetName, parent, out var record);
        slot?.m_Instance = record;
        return slot;
    }

    public void DestoryInstance()
    {
        ZVCAssetResourceManager.CloseInstance(m_Instance);
        m_Instance = null;
    }

    public void SetData(string title, string desc)
    {
        ZVCUtil.SetLabelText(m_title, title);
        ZVCUtil.SetLabelText(m_Desc, desc);
    }
}
