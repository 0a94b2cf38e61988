/*
 * Runs the skin popup in three modes that share one selection. The Open methods set the mode, unit
 * and product, then end in SelectSkin, which draws the look and the buttons from those fields. In
 * ForUnitInfo a list of slots is filled first, and a click on a slot calls SelectSkin again.
 * OnUnitUpdate rebuilds that list when the shown unit changes, and OnFrame renews the sale
 * countdown. The state must be set before SelectSkin, because Skin, IsOwned and ShowButtons read
 * it.
 */
namespace Veltrane.Client;

/// <summary>A skin in full: to buy it, to try it in practice, or, from a unit's page, to choose what the unit wears.</summary>
[ScreenLayout("ab_ui_zvm_ui_shop_skin", "ZVM_UI_SHOP_SKIN", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIShopSkinPopup : SingleScreen<ZVCUIShopSkinPopup>
{
    readonly List<ZVCUISkinSlot> m_lstSlot = [];
    Mode m_eMode;
    /// <summary>
    /// Null when the skin has no product; the price is then hidden and the buy button answers with
    /// a message.
    /// </summary>
    ShopItemTemplet? m_Product;
    ZVMUnitTempletBase m_SelectedUnit = null!;
    /// <summary>
    /// 0 outside ForUnitInfo, where no particular unit of the player is meant.
    /// </summary>
    long m_SelectedUnitUID;

    /// <summary>0 for the unit's own look.</summary>
    int m_SelectedSkinID;

    public SceneObject m_objMenuSkinList = null!;
    public SceneObject m_rtSlotRoot = null!;
    public ZVCUISkinSlot m_pfbSkinSlot = null!;
    public ZVCUIComStateButton m_cbtnUnitInfoEquip = null!;
    public ZVCUIComStateButton m_cbtnShopBuy = null!;
    public ZVCUIComStateButton m_cbtnShopTry = null!;
    public ShopPrice m_Price = null!;
    public SceneObject m_objLimitedTime = null!;
    public Label m_lbLimitedTime = null!;

    /// <summary>
    /// ForShop can buy and try, ForUnitInfo can wear or buy, and ForSkinInfo can try but not buy.
    /// </summary>
    public enum Mode
    {
        ForShop,
        ForUnitInfo,
        ForSkinInfo,
    }

    public override string MenuName => ZVCUtilString.GET_STRING_SHOP_SKIN_INFO;
    public override bool WillCloseUnderPopupOnOpen => false;
    public override IReadOnlyList<int> UpsideMenuShowResourceList => ZVCShopManager.GetUpsideMenuItemList(m_Product);

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();
    ZVMSkinTemplet? Skin => m_SelectedSkinID == 0 ? null : ZVMSkinManager.GetSkinTemplet(m_SelectedSkinID);
    /// <summary>
    /// The unit's own look counts as owned; any other skin does not while user data is missing.
    /// </summary>
    bool IsOwned => m_SelectedSkinID == 0 || User?.m_InventoryData.HasItemSkin(m_SelectedSkinID) == true;

    public static void PlayCutScene(int skinID)
    {
        if (ZVMSkinManager.GetSkinTemplet(skinID) is { m_CutscenePurchase.Length: > 0 } skin)
        {
            ZVCUICutScenPlayer.Instance?.LoadAndPlay(skin.m_CutscenePurchase, 0);
        }
    }

    public void OpenForShop(ShopItemTemplet product) => Open(Mode.ForShop, ZVMSkinManager.GetSkinTemplet(product.m_ItemID), product);

    /// <summary>
    /// The product serves the price display here, since ShowButtons hides the buy button in this
    /// mode.
    /// </summary>
    public void OpenForSkinInfo(ZVMSkinTemplet? skin, int productID) => Open(Mode.ForSkinInfo, skin, ShopItemTemplet.Find(productID));

    /// <summary>
    /// Opens nothing if the unit or its templet is missing. It needs no product, because SelectSkin
    /// looks one up for each skin in this mode.
    /// </summary>
    public void OpenForUnitInfo(ZVMUnitData? unitData)
    {
        if (unitData is not null && ZVMUnitManager.GetUnitTempletBase(unitData.m_UnitID) is { } unit)
        {
            (m_eMode, m_SelectedUnit, m_SelectedUnitUID) = (Mode.ForUnitInfo, unit, unitData.m_UnitUID);
            Object.Show();
            SetSkinListData(unitData);
            UIOpened();
        }
    }

    /// <summary>
    /// The one way to change the selection, used by opening, slot clicks and unit updates. The id
    /// and product are set first, as all the drawing below depends on them.
    /// </summary>
    public void SelectSkin(int skinID)
    {
        m_SelectedSkinID = skinID;
        // On the unit's page each skin may have its own product; the other modes keep the one they
        // were opened with.
        m_Product = m_eMode == Mode.ForUnitInfo ? ZVCShopManager.GetShopTempletBySkinID(skinID) : m_Product;
        m_objMenuSkinList.SetActive(m_eMode == Mode.ForUnitInfo);
        m_lstSlot.ForEach(slot => slot.SetSelected(slot.SkinID == skinID));
        ShowLook(Skin);
        ShowButtons();
        // On a first opening this runs before UIOpened, so the menu is refreshed here just for
        // later changes of product.
        if (IsOpen)
        {
            UpdateUpsideMenu();
        }
    }

    public override void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        // A null unitData gives null on the left, which equals no UID, so SetSkinListData receives
        // a real unit. The rebuild also moves the selection back to the skin the unit wears.
        if (m_eMode == Mode.ForUnitInfo && unitData?.m_UnitUID == m_SelectedUnitUID)
        {
            SetSkinListData(unitData);
        }
    }

    public override void Hide()
    {
        base.Hide();
        // The other figures stay for when the popup is shown again; CloseInternal gives them up.
        CloseCutin();
    }

    public override void CloseInternal()
    {
        CloseFigures();
        ZVCUIPopupIllustView.CheckInstanceAndClose();
        Object.Hide();
        ZVCScenManager.GetScenManager()?.m_ZVCMemoryCleaner?.UnloadObjectPool();
    }

    protected override void InitUI()
    {
        InitLooks();
        // Lets a press through while locked, so that OnBtnShopBuy can explain a missing product.
        // The handler must therefore test the lock itself.
        m_cbtnShopBuy.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_cbtnShopBuy, OnBtnShopBuy);
        ZVCUtil.SetBindFunction(m_cbtnUnitInfoEquip, OnBtnUnitInfoEquip);
        ZVCUtil.SetBindFunction(m_cbtnShopTry, OnBtnTryButton);
    }

    protected override void OnFrame()
    {
        if (ShopClock.Ticks)
        {
            ShowSaleTime();
        }
    }

    void Open(Mode mode, ZVMSkinTemplet? skin, ShopItemTemplet? product)
    {
        // Without a skin, or a unit that wears it, the popup stays as it was.
        if (skin is not null && ZVMUnitManager.GetUnitTempletBase(skin.m_SkinEquipUnitID) is { } unit)
        {
            (m_eMode, m_SelectedUnit, m_SelectedUnitUID, m_Product) = (mode, unit, 0, product);
            Object.Show();
            SelectSkin(skin.m_SkinID);
            UIOpened();
        }
    }

    /// <summary>
    /// No product gives a message, a locked button with a product does nothing, and otherwise the
    /// purchase is confirmed in its own popup.
    /// </summary>
    void OnBtnShopBuy()
    {
        if (m_Product is null)
        {
            Prompts.Say("SI_DP_SKIN_LOCK");
        }
        else if (!m_cbtnShopBuy.m_bLock)
        {
            ZVCPopupShopBuyConfirm.Instance?.Open(m_Product, ZVCShopManager.TryProductBuy);
        }
    }

    /// <summary>
    /// Sends the request and changes nothing on screen; the slots are redrawn through OnUnitUpdate.
    /// </summary>
    void OnBtnUnitInfoEquip() => ZVCPacketSender.Send_ZVMPacket_SET_UNIT_SKIN_REQ(m_SelectedUnitUID, m_SelectedSkinID);

    void OnBtnTryButton() => Prompts.Ask("SI_DP_COLLECTION_TRAINING_MODE_CHANGE_REQ", TryOn);

    void SetSkinListData(ZVMUnitData unitData)
    {
        var skins = ZVMSkinManager.GetSkinlistForCharacter(unitData.m_UnitID, User?.m_InventoryData) ?? [];
        // One slot more than there are skins, because slot 0 is the unit's own look: three skins
        // take four slots, and the first skin goes to slot 1.
        m_lstSlot.ShowCopies(skins.Count + 1, m_pfbSkinSlot, m_rtSlotRoot, slot => slot.Init(SelectSkin));

        m_lstSlot[0].SetData(m_SelectedUnit, unitData.m_SkinID == 0);
        m_lstSlot[0].m_lbName?.Text = ZVCStringTable.GetString("SI_DP_BASE");
        foreach (var (skin, slot) in skins.Zip(m_lstSlot.Skip(1)))
        {
            slot.SetData(skin, User?.m_InventoryData.HasItemSkin(skin.m_SkinID) == true, skin.m_SkinID == unitData.m_SkinID);
        }

        // Starts from the skin the unit wears and so also draws the look and the buttons.
        SelectSkin(unitData.m_SkinID);
    }

    void ShowButtons()
    {
        var isWardrobe = m_eMode == Mode.ForUnitInfo;
        // An unowned skin is offered in the shop and on the unit's page; an owned one is not.
        var isOffered = m_eMode != Mode.ForSkinInfo && !IsOwned;
        m_cbtnShopTry.Object.SetActive(!isWardrobe);
        m_cbtnUnitInfoEquip.Object.SetActive(isWardrobe && IsOwned);
        // Locked when the unit already wears this skin. If no unit is found, null equals no id and
        // the button stays unlocked.
        m_cbtnUnitInfoEquip.SetLock(User?.m_ArmyData.GetUnitFromUID(m_SelectedUnitUID)?.m_SkinID == m_SelectedSkinID);
        m_cbtnShopBuy.Object.SetActive(isOffered);
        m_cbtnShopBuy.SetLock(!ZVCShopManager.CanBuy(m_Product));
        m_Price.Object.SetActive(m_Product is not null);
        m_objLimitedTime.SetActive(isOffered && m_Product is not null);
        if (m_Product is not null)
        {
            m_Price.SetData(m_Product);
        }

        ShowSaleTime();
    }

    void ShowSaleTime() =>
        ShopPrice.ShowBadge(
            m_lbLimitedTime,
            m_Product is { HasDateLimit: true } ? ZVCSynchronizedTime.GetTimeLeftString(m_Product.EventDateEndUtc) : null
        );

    /// <summary>From the shop, the practice ends at this product again.</summary>
    void TryOn()
    {
        // Practice uses a made-up unit at its maximum, so setting the skin below does not touch
        // the player's own unit.
        var unit = ZVCUtil.MakeDummyUnit(m_SelectedUnit.m_UnitID, bSetMaximum: true)!;
        // Joins the shop's place and the product id with a comma. It is empty when no shop is
        // open, and practice then gets no shortcut back.
        var wayBack = ZVCUIShop.OpenedInstance is { } shop ? $"{shop.GetShortcutParam()},{m_Product?.m_ProductID}" : "";
        unit.m_SkinID = m_SelectedSkinID;
        ZVCScenManager
            .GetScenManager()
            ?.Get_SCEN_GAME()
            ?.PlayPracticeGame(unit, wayBack.Length > 0 ? ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP_SCENE : ZVM_SHORTCUT_TYPE.SHORTCUT_NONE, wayBack);
    }
}
