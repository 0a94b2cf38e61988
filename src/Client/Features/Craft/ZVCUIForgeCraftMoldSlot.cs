/*
 * Draws one mold of the list with its name, time, number left and the materials for a single
 * craft. Init sets up the icon and button once, while SetData may be called repeatedly as the list
 * reuses the cell for other molds. The button is locked when the mold is used up or the materials
 * can't be paid.
 */
namespace Veltrane.Client;

/// <summary>A mold with its time and materials.</summary>
public sealed class ZVCUIForgeCraftMoldSlot : Component
{
    ZVMMoldItemData? m_cZVMMoldItemData;

    public ZVCUISlot m_AB_ICON_SLOT = null!;
    public Label m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_NAME = null!;
    public Label m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_COUNT = null!;
    public Label m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_TIME = null!;
    public List<ZVCUIItemCostSlot> m_lstCostSlot = [];
    public SceneObject m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_BLACK = null!;
    public ZVCUIComStateButton m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_BUTTON = null!;

    /// <summary>
    /// Gives 0 until SetData has succeeded once.
    /// </summary>
    public int MoldID => m_cZVMMoldItemData?.m_MoldID ?? 0;

    /// <summary>
    /// Also used by ZVCPopupForgeCraft, so both places word the number alike. A permanent mold
    /// shows the infinite text whatever the held number is.
    /// </summary>
    public static string HeldText(ZVMItemMoldTemplet mold, long held) =>
        mold.m_bPermanent
            ? ZVCUtilString.GET_STRING_FORGE_CRAFT_COUNT_INFINITE
            : ZVCStringTable.GetString("SI_DP_ITEM_COUNT_ONE_PARAM", held);

    public void Init(Action<ZVMMoldItemData> onClickMoldSlot)
    {
        m_AB_ICON_SLOT.Init();
        // The lambda reads the field at the click, not now, so a reused cell reports the mold it
        // currently shows.
        ZVCUtil.SetBindFunction(m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_BUTTON, () => onClickMoldSlot(m_cZVMMoldItemData!));
    }

    public SceneObject GetButtonRect() => m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_BUTTON.Object;

    public void SetData(ZVMMoldItemData held)
    {
        // Without a templet or user data the cell keeps its previous mold and appearance.
        if (ZVMItemMoldTemplet.Find(held.m_MoldID) is not { } mold || ZVCScenManager.CurrentUserData() is not { } user)
        {
            Log.Error($"Mold templet not found : id {held.m_MoldID}");
            return;
        }

        m_cZVMMoldItemData = held;
        // A permanent mold never counts as used up, even with 0 held. Any other does at 0 or
        // below.
        var isUsedUp = !mold.m_bPermanent && held.m_Count <= 0;
        // Priced for one craft; the popup works out the cost again for the chosen count.
        var prices = FactoryPrices.OfCraft(user, mold, 1);
        m_AB_ICON_SLOT.SetData(ZVCUISlot.SlotData.MakeMoldItemData(held), false, false, false, null);
        // Molds for equipment open a list from their icon, others only a tooltip.
        m_AB_ICON_SLOT.SetOnClickAction(mold.IsEquipMold ? ZVCUISlot.SlotClickType.MoldList : ZVCUISlot.SlotClickType.Tooltip);
        m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_BLACK.SetActive(isUsedUp);
        m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_NAME.Text = mold.GetItemName();
        m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_COUNT.Text = HeldText(mold, held.m_Count);
        // Nearly all are never used up: only the others say how many are left.
        m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_COUNT.Object.SetActive(!mold.m_bPermanent);
        m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_TIME.Text = ZVCUtilString.GetTimeSpanString(TimeSpan.FromMinutes(mold.m_Time));
        Bill.Show(m_lstCostSlot, prices, ZVCUIBaseSceneMenu.IsEventEnabled(ZVC_SCEN_BASE.eUIOpenReserve.Factory_Craft));
        // Lack of materials only locks the button, while a used-up mold is also darkened above.
        m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_BUTTON.SetLock(isUsedUp || !Bill.CanPay(prices));
        Object.Show();
    }
}
