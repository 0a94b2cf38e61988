/*
 * Lists a unit's base look and its skins, previews the chosen one and offers to equip or buy it.
 * SetData fills the slots and ends in SelectSkin, through which every choice passes: it sets the
 * highlight, the buttons, the texts and the preview, then tells the callback. Equipping and buying
 * only send requests; OnSkinEquip and OnSkinBuy bring the panel up to date afterwards. Skin ID 0
 * stands for the base look throughout.
 */
namespace Veltrane.Client;

/// <summary>The looks that a unit can wear, each with its battle figure, to put on or to buy.</summary>
public sealed class ZVCUIUnitInfoSkinPanel : Component
{
    /// <summary>
    /// Slot 0 is the base look and slot n holds the skin at index n - 1.
    /// </summary>
    readonly List<ZVCUISkinSlot> m_lstSlot = [];
    ChangeSkin? dChangeSkin;
    int m_SelectedSkinID;
    int m_SelectedUnitID;
    long m_SelectedUnitUID;

    public ZVCUISkinSlot m_pfbSkinSlot = null!;
    public SceneObject m_rtSlotRoot = null!;
    public Label m_lbSkinTitle = null!;
    public Label m_lbSkinDescription = null!;
    public ZVCUIComStateButton m_cbtnEquip = null!;
    public ZVCUIComStateButton m_cbtnBuy = null!;
    public ZVCUIInGameCharacterViewer m_Preview = null!;

    public delegate void ChangeSkin(int skinID);

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public void Init(ChangeSkin? changeSkinIllust)
    {
        dChangeSkin = changeSkinIllust;
        ZVCUtil.SetBindFunction(m_cbtnEquip, () => ZVCPacketSender.Send_ZVMPacket_SET_UNIT_SKIN_REQ(m_SelectedUnitUID, m_SelectedSkinID));
        // Lets a click through while the button is locked, so that OnClickBuy can tell the player
        // that a skin is not for sale.
        m_cbtnBuy.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_cbtnBuy, OnClickBuy);
    }

    /// <param name="resetSkin">Chooses the look that the unit wears, in place of the one chosen last.</param>
    public void SetData(ZVMUnitData unitData, bool resetSkin)
    {
        (m_SelectedUnitID, m_SelectedUnitUID) = (unitData.m_UnitID, unitData.m_UnitUID);
        var skins = ZVMSkinManager.GetSkinlistForCharacter(m_SelectedUnitID, User?.m_InventoryData) ?? [];
        // One more than the skins, for the base look: three skins need four slots, and a unit
        // without skins still has one.
        SetSlotCount(skins.Count + 1);
        m_lstSlot[0].SetData(ZVMUnitManager.GetUnitTempletBase(unitData)!, unitData.m_SkinID == 0);
        m_lstSlot[0].m_lbName?.Text = ZVCStringTable.GetString("SI_DP_BASE");
        foreach (var (skin, slot) in skins.Zip(m_lstSlot.Skip(1)))
        {
            slot.SetData(skin, IsOwned(skin.m_SkinID), skin.m_SkinID == unitData.m_SkinID, false);
        }

        // With resetSkin false the earlier ID is kept unchecked, so it should belong to this unit.
        // A unit without skins falls back on what it wears.
        SelectSkin(resetSkin || skins.Count == 0 ? unitData.m_SkinID : m_SelectedSkinID);
    }

    public void SelectSkin(int skinID)
    {
        m_SelectedSkinID = skinID;
        m_lstSlot.ForEach(slot => slot.SetSelected(slot.SkinID == skinID));
        // The unit is looked up by UID at each choice, so the equip lock follows the army's
        // present record and not the one given to SetData.
        var (unit, skin) = (User?.m_ArmyData.GetUnitFromUID(m_SelectedUnitUID), ZVMSkinManager.GetSkinTemplet(skinID));
        m_cbtnEquip.Object.SetActive(IsOwned(skinID));
        // Locked for the look already worn, and when the army has no such unit.
        m_cbtnEquip.SetLock(unit is null || unit.m_SkinID == skinID);
        m_cbtnBuy.Object.SetActive(!IsOwned(skinID));
        m_cbtnBuy.SetLock(ZVCShopManager.GetShopTempletBySkinID(skinID) is not { } product || !CanBuy(product));
        // The base look has no skin templet, so its title comes from the unit and its description
        // from a common text.
        m_lbSkinTitle.Text = skin?.GetTitle() ?? ZVMUnitManager.GetUnitTempletBase(m_SelectedUnitID)?.GetUnitTitle() ?? "";
        m_lbSkinDescription.Text = skin?.GetSkinDesc() ?? ZVCStringTable.GetString("SI_DP_BASE_SKIN");
        m_Preview.SetPreviewBattleUnit(m_SelectedUnitID, skinID);
        dChangeSkin?.Invoke(skinID);
    }

    public void OnSkinEquip(long unitUID, int equippedSkinID)
    {
        // An answer for a unit that is no longer shown is ignored.
        if (unitUID == m_SelectedUnitUID)
        {
            m_lstSlot.ForEach(slot => slot.SetEquipped(slot.SkinID == equippedSkinID));
            // Draws the buttons again from the army's record, which must already hold the new
            // look, or equip stays unlocked.
            SelectSkin(equippedSkinID);
        }
    }

    public void OnSkinBuy(int skinID)
    {
        if (m_lstSlot.Find(slot => slot.SkinID == skinID) is { } slot)
        {
            slot.SetOwned(true);
            // IsOwned asks the inventory, so the skin must have been added there first for the buy
            // button to give way to equip.
            SelectSkin(skinID);
        }
    }

    public void CleanUp()
    {
        m_Preview.CleanUp();
        (m_SelectedSkinID, m_SelectedUnitID, m_SelectedUnitUID) = (0, 0, 0);
    }

    /// <summary>
    /// The base look counts as owned even without a user; any other look needs the inventory to
    /// hold it.
    /// </summary>
    static bool IsOwned(int skinID) => skinID == 0 || User?.m_InventoryData.HasItemSkin(skinID) == true;

    static bool CanBuy(ShopItemTemplet product) =>
        User is { } user && ZVCShopManager.CanBuyFixShop(user, product, out _, out _, true) == ZVM_ERROR_CODE.NEC_OK;

    /// <summary>
    /// Runs when the purchase is confirmed, so user and funds are checked at that moment. Too
    /// little money leads to the popup for the missing item, with the real price of one piece.
    /// </summary>
    static void TryBuy(ShopItemTemplet product)
    {
        if (User is not { } user)
        {
            return;
        }

        if (!user.HaveEnoughResourceToBuy(product, 1))
        {
            ZVCShopManager.OpenItemLackPopup(product.m_PriceItemID, user.m_ShopData.GetRealPrice(product, 1));
        }
        else if (product.m_PriceItemID != 0)
        {
            ZVCPacketSender.Send_ZVMPacket_SHOP_FIX_SHOP_BUY_REQ(product.m_ProductID, 1);
        }
    }

    void SetSlotCount(int count) => m_lstSlot.ShowCopies(count, m_pfbSkinSlot, m_rtSlotRoot, slot => slot.Init(SelectSkin));

    void OnClickBuy()
    {
        // A skin without a shop product gets a message. One with a product that can't be bought
        // now keeps the button locked, and the click does nothing.
        if (ZVCShopManager.GetShopTempletBySkinID(m_SelectedSkinID) is not { } product)
        {
            Prompts.Say("SI_DP_SKIN_LOCK");
        }
        else if (!m_cbtnBuy.m_bLock)
        {
            ZVCPopupItemBox.Instance?.Open(product, () => TryBuy(product));
        }
    }
}
