/*
 * Finds, orders and shows the products of the current tab, and handles clicks on them and on
 * banners. ShowItemList is the full pass: it builds m_lstShopItem, lets the shelves and custom
 * pages show or hide themselves by display type, and records onSale for the comparison in OnFrame.
 * RefillSlots is the light pass, which redraws the same list in place. Shelf cells fetch their
 * product by index in ProvideShopSlotData, so m_lstShopItem must be set before a shelf is shown.
 */
using static Veltrane.Client.ZVCShopManager;

namespace Veltrane.Client;

// The products of the chosen tab, on the shelf that suits it.
public partial class ZVCUIShop
{
    /// <summary>Locked products stay in the order of their table.</summary>
    const int LockedRank = 6;

    /// <summary>Each with the picture that a front page gives it.</summary>
    List<(ShopItemTemplet Product, string Image)> m_lstShopItem = [];
    /// <summary>
    /// Filled on tabs of the Main display type and empty elsewhere, which hides the sliding panel.
    /// </summary>
    List<ZVCShopBannerTemplet> m_lstHomeBannerTemplet = [];
    /// <summary>
    /// Made on the first Interior list and then reused, so that the chosen theme survives a new
    /// ShowItemList.
    /// </summary>
    ZVCShopProductSortSystem? m_ssProduct;

    /// <summary>All that the screen was made for: as long as it stays the same, the player keeps his place and his theme.</summary>
    HashSet<object> onSale = [];

    public List<ShopShelf> m_lstDisplaySet = null!;
    public ZVCUIComDragSelectablePanel m_CustomPages = null!;
    public ZVCUIShopSlotCustomPrefabAdapter m_pfbCustomPage = null!;
    public ZVCUIComDragSelectablePanel m_HomePackageSlidePanel = null!;
    public ZVCUIShopSlotHomeBanner m_pfbHomeLimitPackageSlot = null!;
    public SceneObject m_objEmptyList = null!;
    public SceneObject m_objFeaturedEmpty = null!;

    /// <summary>From first to last: red dots, free goods, offers for returners, for a time, promotions, the rest, locked, sold out.</summary>
    public static List<ShopItemTemplet> GetSortedTabItemList(ShopTabTemplet tab, int chainIndex) =>
        [
            .. GetItemTempletListByTab(tab, bIncludeLockedItemWithReason: true)
                .Where(product =>
                    ShopItemList?.Contains(product.m_ProductID) != false && (product.m_ChainIndex < 1 || product.m_ChainIndex == chainIndex)
                )
                .OrderBy(static product =>
                    Rank(product) is var rank and not LockedRank
                        ? (rank, product.m_OrderList < 1, product.m_OrderList, product.m_ItemID)
                        : (LockedRank, false, 0, 0)
                ),
        ];

    /// <summary>The products stay in their places, unless the purchase has opened others.</summary>
    public void RefreshShopItem(int shop_id)
    {
        // The purchase may have finished a step, so that the chain's target is no longer the step
        // in view.
        var hasChainMoved = m_CurrentTab is { IsChainTab: true } && GetCurrentTargetChainIndex(m_CurrentTab) != m_CurrentChainIndex;
        // Linked products open when this one is bought out, so the list has to be built again.
        // With purchases left, or no links, redrawing is enough.
        if (hasChainMoved || (GetBuyCountLeft(shop_id) == 0 && HasLinkedItem(shop_id)))
        {
            ForceUpdateItemList();
        }
        else
        {
            RefillSlots();
            RefreshHomePackageBanner();
        }
    }

    public void RefreshRandomShopItem() => RefillSlots();

    /// <summary>
    /// The first match decides, so a locked product ranks 6 even when it is free, and a sold-out
    /// one ranks 7 even with a red dot. Dots give negative ranks, which puts them ahead of free
    /// goods at 1, and a dot with a higher value ahead of a lower one.
    /// </summary>
    static int Rank(ShopItemTemplet product) =>
        product switch
        {
            _ when !ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), product.m_UnlockInfo) => LockedRank,
            _ when GetBuyCountLeft(product.m_ProductID) == 0 => 7,
            _ when GetReddotType(product) is not ShopReddotType.NONE and var dot => -(int)dot,
            { m_Price: 0 } => 1,
            { IsReturningProduct: true } => 2,
            { HasDateLimit: true } => 3,
            _ => IsOnPromotion(product) ? 4 : 5,
        };

    /// <summary>
    /// The range relies on the order of the ShopItemRibbon values. Outside it, a product with a
    /// changed first-purchase reward counts only until it has been bought once; other products
    /// count if tagged ONE_PLUS_ONE.
    /// </summary>
    static bool IsOnPromotion(ShopItemTemplet product) =>
        product.m_TagImage is >= ShopItemRibbon.NEW and <= ShopItemRibbon.POPULAR
        || (
            product.m_PurchaseEventType == PURCHASE_EVENT_REWARD_TYPE.FIRST_PURCHASE_CHANGE_REWARD_VALUE
                ? IsFirstBuy(product.m_ProductID, ZVCScenManager.CurrentUserData())
                : product.m_TagImage == ShopItemRibbon.ONE_PLUS_ONE
        );

    void InitShelves()
    {
        m_lstDisplaySet.ForEach(shelf => shelf.Init(slot => slot.Init(OnBtnProductBuy, ForceUpdateItemList), ProvideShopSlotData));
        m_CustomPages.Init(bBannerRotation: false, bUseHotkey: true);
        // The page looks up the current tab each time it is filled, so the pool is set up once and
        // serves whichever custom tab is chosen.
        PagePool.Lend(
            m_CustomPages,
            m_pfbCustomPage,
            (page, index) =>
                page.SetData(
                    ZVCShopCustomTabTemplet.Find(m_CurrentTab?.TabType, m_CurrentTab?.SubIndex ?? 0, index),
                    OnBtnProductBuy,
                    ForceUpdateItemList
                )
        );
        m_HomePackageSlidePanel.Init(bBannerRotation: true, bUseHotkey: true);
        PagePool.Lend(
            m_HomePackageSlidePanel,
            m_pfbHomeLimitPackageSlot,
            (page, index) => page.SetData(m_lstHomeBannerTemplet[index], OnBtnBanner)
        );
    }

    void ShowItemList()
    {
        if (m_CurrentTab is not { } tab || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // A tab with a package group takes its products and pictures from the featured list.
        // Others use their own products with an empty picture name, which leaves the slot without
        // an override.
        m_lstShopItem =
            tab.m_PackageGroupID.Length > 0
                ? [.. GetFeaturedList(user, tab.m_PackageGroupID).Select(static row => (row.Product!, row.m_FeaturedImage))]
                : [.. ProductsOf(tab).Select(static product => (product, ""))];
        // The supply tab counts the goods the server sent, not m_lstShopItem, because its slots
        // are filled from that data.
        var count = IsSupplyTab ? user.m_ShopData.randomShop?.datas.Count ?? 0 : m_lstShopItem.Count;
        // Each shelf is told the type and hides itself if it does not serve it.
        m_lstDisplaySet.ForEach(shelf => shelf.Show(tab.m_ShopDisplay, count));
        m_CustomPages.Object.SetActive(tab.m_ShopDisplay == ShopDisplayType.Custom);
        m_CustomPages.TotalCount = ZVCShopCustomTabTemplet.Find(tab.TabType, tab.SubIndex)?.Count ?? 0;
        m_CustomPages.SetIndex(0);
        var isFeatured = tab.m_PackageGroupID.Length > 0;
        // Main and Custom tabs have no empty notice, as their content can come from banners or
        // pages rather than this list.
        m_objEmptyList.SetActive(count == 0 && !isFeatured && tab.m_ShopDisplay is not (ShopDisplayType.Main or ShopDisplayType.Custom));
        m_objFeaturedEmpty.SetActive(count == 0 && isFeatured && tab.TabType == ShopTabTemplet.MainTabName);
        // With the chain's target at step 1, looking at step 2 shows the lock; step 1 itself does
        // not.
        m_objChainLocked.SetActive(tab.IsChainTab && GetCurrentTargetChainIndex(tab) < m_CurrentChainIndex);
        SetFilterButton();
        RefreshHomePackageBanner();
        UpdateBuyAllBtn();
        // Taken with the same chain step as the list just shown. OnFrame compares against it later
        // to decide between redrawing and rebuilding.
        onSale = [.. OnSale(tab)];
    }

    /// <summary>The department's tabs, and the products of one of them, whatever their order.</summary>
    IEnumerable<object> OnSale(ShopTabTemplet tab) =>
        [
            .. GetUseTabList(m_eCategory).Where(IsOnSale).Select(static one => (one, IsPage(one))),
            .. tab.m_PackageGroupID.Length > 0
                ? GetFeaturedList(ZVCScenManager.CurrentUserData()!, tab.m_PackageGroupID).Select(static row => row.Product!)
                : GetSortedTabItemList(tab, m_CurrentChainIndex),
            .. tab.m_ShopDisplay == ShopDisplayType.Main ? GetHomeBannerTemplet() : [],
        ];

    /// <summary>
    /// Interior tabs go through the sort system, which starts from the sorted list and applies the
    /// theme filter. An existing system is reused as it is, without reading the tab's products
    /// again.
    /// </summary>
    List<ShopItemTemplet> ProductsOf(ShopTabTemplet tab) =>
        tab.m_ShopDisplay == ShopDisplayType.Interior
            ? (
                m_ssProduct ??= new(
                    GetSortedTabItemList(tab, m_CurrentChainIndex),
                    new() { setFilterOption = [ZVCShopProductSortSystem.eFilterOption.Theme] }
                )
            ).SortedProductList
            : GetSortedTabItemList(tab, m_CurrentChainIndex);

    void RefillSlots()
    {
        if (m_CurrentTab is not null)
        {
            m_lstDisplaySet.ForEach(static shelf => shelf.Refill());
            // Setting the current index again refills the page in view without moving the player.
            m_CustomPages.SetIndex(m_CustomPages.CurrentIndex);
            UpdateBuyAllBtn();
        }
    }

    void ProvideShopSlotData(ZVCUIShopSlotBase slot, int idx)
    {
        // Past the end this yields a null product and a null picture, hence the fallback below.
        // That is normal on the supply tab, whose count comes from elsewhere.
        var (product, image) = m_lstShopItem.ElementAtOrDefault(idx);
        slot.m_OverrideImageAsset = image ?? "";
        // Supply entries are keyed from 1, so cell 0 reads entry 1. SetData returns whether the
        // slot has something to show, and a slot without it is hidden.
        slot.Object.SetActive(
            IsSupplyTab ? slot.SetData(ShopData?.randomShop?.datas.GetValueOrDefault(idx + 1), idx + 1) : slot.SetData(product)
        );
    }

    void RefreshHomePackageBanner()
    {
        m_lstHomeBannerTemplet = m_CurrentTab?.m_ShopDisplay == ShopDisplayType.Main ? GetHomeBannerTemplet() : [];
        m_HomePackageSlidePanel.Object.SetActive(m_lstHomeBannerTemplet.Count > 0);
        m_HomePackageSlidePanel.TotalCount = m_lstHomeBannerTemplet.Count;
        m_HomePackageSlidePanel.SetIndex(0);
    }

    void OnBtnProductBuy(int ProductID)
    {
        // The class name is needed to reach the manager's method, as this one has the same name.
        // The flag tells it that the id belongs to the supply.
        var answer = ZVCShopManager.OnBtnProductBuy(ProductID, IsSupplyTab);
        SayRefusal(answer);
        // A refused purchase or one from the supply gives a null tag, which falls through to no
        // action.
        m_UINPCShop.PlayAni(
            (answer == ZVM_ERROR_CODE.NEC_OK && !IsSupplyTab ? ShopItemTemplet.Find(ProductID)?.m_TagImage : null) switch
            {
                ShopItemRibbon.ONE_PLUS_ONE => NPC_ACTION_TYPE.SELECT_GOODS_ONE_PLUS_ONE,
                ShopItemRibbon.LIMITED => NPC_ACTION_TYPE.SELECT_GOODS_LIMITED,
                ShopItemRibbon.POPULAR => NPC_ACTION_TYPE.SELECT_GOODS_POPULAR,
                _ => NPC_ACTION_TYPE.NONE,
            }
        );
    }

    void OnBtnBanner(ZVCShopBannerTemplet bannerTemplet)
    {
        // The banner may have expired while it was on view; the player is told so and then taken
        // to the main tab.
        if (!ZVCSynchronizedTime.IsEventTime(bannerTemplet.m_DateStrID))
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_DEACTIVATED_EVENT_POST, GoToMainTab);
        }
        else if (bannerTemplet.m_ProductID > 0)
        {
            OnBtnProductBuy(bannerTemplet.m_ProductID);
        }
        else
        {
            // A banner without a product leads to a tab. If no category is found for that tab, the
            // current one is kept.
            ChangeCategory(
                GetCategoryFromTab(bannerTemplet.m_TabID)?.m_eCategory ?? m_eCategory,
                bannerTemplet.m_TabID,
                bannerTemplet.m_TabSubIndex
            );
        }
    }
}
