namespace Veltrane.Client;

/// <summary>The player fills a custom package: a place in the upper row, then one of the things that may go there.</summary>
[ScreenLayout(ZVCUIShop.ASSET_BUNDLE_NAME, "ZVM_UI_POPUP_SHOP_BUY_PACKAGE_CUSTOM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShopCustomPackage : Popup<ZVCPopupShopCustomPackage>
{
    ShopItemTemplet m_cZVMShopItemTemplet = null!;
    ZVMItemMiscTemplet m_targetItemTemplet = null!;
    ZVCUIShop.OnProductBuyDelegate dOnProductBuy = null!;

    /// <summary>For each group, the index of its chosen element; -1 for none.</summary>
    List<int> m_lstSelectedItems = [];
    int m_currentPackageSlotIndex;

    public Label m_lbTitle = null!;
    public List<ZVCUISlot> m_lstPackageSlot = null!;

    /// <summary>As many as a group can have elements.</summary>
    public List<ZVCUISlot> m_lstElementSlot = null!;
    public Label m_lbItemTitle = null!;
    public Label m_lbItemDesc = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public ZVCUIComStateButton m_csbtnConfirm = null!;
    public ZVCUIComStateButton m_csbtnDetail = null!;

    ZVMCustomPackageGroupTemplet Group => m_targetItemTemplet.CustomPackageTemplets[m_currentPackageSlotIndex];

    public void Open(ShopItemTemplet product, ZVCUIShop.OnProductBuyDelegate onBuy)
    {
        if (product.MiscProductTemplet is not { IsCustomPackageItem: true, CustomPackageTemplets.Count: > 0 } package)
        {
            Log.Error("ZVCPopupShopCustomPackage opened with bad misc item");
            return;
        }

        (m_cZVMShopItemTemplet, m_targetItemTemplet, dOnProductBuy) = (product, package, onBuy);
        m_lstSelectedItems = [.. package.CustomPackageTemplets.Select(static _ => -1)];
        m_lbTitle.Text = product.GetItemName();
        Focus(0);
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnCancel, Close);
        Bind(m_csbtnConfirm, OnOK, HotkeyEventType.Confirm);
        m_csbtnConfirm.m_bGetCallbackWhileLocked = true;
        m_lstElementSlot.ForEach(static slot => slot.Init());
    }

    void Focus(int group)
    {
        m_currentPackageSlotIndex = group;
        var first = PackageSlots.Fill(m_lstPackageSlot, m_targetItemTemplet, m_lstSelectedItems);
        foreach (var (index, slot) in m_lstPackageSlot.Skip(first).Index())
        {
            slot.SetOnClick((_, _) => Focus(index));
            slot.SetSelected(index == group);
        }

        foreach (var (place, slot) in m_lstElementSlot.Index())
        {
            ShowElement(slot, Group.OpenedElements.ElementAtOrDefault(place));
        }

        SetDescriptionData(Group.Get(m_lstSelectedItems[group]));
        m_csbtnConfirm.SetLock(!ZVCShopManager.IsAllCustomSlotSelected(m_targetItemTemplet, m_lstSelectedItems));
    }

    void ShowElement(ZVCUISlot slot, ZVMCustomPackageElement? element)
    {
        slot.SetActive(element is not null);
        if (element is not null)
        {
            PackageSlots.Show(slot, element.RewardType, element.RewardId, element.TotalRewardCount);
            slot.SetOnClickAction();
            slot.SetSelected(m_lstSelectedItems[m_currentPackageSlotIndex] == element.Index);
            slot.SetOnClick(
                (_, _) =>
                {
                    m_lstSelectedItems[m_currentPackageSlotIndex] = element.Index;
                    Focus(m_currentPackageSlotIndex);
                }
            );
        }
    }

    void SetDescriptionData(ZVMCustomPackageElement? chosen)
    {
        var data = chosen is null
            ? null
            : ZVCUISlot.SlotData.MakeRewardTypeData(chosen.RewardType, chosen.RewardId, chosen.TotalRewardCount);
        m_lbItemTitle.Text = data is null ? ZVCStringTable.GetString("SI_SHOP_CUSTOM_CHOOSE") : ZVCUISlot.GetName(data);
        m_lbItemDesc.Text = data is null ? "" : ZVCUISlot.GetDesc(data, bFull: true);
        var detail = chosen is null ? null : DetailOf(chosen);
        m_csbtnDetail.Object.SetActive(detail is not null);
        ZVCUtil.SetBindFunction(m_csbtnDetail, detail);
    }

    Action? DetailOf(ZVMCustomPackageElement chosen) =>
        (chosen.RewardType, ZVMItemMiscTemplet.Find(chosen.RewardId)) switch
        {
            (ZVM_REWARD_TYPE.RT_SKIN, _) => () =>
                ZVCUIShopSkinPopup.Instance?.OpenForSkinInfo(
                    ZVMSkinManager.GetSkinTemplet(chosen.RewardId),
                    m_cZVMShopItemTemplet.m_ProductID
                ),
            (ZVM_REWARD_TYPE.RT_MISC, { IsUsable: true, m_RandomBoxRatioBool: true }) => () =>
                ZVCUISlotListViewer.GetNewInstance()?.OpenItemBoxRatio(chosen.RewardId),
            (ZVM_REWARD_TYPE.RT_MISC, { } item) when item.IsChoiceItem() => () =>
                ZVCUISlotListViewer.GetNewInstance()?.OpenChoiceInfo(chosen.RewardId),
            _ => null,
        };

    void OnOK()
    {
        if (m_csbtnConfirm.m_bLock)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_CUSTOM_PACKAGE_INVALID_SELECTION_DATA);
        }
        else
        {
            ZVCPopupShopPackageConfirm.Instance?.Open(
                m_cZVMShopItemTemplet,
                (id, _, selection) => CloseThen(() => dOnProductBuy(id, 1, selection)),
                m_lstSelectedItems
            );
        }
    }
}
