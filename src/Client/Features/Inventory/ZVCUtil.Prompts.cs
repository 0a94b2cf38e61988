/*
 * Puts up the questions that can end in buying something: more room for a full inventory, or one
 * product outside the shop. Each method checks first whether the purchase is possible at all, then
 * opens a popup whose callback sends the request. Where it isn't possible, the caller gets false
 * or the player a notice. OnExpandInventoryPopup builds on TryOfferMoreRoom and falls back to the
 * plain error text.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_INVENTORY_EXPAND_TYPE;

namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>Answers the error of a full inventory with an offer of more room; any other error with nothing.</summary>
    public static void OnExpandInventoryPopup(ZVM_ERROR_CODE error_code)
    {
        var kind = error_code switch
        {
            NEC_FAIL_ARMY_FULL => NIET_UNIT,
            NEC_FAIL_SHIP_FULL => NIET_SHIP,
            NEC_FAIL_EQUIP_ITEM_FULL => NIET_EQUIP,
            NEC_FAIL_OPERATOR_FULL => NIET_OPERATOR,
            NEC_FAIL_TROPHY_FULL => NIET_TROPHY,
            _ => NIET_NONE,
        };
        // The user is tested here because TryOfferMoreRoom also gives false without one, and the
        // error text would then be shown.
        if (kind != NIET_NONE && ZVCScenManager.CurrentUserData() is not null && !TryOfferMoreRoom(kind, isFull: true))
        {
            Prompts.TellText(ZVCPacketHandlers.GetErrorMessage(error_code));
        }
    }

    /// <returns>False where the inventory is as large as it gets.</returns>
    public static bool TryOfferMoreRoom(ZVM_INVENTORY_EXPAND_TYPE kind, bool isFull = false, bool showResource = false)
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return false;
        }

        // A single further step, by either way, is enough for an offer. The ad counts only for
        // kinds that have an ad reward, and if it is possible the ordinary way isn't checked.
        var canByAd = ZVCAdManager.IsAdRewardInventory(kind) && ZVMInventoryManager.CanExpandInventoryByAd(kind, user, 1, out _);
        if (!canByAd && !ZVMInventoryManager.CanExpandInventory(kind, user, 1, out _))
        {
            return false;
        }

        var title = kind switch
        {
            NIET_UNIT => ZVCUtilString.GET_STRING_INVENTORY_UNIT,
            NIET_SHIP => ZVCUtilString.GET_STRING_INVENTORY_SHIP,
            NIET_OPERATOR => ZVCUtilString.GET_STRING_INVEITORY_OPERATOR_TITLE,
            NIET_TROPHY => ZVCUtilString.GET_STRING_TROPHY_UNIT,
            _ => ZVCUtilString.GET_STRING_INVENTORY_EQUIP,
        };
        ZVMInventoryManager.GetInventoryExpandData(kind, out var step, out var most);
        // Nothing is bought yet: the request goes out from the callback, with the number of steps
        // the popup passes to it.
        ZVCPopupInventoryAdd.Instance?.Open(
            title,
            ZVCUtilString.GetExpandDesc(kind, isFull),
            new(kind, step, most, ZVMInventoryManager.GetCurrentInventoryCount(kind, user)),
            ZVMInventoryManager.GetExpandPrice(kind),
            ZVMInventoryManager.INVENTORY_EXPAND_ITEM_ID,
            steps => ZVCPacketSender.Send_ZVMPacket_INVENTORY_EXPAND_REQ(kind, steps),
            showResource
        );
        return true;
    }

    /// <summary>Buys one of a product after asking.</summary>
    public static void OpenPurchasePopupNotInShop(int itemID, int shopID, int priceItemID)
    {
        // The item only supplies the name in the question; what is bought depends on shopID. A
        // failed lookup is logged and told to the player, while missing shop data ends the call
        // without a word.
        if (ZVMItemMiscTemplet.Find(itemID) is not { } item)
        {
            Log.Warn($"비품 아이템을 찾을 수 없습니다. 비품 아이템 아이디 : {itemID}");
            TellNotice(NEC_FAIL_INVALID_MISC_ITEM_ID);
        }
        else if (ShopItemTemplet.Find(shopID) is not { } product)
        {
            Log.Warn($"상점ID로 ShopItemTemplet을 찾을 수 없음. 상점ID : {shopID}");
            TellNotice(NEC_FAIL_INVALID_SHOP_ID);
        }
        else if (ZVCScenManager.CurrentUserData()?.m_ShopData is { } shop)
        {
            // A limit below 1 isn't counted. With a limit of 3, the third purchase is still
            // offered and the fourth gets the notice.
            if (product.m_QuantityLimit >= 1 && shop.GetPurchasedCount(product) >= product.m_QuantityLimit)
            {
                TellNotice(NEC_SHOP_FAIL_PURCHASE_COUNT);
                return;
            }

            ZVCPopupResourceConfirmBox.Instance?.Open(
                ZVCUtilString.GET_STRING_PURCHASE_POPUP_TITLE,
                ZVCStringTable.GetString("SI_DP_PURCHASE_POPUP_DESC", item.GetItemName()),
                priceItemID,
                shop.GetRealPrice(product),
                () => ZVCPacketSender.Send_ZVMPacket_SHOP_FIX_SHOP_BUY_REQ(shopID, 1)
            );
        }
    }

    static void TellNotice(ZVM_ERROR_CODE error) => Prompts.TellText(ZVCStringTable.GetString(error));
}
