/*
 * Leads from the counter's item to a place that sells it. OpenMoveToShopPopup passes OnMoveToShop
 * to the item box only for a sold item, and that picks the purchase popup, a question first, or
 * the shop tab. CurrentItemID is read anew at each step.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIComItemCount
{
    /// <summary>Explains the item, and offers the way to the shop where that sells it.</summary>
    public void OpenMoveToShopPopup()
    {
        var isSold = ZVCShopManager.IsMoveToShopDefined(CurrentItemID);
        var mode = isSold ? ZVCPopupItemBox.eMode.MoveToShop : ZVCPopupItemBox.eMode.Normal;
        ZVCPopupItemBox.Instance?.OpenItemBox(CurrentItemID, mode, isSold ? OnMoveToShop : null);
    }

    void OnMoveToShop()
    {
        if (ZVCShopManager.CanUsePopupShopBuy(CurrentItemID))
        {
            // Comes first, so an item that can be bought in the popup never raises the question
            // about the forge.
            ZVCPopupShopBuyShortcut.Open(CurrentItemID);
        }
        else if (ZVCUIForge.IsInstanceOpen && ZVCScenManager.CurrentUserData()?.hasReservedEquipCandidate() == true)
        {
            ZVCUIForge.AskToDiscardRoll(MoveToShop, null);
        }
        else
        {
            MoveToShop();
        }
    }

    void MoveToShop()
    {
        if (ZVCShopManager.GetShopMoveTab(CurrentItemID) is { Type: not (null or "" or ShopTabTemplet.NoneTabName) } tab)
        {
            ZVCUIShop.ShopShortcut(tab.Type, tab.SubIndex);
        }
        else
        {
            Log.Warn($"상점 바로가기가 정의되지 않은 타입 - {CurrentItemID}");
        }
    }
}
