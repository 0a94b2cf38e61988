/*
 * Runs the line above the products and keeps the chosen tab up to date. AsksServerFirst sends for
 * stale supply or chain data, and RandomShopItemUpdateComplete or ChainRefreshComplete then
 * selects the tab again. ShowHeader works out the nearest deadline into m_tTabEnd; OnFrame counts
 * it down and refreshes the tab when it passes. OnFrame also acts on isOutdated, redrawing in
 * place if the goods are unchanged and rebuilding the category if not. Chain steps and the theme
 * filter lead back to ShowItemList.
 */
using ClientPacket.Common;
using static Veltrane.Client.ZVCShopManager;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// The line above the products: a tab's time, and what only some tabs have, such as steps, a refresh or a button for all.
public partial class ZVCUIShop
{
    /// <summary>When the supply runs out, the chain starts again or the tab ends, in UTC.</summary>
    DateTime? m_tTabEnd;

    /// <summary>The step in view, 1 to 3; 0 outside chains.</summary>
    int m_CurrentChainIndex;

    /// <summary>
    /// The chain tab whose reset time was asked for last. ChainRefreshComplete returns to this one,
    /// whatever tab is current by then.
    /// </summary>
    TabId m_AwaitedChain;

    /// <summary>Tabs or discounts may have begun or ended. Nothing is moved while the player looks closer at a product.</summary>
    bool isOutdated;

    public SceneObject m_objHeader = null!;
    public Label m_lbTabName = null!;
    public Label m_lbTopBanner = null!;
    public Label m_lbTabRemainTime = null!;
    public ZVCUIComStateButton m_btnBuyAll = null!;
    public ZVCUIComStateButton m_cbtnSupplyRefresh = null!;
    public Label m_lbSupplyCountLeft = null!;
    public Label m_lbSupplyRefreshCost = null!;
    public SceneObject m_objChainTab = null!;
    public List<ZVCUIComToggle> m_lstChainToggle = null!;
    public SceneObject m_objChainLocked = null!;
    public ZVCUIComStateButton m_csbtnFilter = null!;
    public SceneObject m_objFilterActive = null!;

    static ZVMShopData? ShopData => ZVCScenManager.CurrentUserData()?.m_ShopData;
    /// <summary>
    /// False without a user, without goods or once the refresh time has passed.
    /// </summary>
    static bool HasSupply => ShopData?.randomShop is { datas.Count: > 0 } supply && !ZVCSynchronizedTime.IsFinished(supply.nextRefreshDate);
    /// <summary>
    /// Before any supply data has arrived, the full daily number is shown.
    /// </summary>
    static int RefreshesLeft => ShopData?.randomShop?.refreshCount ?? ZVMConst.RandomShop.RefreshMaxCountPerDay;

    public void RandomShopItemUpdateComplete()
    {
        // The same test as in AsksServerFirst, so a tab selected here does not count as stale
        // again. The selection is forced because the supply tab may already be the current one.
        if (HasSupply)
        {
            SelectTab(new(ShopTabTemplet.SupplyTabName, 0), bForce: true);
        }
        else
        {
            Prompts.FailText(ZVCUtilString.GET_STRING_SHOP_SUPPLY_LIST_GET_FAIL);
            GoToMainTab();
        }
    }

    public void ChainRefreshComplete(List<ShopChainTabNextResetData> lstChainResetData)
    {
        // The awaited tab must be in the reply with a reset still to come. Otherwise it would
        // still be out of date, and the player is taken to the main tab.
        if (
            lstChainResetData.Exists(reset =>
                new TabId(reset.tabType, reset.subIndex) == m_AwaitedChain && reset.nextResetUtc > ServerClock.UtcNow
            )
        )
        {
            SelectTab(m_AwaitedChain, bForce: true);
        }
        else
        {
            GoToMainTab();
        }
    }

    protected override void OnFrame()
    {
        // The tabs are made anew, which would swallow a click that has begun on one of them.
        if (isOutdated && m_CurrentTab is { } tab && !Input.Pointers[0].IsDown && ZVCUIManager.IsTopmostUI(this))
        {
            isOutdated = false;
            // Compares with the set that ShowItemList stored, regardless of order. Equal sets need
            // only new prices, times and dots, so the player keeps his place; a product more or
            // less means building the category again.
            if (onSale.SetEquals(OnSale(tab)))
            {
                ShowHeader(tab);
                RefillSlots();
                RefreshShopRedDot();
            }
            else
            {
                ChangeCategory(m_eCategory, tab.TabType, tab.SubIndex);
            }
        }

        if (!ShopClock.Ticks || m_tTabEnd is not { } end)
        {
            return;
        }

        if (ZVCSynchronizedTime.IsFinished(end))
        {
            // Cleared before the refresh, so that later ticks do not start another one while the
            // tab has no new end.
            m_tTabEnd = null;
            RefreshCurrentTab();
        }
        else
        {
            ShowTimeLeft();
        }
    }

    static void TrySupplyRefresh(bool useCash)
    {
        ZVCPopupItemBox.CheckInstanceAndClose();
        ZVCPacketSender.Send_ZVMPacket_SHOP_REFRESH_REQ(useCash);
    }

    static void TryChainRefresh()
    {
        ZVCPopupItemBox.CheckInstanceAndClose();
        ZVCPacketSender.Send_ZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_REQ();
    }

    static void OnBtnSupplyRefresh() =>
        ZVCPopupResourceConfirmBox.Instance?.OpenWithLeftCount(
            ZVCUtilString.GET_STRING_NOTICE,
            ZVCUtilString.GET_STRING_SHOP_SUPPLY_LIST_INSTANTLY_REFRESH_REQ,
            ZVMMain.IMI_QUARTZ,
            ZVMConst.RandomShop.RefreshCost,
            RefreshesLeft,
            ZVMConst.RandomShop.RefreshMaxCountPerDay,
            static () => TrySupplyRefresh(useCash: true)
        );

    /// <summary>
    /// Buys whatever is left of each product in the bundle. The ids are registered before the first
    /// purchase starts. Two products with 2 and 1 left lead to two calls, for 2 and for 1.
    /// </summary>
    static void TryBuyAll(ShopTabTemplet tabTemplet)
    {
        var products = GetBundleItems(tabTemplet);
        SetBundleItemIds([.. products.Select(static product => product.m_ProductID)]);
        products.ForEach(static product => BuyProductInternal(product.m_ProductID, GetBuyCountLeft(product.m_ProductID)));
    }

    /// <summary>
    /// Null for tabs that do not reset by count, and when there is no user data.
    /// </summary>
    static DateTime? ChainReset(ShopTabTemplet tab) =>
        tab.IsCountResetType ? ShopData?.GetChainTabResetTime(tab.TabType, tab.SubIndex) : null;

    void InitHeader()
    {
        m_lbSupplyRefreshCost.Text = $"{ZVMConst.RandomShop.RefreshCost}";
        ZVCUtil.SetBindFunction(m_cbtnSupplyRefresh, OnBtnSupplyRefresh);
        ZVCUtil.SetBindFunction(m_btnBuyAll, OnBtnBuyAll);
        ZVCUtil.SetBindFunction(m_csbtnFilter, OnBtnFilter);
        foreach (var (index, toggle) in m_lstChainToggle.Index())
        {
            // Steps count from 1, so the first toggle, at index 0, stands for step 1.
            ZVCUtil.SetToggleValueChangedDelegate(toggle, isOn => OnChainTab(index + 1, isOn));
        }
    }

    /// <summary>True when what the tab shows is out of date. The reply chooses it again.</summary>
    bool AsksServerFirst(ShopTabTemplet tab)
    {
        // An empty or expired supply is requested without cash; paying is left to the refresh
        // button.
        if (tab.TabType == ShopTabTemplet.SupplyTabName && !HasSupply)
        {
            TrySupplyRefresh(useCash: false);
            return true;
        }

        // A null reset time compares as false, so tabs without one pass straight through.
        if (ChainReset(tab) <= ServerClock.UtcNow)
        {
            // Noted before the request, because the reply is checked against it.
            m_AwaitedChain = tab.TabId;
            TryChainRefresh();
            return true;
        }

        return false;
    }

    void ShowHeader(ShopTabTemplet tab)
    {
        m_objHeader.SetActive(tab.m_ShopDisplay != ShopDisplayType.Main);
        m_lbTabName.Text = tab.GetTabName();
        m_lbTopBanner.Text = tab.m_TopBannerText.Length > 0 ? GetString(tab.m_TopBannerText) : "";
        m_cbtnSupplyRefresh.Object.SetActive(IsSupplyTab);
        m_lbSupplyCountLeft.Text = GetString(
            "SI_DP_SHOP_REMAIN_NUMBER_TWO_PARAM",
            RefreshesLeft,
            ZVMConst.RandomShop.RefreshMaxCountPerDay
        );
        m_objChainTab.SetActive(tab.IsChainTab);
        // At step 0 the index is -1 and no toggle is found. If the toggle reports the change,
        // OnChainTab ignores it, since that step is already in view.
        m_lstChainToggle.ElementAtOrDefault(m_CurrentChainIndex - 1)?.Select(true, bForce: true, bImmediate: true);
        DateTime?[] ends =
        [
            IsSupplyTab ? new(ShopData!.randomShop!.nextRefreshDate) : null,
            ChainReset(tab),
            tab.HasDateLimit ? tab.EventDateEndUtc : null,
        ];
        // Min skips nulls and gives null when no deadline applies. A chain reset in 2 hours and a
        // tab end in 5 days give the reset.
        m_tTabEnd = ends.Min();
        ShowTimeLeft();
    }

    /// <summary>
    /// Order matters: the supply tab is matched first, then any tab with a chain step, and the last
    /// case is a tab that closes. That one turns to the harm colour below one full day: 23 hours
    /// left do, 24 hours do not.
    /// </summary>
    void ShowTimeLeft() =>
        ShopPrice.ShowBadge(
            m_lbTabRemainTime,
            m_tTabEnd switch
            {
                null => null,
                { } end when IsSupplyTab => GetString("SI_DP_SHOP_NEXT_REFRESH_ONE_PARAM", ZVCSynchronizedTime.GetTimeLeftString(end)),
                { } end when m_CurrentChainIndex > 0 => GetString(
                    "SI_DP_SHOP_CHAIN_NEXT_RESET_ONE_PARAM",
                    $"<color=#FFDF5D>{ZVCUtilString.GetRemainTimeString(end, 3)}</color>"
                ),
                { } end => GetString(
                    "SI_DP_SHOP_CHAIN_NEXT_RESET_ONE_PARAM_CLOSE",
                    $"<color={(ZVCSynchronizedTime.GetTimeLeft(end).Days < 1 ? "harm" : "text")}>{ZVCUtilString.GetRemainTimeString(end, 2)}</color>"
                ),
            }
        );

    /// <summary>
    /// Hidden unless the tab is a bundle with something left to pay for and the player can afford
    /// the whole price.
    /// </summary>
    void UpdateBuyAllBtn() =>
        m_btnBuyAll.Object.SetActive(
            m_CurrentTab is { IsBundleTab: true } tab
                && GetBundleItemPrice(tab) is > 0 and var price
                && Bill.CanPay((GetBundleItemPriceItemID(tab), price))
        );

    void OnBtnBuyAll()
    {
        // The price is worked out again at the click, as purchases or the balance may have changed
        // since the button was shown. Bill.Check must pass before the confirmation opens.
        if (m_CurrentTab is { } tab && GetBundleItemPrice(tab) is > 0 and var price && Bill.Check((GetBundleItemPriceItemID(tab), price)))
        {
            ZVCPopupResourceWithdraw.Instance?.OpenForShopBuyAll(tab, () => TryBuyAll(tab));
        }
    }

    void OnChainTab(int step, bool isOn)
    {
        // A toggle also reports being switched off, and ShowHeader selects the current step again;
        // neither should list the products anew.
        if (isOn && step != m_CurrentChainIndex)
        {
            m_CurrentChainIndex = step;
            ShowItemList();
        }
    }

    void SetFilterButton()
    {
        m_csbtnFilter.Object.SetActive(m_CurrentTab?.m_ShopDisplay == ShopDisplayType.Interior);
        // A theme of 0 means no filter, so the mark stays off.
        m_objFilterActive.SetActive(m_ssProduct is { FilterStatType_ThemeID: not 0 });
    }

    void OnBtnFilter() => ZVCPopupFilterTheme.Instance?.Open(OnThemeSelected, m_ssProduct?.FilterStatType_ThemeID ?? 0);

    void OnThemeSelected(int themeID)
    {
        // The theme must be stored before the list is filtered, and the list filtered before it is
        // shown. Without a sort system the first two steps do nothing.
        m_ssProduct?.FilterStatType_ThemeID = themeID;
        m_ssProduct?.FilterList(m_ssProduct.FilterSet);
        ShowItemList();
    }
}
