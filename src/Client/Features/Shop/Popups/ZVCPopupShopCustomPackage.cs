/*
 * Collects one chosen element per group of a custom package and passes the choice to the purchase.
 * A click in the upper row lists that group's elements through ListElements, and a click on an
 * element records it through OnSelectSelectableSlot. Both end in UpdateCurrentPackageItems, which
 * redraws the window from m_lstSelectedItems and m_currentPackageSlotIndex. OnOK hands the choice
 * to ZVCPopupShopPackageConfirm, whose answer comes back through OnBuyConfirm to the delegate
 * given to Open.
 */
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

    /// <summary>The group whose elements are listed; -1 for none.</summary>
    int m_currentPackageSlotIndex;
    /// <summary>
    /// The opened elements of the current group. A position in this list need not equal an
    /// element's Index, and it is the Index that m_lstSelectedItems stores.
    /// </summary>
    List<ZVMCustomPackageElement> m_lstCurrentSelectableElements = [];

    public Label m_lbTitle = null!;
    public List<ZVCUISlot> m_lstPackageSlot = null!;

    public ZVCUISlot m_pfbSlot = null!;
    public LoopingList m_srSelection = null!;
    public Label m_lbItemTitle = null!;
    public Label m_lbItemDesc = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public ZVCUIComStateButton m_csbtnConfirm = null!;
    public ZVCUIComStateButton m_csbtnDetail = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_PF_SHOP_ITEM_PURCHASE_CONFIRM");

    public void Open(ShopItemTemplet product, ZVCUIShop.OnProductBuyDelegate onBuy)
    {
        // The pattern also fails when the product has no misc templet, so the fields below are set
        // only for a custom package with at least one group.
        if (product.MiscProductTemplet is not { IsCustomPackageItem: true, CustomPackageTemplets.Count: > 0 } package)
        {
            Log.Error("ZVCPopupShopCustomPackage opened with bad misc item");
            return;
        }

        (m_cZVMShopItemTemplet, m_targetItemTemplet, dOnProductBuy) = (product, package, onBuy);
        // Three groups give -1, -1, -1. The list stays parallel to CustomPackageTemplets, so a
        // group's number indexes both.
        m_lstSelectedItems = [.. package.CustomPackageTemplets.Select(static _ => -1)];
        m_lbTitle.Text = product.GetItemName();
        UIOpened();
        // No group is chosen at first: the lower list is empty and the description asks the player
        // to pick a place.
        ListElements(-1);
    }

    protected override void InitUI()
    {
        Bind(m_csbtnCancel, Close);
        Bind(m_csbtnConfirm, OnOK, HotkeyEventType.Confirm);
        // A locked button must still call OnOK, which answers an incomplete choice with a message.
        m_csbtnConfirm.m_bGetCallbackWhileLocked = true;
        _ = new CellPool<ZVCUISlot>(m_srSelection, m_pfbSlot, ProvideData, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_srSelection);
    }

    /// <summary>
    /// Null while the index is -1, which callers rely on to mean that no group is chosen.
    /// </summary>
    ZVMCustomPackageGroupTemplet? GetSelectedCustomPackageGroup() =>
        m_targetItemTemplet.CustomPackageTemplets.ElementAtOrDefault(m_currentPackageSlotIndex);

    void OnSelectPackageSlot(int group)
    {
        // Beginning anew would throw the player back to the top of the list.
        if (group != m_currentPackageSlotIndex)
        {
            ListElements(group);
        }
    }

    void ListElements(int group)
    {
        // The index must change first, because the elements, the selection marks and the
        // description are all derived from it. The count is then set before the cells are
        // prepared.
        m_currentPackageSlotIndex = group;
        m_lstCurrentSelectableElements = [.. GetSelectedCustomPackageGroup()?.OpenedElements ?? []];
        m_srSelection.TotalCount = m_lstCurrentSelectableElements.Count;
        m_srSelection.PrepareCells();
        m_srSelection.JumpTo(0);
        UpdateCurrentPackageItems();
    }

    void OnSelectSelectableSlot(int elementIndex)
    {
        // The group index is valid here: with no group the list has no elements, so there is no
        // cell to click.
        m_lstSelectedItems[m_currentPackageSlotIndex] = elementIndex;
        UpdateCurrentPackageItems();
    }

    void UpdateCurrentPackageItems()
    {
        // Fill returns how many slots come before the first group. If it is 2, the slot at
        // position 2 stands for group 0, because Index counts anew after Skip.
        var firstChoice = PackageSlots.Fill(m_lstPackageSlot, m_targetItemTemplet, m_lstSelectedItems);
        foreach (var (group, slot) in m_lstPackageSlot.Skip(firstChoice).Index())
        {
            slot.SetOnClick((_, _) => OnSelectPackageSlot(group));
            slot.SetSelected(group == m_currentPackageSlotIndex);
        }

        // The elements may be the same as before, but their selection marks can have changed, so
        // the cells are filled again.
        m_srSelection.Refresh(force: true);
        // With no group the null-conditional call skips its argument too, so m_lstSelectedItems is
        // not read at -1.
        SetDescriptionData(GetSelectedCustomPackageGroup()?.Get(m_lstSelectedItems[m_currentPackageSlotIndex]));
        m_csbtnConfirm.SetLock(!ZVCShopManager.IsAllCustomSlotSelected(m_targetItemTemplet, m_lstSelectedItems));
    }

    void ProvideData(ZVCUISlot slot, int index)
    {
        var element = m_lstCurrentSelectableElements[index];
        PackageSlots.Show(slot, element.RewardType, element.RewardId, element.TotalRewardCount);
        slot.SetOnClickAction();
        // Compares by the element's Index, not by the cell's position, to match what
        // OnSelectSelectableSlot stores.
        slot.SetSelected(m_lstSelectedItems[m_currentPackageSlotIndex] == element.Index);
        slot.SetOnClick((_, _) => OnSelectSelectableSlot(element.Index));
    }

    void SetDescriptionData(ZVMCustomPackageElement? chosen)
    {
        var data = chosen is null
            ? null
            : ZVCUISlot.SlotData.MakeRewardTypeData(chosen.RewardType, chosen.RewardId, chosen.TotalRewardCount);
        // Used when nothing is chosen: below 0 the player must first pick a group, otherwise an
        // element of it.
        var hint = m_currentPackageSlotIndex < 0 ? "SI_SHOP_CUSTOM_PICK_PLACE" : "SI_SHOP_CUSTOM_CHOOSE";
        m_lbItemTitle.Text = data is null ? ZVCStringTable.GetString(hint) : ZVCUISlot.GetName(data);
        m_lbItemDesc.Text = data is null ? "" : ZVCUISlot.GetDesc(data, bFull: true);
        var detail = chosen is null ? null : DetailOf(chosen);
        m_csbtnDetail.Object.SetActive(detail is not null);
        ZVCUtil.SetBindFunction(m_csbtnDetail, detail);
    }

    /// <summary>
    /// Picks the window that explains the chosen reward: skin details, the odds of a random box or
    /// the contents of a choice item. A usable box with ratios is matched before a choice item.
    /// Null for anything else, which hides the detail button.
    /// </summary>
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
            ZVCPopupShopPackageConfirm.Instance?.Open(m_cZVMShopItemTemplet, OnBuyConfirm, m_lstSelectedItems);
        }
    }

    /// <summary>
    /// The count that comes in is not used; the delegate receives 1. The purchase is passed on
    /// through CloseThen, so this window closes with it.
    /// </summary>
    void OnBuyConfirm(int id, int count, List<int>? selection) => CloseThen(() => dOnProductBuy(id, 1, selection));
}
