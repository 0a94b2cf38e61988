/*
 * Shows one item, mold, unit, emoticon or shop product in a popup whose buttons depend on the
 * mode. The other openers build a SlotData and end in the Open that takes a mode, which picks the
 * picture, remembers the item, fills texts, drop info and buttons, and then opens the popup if it
 * is not open yet. InitUI binds what stays the same between openings, while SetButton binds the
 * action buttons each time. OnFrame plays a reserved emoticon comment.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>Explains one thing that the player can own and tells where to get it; by its mode it also uses or buys it.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_ITEM_BOX", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupItemBox : Popup<ZVCPopupItemBox>
{
    public enum eMode
    {
        Normal,
        OKCancel,
        ItemBoxOpen,
        ShopBuy,
        Choice,
        MoveToShop,
    }

    /// <summary>
    /// Set only once the picture could be shown, and read by OpenBoxes and OnUseChoice when a
    /// button is pressed. It keeps the real count even where singleOpenOnly is set.
    /// </summary>
    SlotData? currentItemData;

    /// <summary>Its animator runs only once the popup is shown, so it is played a frame later.</summary>
    int? m_ReservedCommentEmoticonID;

    public SceneObject m_objNormalIcons = null!;
    public ZVCUISlot m_ZVCUIItemSlot = null!;
    public SceneObject m_objEmoticonComment = null!;
    public ZVCGameHudEmoticonComment m_ZVCGameHudEmoticonComment = null!;
    public ZVCPopupEmoticonSlotSD m_ZVCPopupEmoticonSlotSD = null!;
    public ZVCUIComItemDropInfo? m_ItemDropInfo;
    public PointerTriggers m_etBG = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public ItemAdButtons m_AdButtons = null!;

    public override string MenuName => "ItemBox";

    public void OpenItemBox(int itemID, eMode mode = eMode.Normal, Action? onOkButton = null) =>
        Open(mode, SlotData.MakeMiscItemData(itemID, 1), onOkButton);

    public void OpenMoldItemBox(int moldID, eMode mode = eMode.Normal, Action? onOkButton = null) =>
        Open(mode, SlotData.MakeMoldItemData(moldID, 1), onOkButton);

    public void OpenUnitBox(int unitID, eMode mode = eMode.Normal, Action? onOkButton = null) =>
        Open(mode, SlotData.MakeUnitData(unitID, 1), onOkButton);

    public void OpenEmoticonBox(int emoticonID, eMode mode = eMode.Normal, Action? onOkButton = null) =>
        Open(mode, SlotData.MakeEmoticonData(emoticonID, 1), onOkButton);

    public void Open(
        eMode mode,
        SlotData? data,
        Action? onOkButton = null,
        bool singleOpenOnly = false,
        bool bShowCount = false,
        bool showDropInfo = true
    )
    {
        // Leaves before anything is stored, so null data or an unknown emoticon changes neither
        // texts nor buttons and does not open the popup.
        if (data is null || !ShowPicture(data, bShowCount))
        {
            return;
        }

        currentItemData = data;
        SetTextFromSlotdata(data);
        m_objPriceRoot.SetActive(mode == eMode.ShopBuy);
        // Null empties the list and hides it, so the sources of the item shown before do not
        // remain.
        m_ItemDropInfo?.SetData(showDropInfo ? data : null);
        // Only the buttons see the reduced count: with 7 boxes and singleOpenOnly, SetButton gets
        // 1 and hides the button for opening several.
        SetButton(mode, singleOpenOnly ? data with { Count = 1 } : data, onOkButton);
        m_AdButtons.Offer(mode == eMode.MoveToShop, data.ID);

        // The bar of resources may lie above the popup, and lead from one to the next.
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    protected override void InitUI()
    {
        m_ZVCUIItemSlot.Init();
        m_ItemDropInfo?.Init();
        m_AdButtons.Init(Close);
        m_ZVCPopupEmoticonSlotSD.SetClickEvent((_, _) => m_ZVCPopupEmoticonSlotSD.PlaySDAni());
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
        Bind(m_btnClose, Close);
        Bind(m_btnCancel, Close);
    }

    protected override void OnFrame()
    {
        if (m_ReservedCommentEmoticonID is { } emoticonID)
        {
            // Cleared before playing, so that one opening plays the preview once and not on every
            // frame.
            m_ReservedCommentEmoticonID = null;
            m_ZVCGameHudEmoticonComment.PlayPreview(emoticonID);
        }
    }

    /// <returns>False for an emoticon that does not exist.</returns>
    bool ShowPicture(SlotData data, bool bShowCount)
    {
        // Null stands for two cases, a thing that is no emoticon and an emoticon without a
        // templet. The second leaves just below, so from there on null means the ordinary slot.
        var kind = data.eType == eSlotMode.Emoticon ? ZVMEmoticonTemplet.Find(data.ID)?.m_EmoticonType : null;
        if (data.eType == eSlotMode.Emoticon && kind is null)
        {
            return false;
        }

        m_objNormalIcons.SetActive(kind is null);
        m_objEmoticonComment.SetActive(kind == ZVM_EMOTICON_TYPE.NET_TEXT);
        m_ZVCPopupEmoticonSlotSD.Object.SetActive(kind == ZVM_EMOTICON_TYPE.NET_ANI);
        // Set anew for each picture, so a preview still waiting from an earlier emoticon is
        // dropped when something else is shown.
        m_ReservedCommentEmoticonID = kind == ZVM_EMOTICON_TYPE.NET_TEXT ? data.ID : null;
        if (kind == ZVM_EMOTICON_TYPE.NET_ANI)
        {
            m_ZVCPopupEmoticonSlotSD.SetUI(data.ID);
            m_ZVCPopupEmoticonSlotSD.PlaySDAni();
        }
        else if (kind is null)
        {
            m_ZVCUIItemSlot.SetData(data, bShowName: false, bShowCount, bEnableLayoutElement: false, null);
            m_ZVCUIItemSlot.SetOnClickAction(SlotClickType.RatioList, SlotClickType.ChoiceList, SlotClickType.BoxList);
        }

        return true;
    }
}
