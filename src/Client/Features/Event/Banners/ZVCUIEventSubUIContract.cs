/*
 * Opens like any event banner, sets the description and puts the contract's own banner prefab into
 * the page. The loaded instance belongs to this page, which closes it when destroyed.
 */
namespace Veltrane.Client;

/// <summary>Shows the banner of a contract as the recruitment screen does.</summary>
public sealed class ZVCUIEventSubUIContract : EventBanner
{
    public SceneObject m_trBannerParent = null!;
    public Label m_lbEventDesc = null!;

    /// <summary>
    /// Stays null until a banner has been loaded, which makes it the mark for loading only once.
    /// </summary>
    ZVCAssetInstanceData? m_AssetData;

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        base.Open(tabTemplet);
        m_lbEventDesc.Text = ZVCStringTable.GetString(tabTemplet.m_EventHelpDesc);
        // Opening again renews the text but keeps the loaded banner, so there is no second
        // instance to close.
        if (m_AssetData is null)
        {
            var name = tabTemplet.m_EventBannerPrefabName;
            ZVCAssetResourceManager
                .OpenPart<ZVCUIContractBanner>(new(name, name), m_trBannerParent, out m_AssetData)
                ?.SetActiveEventTag(true);
        }
    }

    protected override void OnDestroyed() => ZVCAssetResourceManager.CloseInstance(m_AssetData);
}
