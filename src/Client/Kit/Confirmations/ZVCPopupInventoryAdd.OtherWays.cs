using static Veltrane.Model.ZVM_INVENTORY_EXPAND_TYPE;

namespace Veltrane.Client;

// Room without paying: by an advertisement, or by clearing out the list.
public sealed partial class ZVCPopupInventoryAdd
{
    public ZVCUIComStateButton m_sbtnAdOnButton = null!;
    public ZVCUIComStateButton m_sbtnAdOffButton = null!;
    public ZVCUIComStateButton m_sbtnMoveButton = null!;
    public Label m_lbAdRemainCount = null!;
    public Label m_lbMoveText = null!;

    void SetAdButtonState()
    {
        var isOffered = ZVCAdManager.IsAdRewardInventory(capacity.inventoryType);
        var isLeft = !ZVCAdManager.InventoryRewardReceived(capacity.inventoryType) && capacity.currentCount < capacity.maxCount;
        m_sbtnAdOnButton.Object.SetActive(isOffered && isLeft);
        m_sbtnAdOffButton.Object.SetActive(isOffered && !isLeft);
        m_lbAdRemainCount.Text = "(1/1)";
    }

    void SetMoveButtonState()
    {
        var isThere = ZVCScenManager.GetScenManager()?.GetNowScenID() is ZVM_SCEN_ID.NSI_UNIT_LIST or ZVM_SCEN_ID.NSI_INVENTORY;
        m_sbtnMoveButton.Object.SetActive(!isThere && capacity.inventoryType is NIET_EQUIP or NIET_UNIT or NIET_SHIP or NIET_OPERATOR);
        m_lbMoveText.Text = ZVCStringTable.GetString(
            capacity.inventoryType == NIET_EQUIP ? "SI_DP_INVEN" : "SI_LOBBY_RIGHT_MENU_2_UNITLIST_TEXT"
        );
    }

    void OnClickMove()
    {
        var (shortcut, tab) = capacity.inventoryType switch
        {
            NIET_EQUIP => (ZVM_SHORTCUT_TYPE.SHORTCUT_INVENTORY, "NIT_EQUIP"),
            NIET_SHIP => (ZVM_SHORTCUT_TYPE.SHORTCUT_UNITLIST, "ULT_SHIP"),
            NIET_OPERATOR => (ZVM_SHORTCUT_TYPE.SHORTCUT_UNITLIST, "ULT_OPERATOR"),
            _ => (ZVM_SHORTCUT_TYPE.SHORTCUT_UNITLIST, ""),
        };
        ZVCContentManager.MoveToShortCut(shortcut, tab);
    }
}
