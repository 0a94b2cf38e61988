using static Veltrane.Client.ZVCShopManager;

namespace Veltrane.Client;

// The column of tabs, and what choosing one does.
public partial class ZVCUIShop
{
    readonly List<ZVCUIShopTab> m_lstTab = [];

    /// <summary>The pages that can be chosen, in the column's order.</summary>
    List<ShopTabTemplet> m_lstEnabledTabs = [];
    ShopTabTemplet? m_CurrentTab;
    ShopTabCategory m_eCategory = ShopTabCategory.NONE;
    eTabMode m_eTabMode;

    /// <summary>Null until the server's list has come.</summary>
    public ShopTabTemplet? Chosen => m_CurrentTab;

    public ZVCUIShopTab m_pfbTab = null!;
    public ZVCUIShopTabSlot m_pfbTabSubSlot = null!;
    public SceneObject m_trTabRoot = null!;
    public ShopReddot? m_objCategoryReddot;

    /// <summary>The keeper's window, which takes its height from the column.</summary>
    public SceneObject m_objNPC = null!;
    public SceneObject m_srTab = null!;

    bool IsSupplyTab => m_CurrentTab?.TabType == ShopTabTemplet.SupplyTabName;

    public void ChangeCategory(ShopTabCategory category, string selectedTab = ShopTabTemplet.NoneTabName, int subTabIndex = 0)
    {
        m_uiShopCategoryChange?.Close();
        m_eCategory = category;
        m_csbtnChangeCategory?.SetTitleText(
            ZVCStringTable.GetString(ZVCShopCategoryTemplet.Find(category)?.m_TabCategoryName ?? "SI_DP_SHOP")
        );
        var records = GetUseTabList(category);
        BuildTabs(records.FindAll(IsOnSale));
        var isOwn = records.Exists(tab => tab.TabType == selectedTab);
        if (!isOwn && selectedTab is not ("" or ShopTabTemplet.NoneTabName))
        {
            Log.Error($"Tab {selectedTab} does not exist in category {category}!");
        }

        var first = m_lstEnabledTabs.Concat(records).FirstOrDefault();
        SelectTab(isOwn ? new(selectedTab, subTabIndex) : first?.TabId ?? default, bForce: true, bAnimate: false);
    }

    /// <summary>While the stock is being fetched there is no tab, but the timers of the last visit may run out.</summary>
    public void RefreshCurrentTab()
    {
        if (m_CurrentTab is { } tab)
        {
            SelectTab(tab.TabId, bForce: true);
        }
    }

    /// <summary>For when products have come or gone, as they do when a purchase opens others or a sale ends.</summary>
    public void ForceUpdateItemList() => RefreshCurrentTab();

    public void RefreshShopRedDot()
    {
        m_lstTab.ForEach(static tab => tab.SetRedDot());
        m_objCategoryReddot?.SetData(new TabId(ShopTabTemplet.NoneTabName, 0));
    }

    public void SelectTab(TabId target, bool bForce = false, bool bAnimate = true)
    {
        ZVCUIShopSkinPopup.CheckInstanceAndClose();
        if (Resolve(target) is not { } tab || (tab == m_CurrentTab && !bForce) || AsksServerFirst(tab))
        {
            return;
        }

        if (tab.TabType != m_CurrentTab?.TabType && Enum.TryParse("SELECT_" + tab.TabType, out NPC_ACTION_TYPE greeting))
        {
            m_UINPCShop.PlayAni(greeting);
        }

        if (tab != m_CurrentTab)
        {
            LeaveTab();
        }

        m_CurrentTab = tab;
        m_CurrentChainIndex = tab.IsChainTab ? GetCurrentTargetChainIndex(tab) : 0;
        m_ssProduct = null;
        ShowHeader(tab);
        ShowItemList();
        UpdateUpsideMenu();
        m_lstTab.ForEach(one => one.SelectSubSlot(tab, bAnimate));
        m_objNPC.SetActive(AlwaysShowNPC || tab.TabType == ShopTabTemplet.MainTabName || tab.m_ShopDisplay == ShopDisplayType.Item_Extend);
        m_srTab.OffsetMin = m_srTab.OffsetMin with { Y = m_objNPC.ActiveSelf ? m_objNPC.Size.Y : 0 };
        RefreshShopRedDot();
    }

    static bool HideTabRequired(ShopTabTemplet tab) =>
        tab.m_HideWhenSoldOut
        && (
            tab.m_PackageGroupID.Length > 0
                ? GetFeaturedList(ZVCScenManager.CurrentUserData()!, tab.m_PackageGroupID).Count == 0
                : GetItemTempletListByTab(tab, bIncludeLockedItemWithReason: true).Count == 0
                    || (IsTabSoldOut(tab) && !ZVCUtil.IsUsingSuperUserFunction())
        );

    /// <summary>Whether it can be chosen. A heading cannot.</summary>
    static bool IsPage(ShopTabTemplet tab) => tab.m_ShopDisplay != ShopDisplayType.None && !HideTabRequired(tab);

    bool IsOnSale(ShopTabTemplet tab) =>
        tab.EnableByTag
        && ShopCustomer.IsOpen(tab)
        && (tab.m_ShopDisplay != ShopDisplayType.None || CanDisplayTab(tab.TabType, UseTabVisible));

    /// <summary>A shop of one department has no front page, and goes to its first tab.</summary>
    void GoToMainTab() =>
        ChangeCategory(
            m_uiShopCategoryChange is null ? m_eCategory : GetCategoryFromTab(ShopTabTemplet.MainTabName)?.m_eCategory ?? m_eCategory
        );

    /// <summary>What has been in view counts as seen.</summary>
    void LeaveTab()
    {
        SetLastCheckedUTCTime(m_CurrentTab?.TabType, m_CurrentTab?.SubIndex ?? 0);
        m_CurrentTab = null;
    }

    void BuildTabs(List<ShopTabTemplet> records)
    {
        CleanupTab();
        m_lstEnabledTabs = records.FindAll(IsPage);
        if (m_eTabMode == eTabMode.Fold)
        {
            BuildFoldTabs(records);
        }
        else
        {
            BuildAllTabs();
        }
    }

    void CleanupTab()
    {
        m_trTabRoot.Children.ToList().ForEach(static row => row.DestroyNow());
        m_lstTab.Clear();
    }

    void BuildFoldTabs(List<ShopTabTemplet> records)
    {
        Log.Debug("Shop Fold Tab Building");
        foreach (var record in records.Where(one => m_lstEnabledTabs.Exists(page => page.TabType == one.TabType)))
        {
            if (m_lstTab.Find(tab => tab.m_eType == record.TabType) is { } heading)
            {
                if (m_lstEnabledTabs.Contains(record))
                {
                    heading.AddSubSlot(m_pfbTabSubSlot.Copy(m_trTabRoot), record);
                }
            }
            else if (record.SubIndex == 0)
            {
                // Sold out, it is still the way to the pages below it.
                AddTab(record);
            }
            else
            {
                m_lstEnabledTabs.Remove(record);
                if (ShopTabTemplet.Find(record.TabType, 0) is null)
                {
                    Log.Error("ShopTabTemplet : SubIndex must start with 0 - TabType : " + record.TabType);
                }
            }
        }
    }

    void BuildAllTabs()
    {
        Log.Debug("Shop All Tab Building");
        // The first page of a type is only a heading when it sells nothing itself.
        m_lstEnabledTabs.RemoveAll(static tab =>
            tab.SubIndex == 0
            && GetItemTempletListByTab(tab, bIncludeLockedItemWithReason: true).Count == 0
            && ShopTabTempletContainer.GetAllSubtabs(tab.TabType)?.Any(static other => other.SubIndex != 0) == true
        );
        m_lstEnabledTabs.ForEach(AddTab);
    }

    void AddTab(ShopTabTemplet record)
    {
        m_lstTab.Add(m_pfbTab.Copy(m_trTabRoot));
        m_lstTab[^1].SetData(record, onSelectTab);
    }

    void onSelectTab(TabId tab)
    {
        SelectTab(tab);
        if (tab.Type != ShopTabTemplet.MainTabName)
        {
            ZVCUIManager.ZVCUIOverlayCaption?.CloseAllCaption();
        }
    }

    bool MoveTab(int moveCount)
    {
        // One whose time has run out meanwhile leads back to the first of its type, and nobody would get past it.
        var tabs = m_lstEnabledTabs.FindAll(ShopCustomer.IsOpen);
        var place = tabs.FindIndex(tab => tab == m_CurrentTab);
        if (place >= 0)
        {
            SelectTab(tabs[(place + moveCount + tabs.Count) % tabs.Count].TabId);
        }

        return place >= 0;
    }

    /// <summary>The page itself; for a heading or a page whose time is over, the first that is left of its type.</summary>
    ShopTabTemplet? Resolve(TabId target)
    {
        if (ShopTabTempletContainer.Find(target) is not { } tab)
        {
            Log.Error($"ShopTemplet for {target.Type} not exist. fallback to main tab!");
            var main = ShopTabTemplet.Find(ShopTabTemplet.MainTabName, 0);
            if (main is null)
            {
                Log.Error("MainTab is null - tabType : TAB_MAIN, tabIndex = 0");
            }

            return main;
        }

        var page =
            tab.m_ShopDisplay != ShopDisplayType.None && ShopCustomer.IsOpen(tab)
                ? tab
                : m_lstEnabledTabs.Find(other => other.TabType == tab.TabType && IsOnSale(other) && IsPage(other));
        if (page is null)
        {
            m_tTabEnd = null;
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.ZVE_FAIL_SHOP_NOT_EVENT_TIME, GoToMainTab);
        }

        return page;
    }
}
