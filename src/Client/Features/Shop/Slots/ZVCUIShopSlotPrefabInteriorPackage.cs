namespace Veltrane.Client;

/// <summary>A set of furniture, with a button that lists its pieces.</summary>
// TODO(ZVCUIComOfficeInteriorDetail): the marks for what the pieces can do
public sealed class ZVCUIShopSlotPrefabInteriorPackage : ZVCUIShopSlotPrefab
{
    public ZVCUIComStateButton m_cstbnDetail = null!;

    protected override void PostSetData(ShopItemTemplet shopTemplet)
    {
        base.PostSetData(shopTemplet);
        m_cstbnDetail.Object.SetActive(shopTemplet.MiscProductTemplet is { IsPackageItem: true });

        // TODO(ZVCUIPopupOfficeInteriorSelect): OpenForListView with the pieces and their counts, in place of the plain list
        ZVCUtil.SetBindFunction(m_cstbnDetail, () => ZVCUISlotListViewer.GetNewInstance()?.OpenPackageInfo(shopTemplet.m_ItemID));
    }
}
