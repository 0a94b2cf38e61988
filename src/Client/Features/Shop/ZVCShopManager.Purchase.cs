/*
 * Leads a purchase from the button to the server request. OnBtnProductBuy checks the product and
 * opens a popup, which calls back into TryProductBuy; that checks stock, price and funds again,
 * may ask a question, and lets BuyProductInternal send the request. Supply shop entries take a
 * shorter path through OpenSupplyEntry and TrySupplyProductBuy, and are addressed by index. A
 * buy-all also keeps shared state: SetBundleItemIds must run before the replies come in, and each
 * reply then takes one product out until the collected rewards are shown.
 */
using ClientPacket.Shop;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// From a buy button to the request.
public static partial class ZVCShopManager
{
    /// <summary>With fewer days of sale left, a consumer package may be hard to finish.</summary>
    const int ConsumerWarningDays = 5;

    /// <summary>
    /// Size of the running buy-all as it was at the start, and 0 when none is running. It does not
    /// fall with each reply.
    /// </summary>
    static int m_totalBundleCount;
    /// <summary>
    /// Products of the buy-all whose reply is still awaited.
    /// </summary>
    static HashSet<int> m_lstBundleItemIds = [];
    static List<ZVMRewardData> m_lstBundleItemReward = [];

    /// <summary>Opens the popup that suits the product. The caller shows a refusal.</summary>
    /// <param name="ProductID">For the supply shop, the entry's index.</param>
    public static ZVM_ERROR_CODE OnBtnProductBuy(int ProductID, bool bSupply = false)
    {
        if (bSupply)
        {
            return OpenSupplyEntry(ProductID);
        }

        if (ShopItemTemplet.Find(ProductID) is not { } product)
        {
            return NEC_FAIL_INVALID_SHOP_ID;
        }

        // A super user skips the purchase rules here, but TryProductBuy still checks stock and
        // funds.
        var answer = User?.IsSuperUser() == true ? NEC_OK : CanBuyFixShop(User, product);
        // The time of looking is stored only when the purchase may go ahead, so a refused click
        // leaves the red dot as it was.
        if (answer == NEC_OK)
        {
            OpenConfirmation(product);
            SetLastCheckedUTCTime(product);
        }

        return answer;
    }

    /// <summary>Tells the player what <see cref="OnBtnProductBuy"/> has answered, unless that was yes.</summary>
    public static void SayRefusal(ZVM_ERROR_CODE answer)
    {
        // These two answers have texts of their own; the others are shown by their code.
        if (answer is ZVE_FAIL_SHOP_INVALID_CHAIN_TAB or NEC_FAIL_LIMITED_SHOP_COUNT_FAIL)
        {
            ZVCPopupMessageManager.AddPopupMessage(
                ZVCStringTable.GetString(answer == ZVE_FAIL_SHOP_INVALID_CHAIN_TAB ? "SI_DP_SHOP_CHAIN_LOCKED" : "SI_PF_SHOP_SOLD_OUT")
            );
        }
        else if (answer != NEC_OK)
        {
            ZVCPopupMessageManager.AddPopupMessage(answer);
        }
    }

    /// <summary>Called by the confirmation popups.</summary>
    public static void TryProductBuy(int ProductID, int ProductCount = 1, List<int>? lstSelection = null)
    {
        if (User is not { } user || ShopItemTemplet.Find(ProductID) is not { } product)
        {
            return;
        }

        // Only 0 means sold out; -1 stands for no limit and passes.
        if (GetBuyCountLeft(ProductID) == 0)
        {
            Prompts.Tell("SI_PF_SHOP_SOLD_OUT");
        }
        else if (ProductCount < 1 || user.m_ShopData.GetRealPrice(product, ProductCount) < 0)
        {
            // A negative total price is refused with the same message as a count below 1, before
            // funds are compared.
            ZVCPopupOKCancel.OpenOKBox(NEC_FAIL_INVALID_ITEM_COUNT);
        }
        else if (!user.HaveEnoughResourceToBuy(product, ProductCount))
        {
            // The popup is given the full price, not the missing part.
            OpenItemLackPopup(product.m_PriceItemID, user.m_ShopData.GetRealPrice(product, ProductCount));
        }
        else if (product.m_ItemType == ZVM_REWARD_TYPE.RT_SKIN && ZVMSkinManager.GetSkinTemplet(product.m_ItemID) is null)
        {
            ZVCPopupOKCancel.OpenOKBox(NEC_FAIL_INVALID_SKIN_ITEM_ID);
        }
        else if (WarningOf(user, product) is { } warning)
        {
            // Agreeing sends the request directly, without going through the checks above again.
            Prompts.AskText(warning, () => BuyProductInternal(ProductID, ProductCount, lstSelection));
        }
        else
        {
            BuyProductInternal(ProductID, ProductCount, lstSelection);
        }
    }

    /// <summary>
    /// An unknown product or an in-app product sends nothing.
    /// </summary>
    public static void BuyProductInternal(int ProductID, int ProductCount, List<int>? lstSelection = null)
    {
        if (ShopItemTemplet.Find(ProductID) is { IsInAppProduct: false })
        {
            ZVCPacketSender.Send_ZVMPacket_SHOP_FIX_SHOP_BUY_REQ(ProductID, ProductCount, lstSelection);
        }
    }

    public static void TrySupplyProductBuy(int index)
    {
        // Looked up again, because this runs from the popup's callback and the entry may have gone
        // since it opened.
        if (SupplyEntry(index) is not { } entry)
        {
            return;
        }

        // SupplyEntry reads through User, so an entry that was found implies a signed-in user.
        if (User!.CheckPrice(entry.GetPrice(), entry.priceItemId))
        {
            ZVCPacketSender.Send_ZVMPacket_SHOP_RANDOM_SHOP_BUY_REQ(index);
        }
        else
        {
            OpenItemLackPopup(entry.priceItemId, entry.GetPrice());
        }
    }

    /// <summary>For any cost that cannot be paid: offers what sells the item, or else says where it comes from.</summary>
    public static void OpenItemLackPopup(int itemID, int itemCnt)
    {
        var offers = RecommendedFor(itemID);
        // One recommended product that is shown and not sold out is enough to make an offer
        // instead of the plain notice.
        if (!offers.Exists(static id => CanExhibitItem(ShopItemTemplet.Find(id)) && GetBuyCountLeft(id) != 0))
        {
            ZVCPopupItemLack.Instance?.OpenItemMiscLackPopup(itemID, itemCnt);
        }
        else if (offers is [var only])
        {
            // This counts all recommended products, on sale or not. A single one opens its own
            // purchase; with two listed and one on sale, the shortcut popup opens.
            OnBtnProductBuy(only);
        }
        else
        {
            ZVCPopupShopBuyShortcut.Open(itemID);
        }
    }

    /// <summary>Starts a buy-all: the rewards of these products are shown together, when the last has come.</summary>
    public static void SetBundleItemIds(HashSet<int> lstBundleItemIds) =>
        (m_totalBundleCount, m_lstBundleItemIds, m_lstBundleItemReward) = (lstBundleItemIds.Count, [.. lstBundleItemIds], []);

    /// <param name="rewardData">Null for a purchase that was refused, and for goods that are in the mail.</param>
    public static void RemoveBundleItemId(int bundleItemId, ZVMRewardData? rewardData)
    {
        // A reward is collected only if its product was still awaited, so a second reply for the
        // same id adds nothing.
        if (m_lstBundleItemIds.Remove(bundleItemId) && rewardData is not null)
        {
            m_lstBundleItemReward.Add(rewardData);
        }

        // With products 11, 12 and 13 and 12 refused, the box opens after the third reply with two
        // rewards. The total is cleared first, so the buy-all already counts as over when the box
        // opens.
        if (m_lstBundleItemIds.Count == 0)
        {
            m_totalBundleCount = 0;
            ZVCUIResult.Instance?.OpenBoxGain(m_lstBundleItemReward, ZVCUtilString.GET_STRING_SHOP_BUY_ALL_TITLE);
        }
    }

    /// <summary>A refusal need not name its product; replies come in the order of the requests.</summary>
    public static void OnBundleItemRefused()
    {
        // While the total is above 0 at least one id is still awaited. Taking one out without a
        // reward lets the buy-all finish despite the refusal.
        if (m_totalBundleCount > 0)
        {
            RemoveBundleItemId(m_lstBundleItemIds.FirstOrDefault(), null);
        }
    }

    public static int GetBundleCount() => m_totalBundleCount;

    static List<int> RecommendedFor(int itemID) => ZVMItemMiscTemplet.Find(itemID)?.m_lstRecommandProductItemIfNotEnough ?? [];

    /// <summary>
    /// Null when nobody is signed in, when there is no supply shop, or when the index is unknown.
    /// </summary>
    static ZVMShopRandomListData? SupplyEntry(int index) => User?.m_ShopData.randomShop?.datas.GetValueOrDefault(index);

    static ZVM_ERROR_CODE OpenSupplyEntry(int index)
    {
        if (SupplyEntry(index) is not { } entry)
        {
            Log.Error("invalid index " + index);
            return NEC_FAIL_INVALID_SHOP_ID;
        }

        // An entry can be bought once; afterwards it gives the same answer as a product at its
        // limit.
        if (entry.isBuy)
        {
            return NEC_FAIL_LIMITED_SHOP_COUNT_FAIL;
        }

        ZVCPopupItemBox.Instance?.Open(entry, showDropInfo: false, () => TrySupplyProductBuy(index));
        return NEC_OK;
    }

    static void OpenConfirmation(ShopItemTemplet product)
    {
        // A product that pays over time is switched on as null, which matches none of the patterns
        // and so lands in the default: even a package of that kind gets the plain confirmation.
        switch (product.PaysOverTime ? null : product)
        {
            case { MiscProductTemplet.IsPackageItem: true }:
                ZVCPopupShopPackageConfirm.Instance?.Open(product, TryProductBuy);
                break;
            case { MiscProductTemplet.IsCustomPackageItem: true }:
                ZVCPopupShopCustomPackage.Instance?.Open(product, TryProductBuy);
                break;
            // A misc product without its item templet is logged and opens no popup. The case must
            // stay ahead of the default, which would open one.
            case { m_ItemType: ZVM_REWARD_TYPE.RT_MISC, MiscProductTemplet: null }:
                Log.Error($"ZVMItemMiscTemplet is null - {product.m_ItemID}");
                break;
            case { m_ItemType: ZVM_REWARD_TYPE.RT_SKIN }:
                ZVCUIShopSkinPopup.Instance?.OpenForShop(product);
                break;
            case { m_ItemType: ZVM_REWARD_TYPE.RT_EMOTICON }:
                ZVCPopupItemBox.Instance?.Open(product, Confirm);
                break;
            default:
                Confirm();
                break;
        }

        void Confirm() => ZVCPopupShopBuyConfirm.Instance?.Open(product, TryProductBuy);
    }

    /// <summary>
    /// Null means that no question is needed. A consumer package ending on the 20th warns from the
    /// 15th on, unless the player already has data for it; a skin warns when its unit, rearmed
    /// forms included, is not owned.
    /// </summary>
    static string? WarningOf(ZVMUserData user, ShopItemTemplet product) =>
        product switch
        {
            { m_PurchaseEventType: PURCHASE_EVENT_REWARD_TYPE.CONSUMER_PACKAGE, HasDateLimit: true }
                when !user.GetConsumerPackageData(product.m_ProductID, out _)
                    && ZVCSynchronizedTime.IsFinished(product.EventDateEndUtc.AddDays(-ConsumerWarningDays)) => ZVCStringTable.GetString(
                "SI_DP_SHOP_PURCHASE_WARNING",
                ZVCUtilString.GetRemainTimeString(product.EventDateEndUtc, 1)
            ),
            { m_ItemType: ZVM_REWARD_TYPE.RT_SKIN }
                when ZVMSkinManager.GetSkinTemplet(product.m_ItemID) is { } skin
                    && !user.m_ArmyData.HaveUnit(skin.m_SkinEquipUnitID, bIncludeRearm: true) => ZVCStringTable.GetString(
                "SI_PF_SHOP_SKIN_NO_UNIT_NOTICE"
            ),
            _ => null,
        };
}
