/*
 * Counts the furniture in a package each time a product is set, then feeds those counts to the
 * detail signs and, on a click, to the list popup.
 */
namespace Veltrane.Client;

/// <summary>A set of furniture, with signs for what the pieces can do and a button that lists them.</summary>
public sealed class ZVCUIShopSlotPrefabInteriorPackage : ZVCUIShopSlotPrefab
{
    /// <summary>How many of each piece.</summary>
    Dictionary<int, int> m_dicPackageInterior = [];

    public ZVCUIComOfficeInteriorDetail m_OfficeInteriorDetail = null!;
    public ZVCUIComStateButton m_cstbnDetail = null!;

    protected override void PostSetData(ShopItemTemplet shopTemplet)
    {
        base.PostSetData(shopTemplet);
        var contents = shopTemplet.MiscProductTemplet is { IsPackageItem: true } package
            ? ZVCRandomBoxManager.GetRandomBoxItemTempletList(package.m_RewardGroupID)
            : null;
        // Adds up pieces that occur in several entries: 2 and 3 of the same m_RewardID become one
        // key with 5. A product that is no package gives an empty dictionary, which also hides the
        // detail button.
        m_dicPackageInterior = (contents ?? [])
            .Where(static entry =>
                entry.m_reward_type == ZVM_REWARD_TYPE.RT_MISC && ZVMOfficeInteriorTemplet.Find(entry.m_RewardID) is not null
            )
            .GroupBy(static entry => entry.m_RewardID, static entry => entry.TotalQuantity_Max)
            .ToDictionary(static counts => counts.Key, static counts => counts.Sum());
        m_OfficeInteriorDetail.SetData(m_dicPackageInterior.Keys);
        m_cstbnDetail.Object.SetActive(m_dicPackageInterior.Count > 0);
        ZVCUtil.SetBindFunction(m_cstbnDetail, OnClickDetail);
    }

    void OnClickDetail() => ZVCUIPopupOfficeInteriorSelect.Instance?.OpenForListView(m_dicPackageInterior);
}
