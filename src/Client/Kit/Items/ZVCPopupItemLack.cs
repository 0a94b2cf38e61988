/*
 * Tells the player that an item is short, or offers it by way of an advertisement, in one popup
 * with two variants. OpenAfterAdOffer chooses between them; each variant calls ShowVariant for the
 * buttons and the shop tab, then fills slot, texts and drop info and opens the popup. The fields
 * shopTab and m_dOnCancel carry the choice of the opening to the button handlers, which are bound
 * in InitUI.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>Says that an item is short, and where to get more.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_BOX_ITEM_LACK", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupItemLack : Popup<ZVCPopupItemLack>
{
    TabId shopTab;
    /// <summary>
    /// Run only by the cancel button, which the ad variant alone shows and for which it assigns
    /// this at every opening. Closing by the background does not run it.
    /// </summary>
    Action? m_dOnCancel;

    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public ZVCUIItemCostSlot m_slot = null!;
    public ZVCUIComStateButton m_btnOK = null!;
    public ZVCUIComStateButton m_btnBuy = null!;
    public ZVCUIComStateButton m_btnCancel_OkCancel = null!;
    public PointerTriggers m_eventTriggerBG = null!;
    public ZVCUIComItemDropInfo? m_itemDropInfo;
    public SceneObject m_objAdImage = null!;
    public ItemAdButtons m_AdButtons = null!;

    public override string MenuName => "ItemLack";

    bool HasShopTab => shopTab.Type is not (null or "" or ShopTabTemplet.NoneTabName);

    /// <summary>An item that an advertisement brings is offered that way first.</summary>
    public static void OpenAfterAdOffer(int itemID, int count)
    {
        if (ZVCAdManager.IsAdRewardItem(itemID))
        {
            // Declining the ad leads on to the ordinary popup for the same item, with the count
            // carried along in the callback.
            Instance?.OpenItemLackAdRewardPopup(itemID, () => ZVCShopManager.OpenItemLackPopup(itemID, count));
        }
        else
        {
            ZVCShopManager.OpenItemLackPopup(itemID, count);
        }
    }

    public void OpenItemMiscLackPopup(int needItemID, int needItemCount) =>
        OpenItemMiscLackPopup(needItemID, needItemCount, Holdings.Count(needItemID));

    public void OpenItemMiscLackPopup(int needItemID, int needItemCount, long curItemCount) =>
        OpenItemMiscLackPopup(SlotData.MakeMiscItemData(needItemID, needItemCount), needItemCount, curItemCount);

    /// <summary>
    /// The name and the sources come from data, but the amounts come from the two parameters; the
    /// count inside data is not read here.
    /// </summary>
    public void OpenItemMiscLackPopup(SlotData data, int needCount, long curItemCount)
    {
        ShowVariant(isAd: false, data.ID);
        m_slot.SetData(data.ID, needCount, curItemCount);
        m_lbTitle.Text = ZVCUtilString.GET_STRING_NOTICE;
        m_lbDesc.Text = ZVCStringTable.GetString("SI_DP_ITEM_LACK_DESC_ONE_PARAM", GetName(data));
        m_itemDropInfo?.SetData(data);
        UIOpened();
    }

    public void OpenItemLackAdRewardPopup(int itemId, Action? onCancel)
    {
        ShowVariant(isAd: true, itemId);
        m_slot.SetData(itemId, 0, 0);
        m_lbTitle.Text = GetName(eSlotMode.ItemMisc, itemId);
        m_lbDesc.Text = ZVCStringTable.GetString("SI_AD_OFFER");
        m_itemDropInfo?.SetData(null);
        m_dOnCancel = onCancel;
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_btnOK, Close, HotkeyEventType.Confirm);
        Bind(m_btnBuy, OnClickBuy);
        // The lambda reads the field at the press, so one binding serves each later offer.
        Bind(m_btnCancel_OkCancel, () => CloseThen(m_dOnCancel));
        ZVCUtil.SetEventTriggerDelegate(m_eventTriggerBG, Close);
        m_itemDropInfo?.Init();
        m_AdButtons.Init(Close);
    }

    void ShowVariant(bool isAd, int itemID)
    {
        // Comes before the buttons because HasShopTab reads it. The ad variant takes the default
        // tab, so a tab left by an earlier opening cannot bring the buy button back.
        shopTab = isAd ? default : ZVCShopManager.GetShopMoveTab(itemID);
        m_btnBuy.Object.SetActive(HasShopTab);
        m_btnOK.Object.SetActive(!isAd);
        m_btnCancel_OkCancel.Object.SetActive(isAd);
        m_objAdImage.SetActive(isAd);
        m_AdButtons.Offer(isAd, itemID);
    }

    void OnClickBuy()
    {
        // While the content is locked, the message is shown without closing this popup.
        if (ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_SUBMENU))
        {
            CloseThen(() => ZVCUIShop.ShopShortcut(shopTab.Type, shopTab.SubIndex));
        }
        else
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.LOBBY_SUBMENU);
        }
    }
}
