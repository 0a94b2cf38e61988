/*
 * Runs the shop screen from opening to closing. Open hides the stocked parts and asks for the
 * product list; the callback then picks a department and tab through ChangeCategory and lets
 * Welcome start the tutorial, a purchase or a greeting. The static shortcuts either lead into Open
 * or turn the shop already on show. They tell the two cases apart by m_CurrentTab, which LeaveTab
 * clears on closing and which is set again only once the list has come and a tab is selected.
 */
using static Veltrane.Client.ZVCShopManager;

namespace Veltrane.Client;

/// <summary>The shop: one department at a time, its tabs at the side, and the products of the chosen one.</summary>
[ScreenLayout(ASSET_BUNDLE_NAME, "ZVM_UI_SHOP", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public partial class ZVCUIShop : SingleScreen<ZVCUIShop>
{
    public const string ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_shop";
    public const string ThumbnailBundle = "ab_ui_zvm_ui_shop_thumbnail";

    /// <summary>
    /// Set by Welcome when a tutorial starts, and cleared by the next UnHide, which then plays the
    /// greeting that Welcome held back.
    /// </summary>
    bool playingTutorial;

    /// <summary>All that needs the server's list, and what stands there until it has come.</summary>
    public List<SceneObject> m_lstStocked = null!;
    public SceneObject m_objFetchItem = null!;
    public ZVCUINPCBase m_UINPCShop = null!;
    public ZVCUIComStateButton? m_csbtnChangeCategory;
    /// <summary>
    /// Null in a layout for a single department; GoToMainTab then stays in m_eCategory instead of
    /// looking up the main tab's department.
    /// </summary>
    public ZVCUIShopCategoryChange? m_uiShopCategoryChange;

    public delegate void OnProductBuyDelegate(int ProductID, int ProductCount, List<int>? lstSelection);

    public enum eTabMode
    {
        /// <summary>A tab for each type, with its pages folded below it.</summary>
        Fold,

        /// <summary>A tab for each page.</summary>
        All,
    }

    public override string MenuName => ZVCUtilString.GET_STRING_SHOP;
    public override IReadOnlyList<int> UpsideMenuShowResourceList => MakeShopTabResourceList(m_CurrentTab);
    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.ON_PLAY_GAME;

    /// <summary>
    /// SelectTab shows the keeper on every tab when this is true, otherwise only on the main tab
    /// and on tabs displayed as Item_Extend.
    /// </summary>
    protected virtual bool AlwaysShowNPC => false;

    /// <summary>
    /// IsOnSale passes this to CanDisplayTab, and only for headings, that is tabs whose display
    /// type is None.
    /// </summary>
    protected virtual bool UseTabVisible => true;

    /// <summary>Opens the shop as the home screen's buttons do.</summary>
    public static void OpenFrontPage() =>
        ShopShortcut(
            ZVCShopCategoryTemplet.Find(ShopTabCategory.PACKAGE) is null ? ShopTabTemplet.SupplyTabName : ShopTabTemplet.MainTabName
        );

    /// <summary>Opens the shop at a tab, or turns the open one to it; with a product, its purchase begins.</summary>
    public static void ShopShortcut(string? tabType, int subIndex = 0, int reservedProductID = 0)
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_SUBMENU))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.LOBBY_SUBMENU);
        }
        else if (GetCategoryFromTab(tabType) is not { } category)
        {
            Log.Error($"Category not found from tab {tabType}!!");
        }
        else
        {
            ShopShortcut(category.m_eCategory, tabType!, subIndex, reservedProductID);
        }
    }

    /// <inheritdoc cref="ShopShortcut(string?, int, int)"/>
    public static void ShopShortcut(ShopTabCategory category, string tabType, int subIndex = 0, int reservedProductID = 0)
    {
        // One that lies under another screen has to be opened anew to come to the top.
        if (OpenedInstance is not { Object.ActiveSelf: true, m_CurrentTab: not null } shop)
        {
            // The product travels along as a reservation, because its purchase can begin only
            // after the list has been fetched.
            Instance?.Open(category, tabType, subIndex, reservedProductID);
            return;
        }

        // A chosen tab proves that the list is there, so the shop turns without another fetch and
        // the purchase can follow directly.
        shop.ChangeCategory(category, tabType, subIndex);
        if (ShopItemTemplet.Find(reservedProductID) is not null)
        {
            ZVCShopManager.OnBtnProductBuy(reservedProductID);
        }
    }

    /// <param name="parameter">A tab's type, then perhaps its sub-index and a product. Without one, nothing happens.</param>
    public static void FollowShortcut(string parameter, bool asScene)
    {
        // Rewards on show must not stay under the shop: its purchases need that screen, and would take it from whoever waits for it.
        asScene |= ZVCUIResult.IsInstanceOpen && !IsInstanceOpen;
        // A comma or a space separates the parts: "X,1,205" and "X 1 205" both give type X,
        // sub-index 1 and product 205. An empty parameter still yields one empty piece, which is
        // why both branches test its length.
        var pieces = parameter.Split(',', ' ');
        if (parameter.Length > 0 && asScene)
        {
            ZVC_SCEN_SHOP.GoTo(pieces[0], Number(1), Number(2));
        }
        else if (parameter.Length > 0)
        {
            ShopShortcut(pieces[0], Number(1), Number(2));
        }

        // A missing or unreadable number becomes 0, the same as the default arguments of
        // ShopShortcut.
        int Number(int place) => int.TryParse(pieces.ElementAtOrDefault(place), out var number) ? number : 0;
    }

    public static void SayListFailed(ZVCPopupOKCancel.OnButton? onOK = null) =>
        Prompts.FailText(ZVCUtilString.GET_STRING_SHOP_WAS_NOT_ABLE_TO_GET_PRODUCT_LIST_FROM_SERVER, onOK);

    public void Open(
        ShopTabCategory category,
        string selectedTab = ShopTabTemplet.NoneTabName,
        int subTabIndex = 0,
        int reservedProductID = 0,
        eTabMode tabMode = eTabMode.Fold
    )
    {
        // A department without a table row is replaced by the one with the highest enum value that
        // has a row; with an empty table, DefaultIfEmpty supplies the enum's zero value.
        if (ZVCShopCategoryTemplet.Find(category) is null)
        {
            category = ZVMTempletContainer<ZVCShopCategoryTemplet>.Values.Select(static row => row.m_eCategory).DefaultIfEmpty().Max();
        }

        // A shortcut may be followed from something that lies on the shop.
        Close();
        // Has to be set before ChangeCategory runs, since BuildTabs reads it to choose between
        // folded and flat tabs.
        m_eTabMode = tabMode;
        ShowStock(false);
        m_uiShopCategoryChange?.Close();
        UIOpened();
        PlayMusic();
        FetchShopItemList(
            ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID,
            isThere =>
            {
                // The answer can arrive after the player has closed the shop, so both branches
                // check IsOpen and a closed shop is left untouched.
                if (IsOpen && isThere)
                {
                    ShowStock(true);
                    ChangeCategory(category, selectedTab, subTabIndex);
                    Welcome(reservedProductID);
                }
                else if (IsOpen)
                {
                    // Confirming the message acts as the back button, so the player is not left in
                    // a shop without products.
                    SayListFailed(OnBackButton);
                }
            }
        );
    }

    /// <summary>
    /// The same form that FollowShortcut reads, type first and then sub-index. Before a tab is
    /// chosen it is a lone comma.
    /// </summary>
    public string GetShortcutParam() => $"{m_CurrentTab?.TabType},{m_CurrentTab?.SubIndex}";

    public void OnProductBuy(ShopItemTemplet? productTemplet)
    {
        // The pattern also fails on null, so neither an unknown product nor a skin gets thanks.
        if (productTemplet is { m_ItemType: not ZVM_REWARD_TYPE.RT_SKIN })
        {
            m_UINPCShop.PlayAni(NPC_ACTION_TYPE.THANKS);
        }
    }

    public override void CloseInternal()
    {
        ZVCSoundManager.StopAllSound(SOUND_TRACK.VOICE);
        ClearLinkedItemCache();
        ZVCSoundManager.PlayScenMusic();
        Object.Hide();
        // Records the tab as seen and clears m_CurrentTab, so that a later shortcut opens the shop
        // anew and RefreshCurrentTab does nothing meanwhile.
        LeaveTab();
    }

    public override void UnHide()
    {
        base.UnHide();
        if (playingTutorial)
        {
            playingTutorial = false;
            m_UINPCShop.PlayAni(NPC_ACTION_TYPE.START);
        }
    }

    /// <summary>
    /// Undoes one layer at a time: the department choice first, and only then the shop. As a scene
    /// of its own the shop fades to the home scene; over another scene it just closes.
    /// </summary>
    public override void OnBackButton()
    {
        if (m_uiShopCategoryChange is { Object.ActiveSelf: true })
        {
            m_uiShopCategoryChange.Close();
        }
        else if (ZVCScenManager.GetScenManager() is { } scenes && scenes.GetNowScenID() == ZVM_SCEN_ID.NSI_SHOP)
        {
            scenes.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
        }
        else
        {
            Close();
        }
    }

    /// <summary>Prices turn red, and the button for all comes and goes, with what the player has.</summary>
    public override void RefreshPrices() => RefillSlots();

    /// <summary>
    /// Only sets a mark; nothing is rebuilt during this call.
    /// </summary>
    public override void OnPeriodChange() => isOutdated = true;

    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        switch (hotkey)
        {
            case HotkeyEventType.Up or HotkeyEventType.Down:
                // MoveTab returns false when the current tab is not among the pages still open,
                // and the key then counts as unused.
                return MoveTab(hotkey == HotkeyEventType.Up ? -1 : 1);
            // Without the department button the guard fails, and the key falls through to the
            // default case.
            case HotkeyEventType.PrevTab or HotkeyEventType.NextTab when m_csbtnChangeCategory is not null:
                MoveCategory(hotkey == HotkeyEventType.PrevTab ? -1 : 1);
                return true;
            case HotkeyEventType.ShowHotkey:
                ZVCUIComHotkeyDisplay.OpenInstance(m_trTabRoot, [HotkeyEventType.Up, HotkeyEventType.Down]);
                ZVCUIComHotkeyDisplay.OpenInstance(m_csbtnChangeCategory?.Object ?? m_trTabRoot, [HotkeyEventType.NextTab]);
                return false;
            default:
                return false;
        }
    }

    protected override void InitUI()
    {
        InitShelves();
        InitHeader();
        m_UINPCShop.Init();
        m_uiShopCategoryChange?.Init(_ChangeCategory);
        ZVCUtil.SetBindFunction(m_csbtnChangeCategory, OnChangeCategory);
    }

    protected virtual void PlayMusic() => ZVCSoundManager.PlayScenMusic(ZVM_SCEN_ID.NSI_SHOP, false);

    protected virtual bool StartsTutorial() => ZVCTutorialManager.TutorialRequired(TutorialPoint.Shop) != TutorialStep.None;

    void OnChangeCategory() => m_uiShopCategoryChange?.Open();

    /// <summary>
    /// Gives ChangeCategory the one-parameter shape that Init's Action needs; its optional
    /// parameters keep it from being passed directly.
    /// </summary>
    void _ChangeCategory(ShopTabCategory category) => ChangeCategory(category);

    /// <summary>
    /// The stocked parts and the fetching sign are switched oppositely, so they do not show
    /// together.
    /// </summary>
    void ShowStock(bool isThere)
    {
        m_lstStocked.ForEach(part => part.SetActive(isThere));
        m_objFetchItem.SetActive(!isThere);
    }

    void Welcome(int reservedProductID)
    {
        // The tutorial takes precedence: a reserved product is then dropped, not kept for later.
        playingTutorial = StartsTutorial();
        if (!playingTutorial && ShopItemTemplet.Find(reservedProductID) is not null)
        {
            ZVCShopManager.OnBtnProductBuy(reservedProductID);
        }
        else if (!playingTutorial)
        {
            m_UINPCShop.PlayAni(NPC_ACTION_TYPE.START);
        }
    }

    void MoveCategory(int step)
    {
        const int Count = (int)ShopTabCategory.COUNT;
        // Lists the other departments by distance, wrapping at both ends. With Count 5, department
        // 1 and step -1 the order is 0, 4, 3, 2. Adding Count keeps the sum from going negative
        // before the remainder is taken.
        var others = Enumerable.Range(1, Count - 1).Select(far => (ShopTabCategory)(((int)m_eCategory + Count + (far * step)) % Count));
        // Skips departments without a table row. If no other has one, the fallback is the current
        // department and nothing changes.
        var next = others.FirstOrDefault(static category => ZVCShopCategoryTemplet.Find(category) is not null, m_eCategory);
        if (next != m_eCategory)
        {
            _ChangeCategory(next);
        }
    }
}
