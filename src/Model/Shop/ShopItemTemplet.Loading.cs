/*
 * Fills shop products from their table and links them to the records they name. Load passes the
 * table's rows to LoadFromLUA, which reads the required columns and leaves the optional ones to
 * LoadTerms, LoadAudience and LoadLooks. Join looks up the tab, the goods and the price item, so
 * those must be loaded before it runs. The names of the intervals stay plain strings until
 * PostJoin, or a direct call of JoinIntervalTemplet, turns them into templets.
 */
namespace Veltrane.Model;

public sealed partial class ShopItemTemplet
{
    public static void Load()
    {
        ZVMTempletContainer<ShopItemTemplet>.Drop();
        ZVMTempletLoader.Load(TableFiles.Scripts, "m_ShopTable", LoadFromLUA, "LUA_SHOP_TEMPLET_01", "LUA_SHOP_TEMPLET_02");
    }

    public static ShopItemTemplet? LoadFromLUA(ZVMLua lua)
    {
        var product = new ShopItemTemplet();
        // The chain stops at the first failure, so a row of another contents version is turned
        // down before its columns are read. A row that lacks one of these columns becomes null
        // too, and nothing is reported here.
        var complete =
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("m_ProductID", ref product.m_ProductID)
            && lua.GetData("m_TabID", ref product.m_TabID)
            && lua.GetData("m_bEnabled", ref product.m_bEnabled)
            && lua.GetData("m_ItemType", out product.m_ItemType)
            && lua.GetData("m_ItemID", ref product.m_ItemID)
            && lua.GetData("m_PriceItemID", ref product.m_PriceItemID)
            && lua.GetData("m_Price", ref product.m_Price)
            && lua.GetData("m_ItemName", ref product.m_ItemName);
        if (!complete)
        {
            return null;
        }

        // This must follow the required columns, because LoadTerms takes m_Price as the fallback
        // for m_PriceSteam.
        product.LoadTerms(lua);
        product.LoadAudience(lua);
        product.LoadLooks(lua);
        return product;
    }

    public void Join()
    {
        // Each call adds the product to its tab, so Join should run once per product. In a chain
        // tab, Add also checks the step.
        TabTemplet?.Add(this);
        // Products of the two home screen tabs may lack a tab templet; for other tab names that is
        // a fatal error.
        if (TabTemplet is null && m_TabID is not (ShopTabTemplet.HomeLevelTabName or ShopTabTemplet.HomeLimitTabName))
        {
            Log.ErrorAndExit($"[ShopItemTemplet] invalid tab id:{m_TabID} subIndex:{m_TabSubIndex} productId:{m_ProductID}");
        }

        // The condition also does the linking: an item sets MiscProductTemplet, an emoticon sets
        // EmoticonProductTemplet, and a failed lookup leads to the error. For other types both
        // stay null.
        if (
            (m_ItemType == ZVM_REWARD_TYPE.RT_MISC && (MiscProductTemplet = ZVMItemManager.GetItemMiscTempletByID(m_ItemID)) is null)
            || (m_ItemType == ZVM_REWARD_TYPE.RT_EMOTICON && (EmoticonProductTemplet = ZVMEmoticonTemplet.Find(m_ItemID)) is null)
        )
        {
            Log.ErrorAndExit($"[ShopTemplet:{m_ProductID}] m_ItemID 유효하지 않습니다. itemType:{m_ItemType} itemId:{m_ItemID}");
        }

        // A failed lookup is not reported here. ValidatePrice does that later, and only for ids
        // above 0.
        PriceTemplet = ZVMItemManager.GetItemMiscTempletByID(m_PriceItemID);
    }

    public void PostJoin() => JoinIntervalTemplet();

    /// <summary>
    /// Both names are resolved afresh on each call, so it can run again when the known intervals
    /// change. An event may use a repeating interval, a discount may not.
    /// </summary>
    public void JoinIntervalTemplet()
    {
        EventIntervalTemplet = ZVMIntervalTemplet.Named(eventIntervalId);
        if (EventIntervalTemplet == ZVMIntervalTemplet.Unuseable)
        {
            Log.ErrorAndExit("잘못된 interval id :" + eventIntervalId);
        }

        DiscountIntervalTemplet = ZVMIntervalTemplet.Named(discountIntervalId);
        if (DiscountIntervalTemplet == ZVMIntervalTemplet.Unuseable)
        {
            Log.ErrorAndExit("잘못된 interval id:" + discountIntervalId);
        }
        else if (DiscountIntervalTemplet.IsRepeatDate)
        {
            Log.ErrorAndExit($"[ShopItemTemplet:{m_ProductID}] 할인기간으로 반복 기간설정 사용 불가. id:{discountIntervalId}");
        }
    }

    void LoadTerms(ZVMLua lua)
    {
        // The results of these reads are ignored, so a missing optional column does not reject the
        // row.
        lua.GetData("m_FreeValue", ref m_FreeValue);
        lua.GetData("m_PaidValue", ref m_PaidValue);
        lua.GetData("m_BuffRewardID", ref m_BuffRewardID);
        lua.GetData("m_PurchaseEventValue", ref m_PurchaseEventValue);
        lua.GetData("m_QuantityLimit", ref m_QuantityLimit);
        lua.GetData("m_DiscountRate", ref m_DiscountRate);
        lua.GetData("m_refundMedalCount", ref m_refundMedalCount);
        // Without a column of its own the Steam price equals m_Price: a row with m_Price 500 and
        // no m_PriceSteam gets 500 for both.
        m_PriceSteam = lua.GetInt32("m_PriceSteam", m_Price);
        m_PurchaseEventType = lua.GetEnum("m_PurchaseEventType", PURCHASE_EVENT_REWARD_TYPE.NONE);
        // A row that names no condition becomes Unlimited. HasLimit is then false unless the tab
        // has reset days and decides instead.
        resetType = lua.GetEnum("m_QuantityLimitCond", SHOP_RESET_TYPE.Unlimited);
        eventIntervalId = lua.GetString("m_EventDateStrID", null);
        discountIntervalId = lua.GetString("m_DiscountDateStrID", null);
    }

    void LoadAudience(ZVMLua lua)
    {
        lua.GetData("m_bVisible", ref m_bVisible);
        lua.GetData("m_NewbieDate", ref m_NewbieDate);
        lua.GetData("m_paidAmountRequired", ref m_paidAmountRequired);
        lua.GetData("m_InstantProductLimit", ref m_InstantProductLimit);
        m_UnlockInfo = UnlockInfo.LoadFromLua(lua, nullable: true);
        m_ReturningUserType = lua.GetEnum("m_ReturningUserType", ReturningUserType.None);
        m_OpenTag = lua.GetString("m_OpenTag", null);
    }

    void LoadLooks(ZVMLua lua)
    {
        lua.GetData("m_TabSubIndex", ref m_TabSubIndex);
        lua.GetData("m_OrderList", ref m_OrderList);
        lua.GetData("m_ChainIndex", ref m_ChainIndex);
        lua.GetData("m_LimitShowIndex", ref m_LimitShowIndex);
        lua.GetData("m_bUnlockBanner", ref m_bUnlockBanner);
        lua.GetData("m_UnlockReqStrID", ref m_UnlockReqStrID);
        lua.GetData("m_MailTitle", ref m_MailTitle);
        lua.GetData("m_MailDesc", ref m_MailDesc);
        lua.GetData("m_Item_Desc", ref m_Item_Desc);
        lua.GetData("m_Item_Desc_Popup", ref m_Item_Desc_Popup);
        lua.GetData("m_CardImage", ref m_CardImage);
        lua.GetData("m_CardPrefab", ref m_CardPrefab);
        lua.GetData("m_ProfitRate", ref m_ProfitRate);
        lua.GetData("bPointExchangeSpecial", ref m_PointExchangeSpecial);
        // The set itself is handed over, not a ref to the field, so the product keeps the same set
        // object.
        lua.GetData("m_Reddot_Allow", m_hsReddotAllow);
        m_TagImage = lua.GetEnum("m_TagImage", ShopItemRibbon.None);
        m_Reddot = lua.GetEnum("m_Reddot", ShopReddotType.NONE);
    }
}
