namespace Veltrane.Model;

/// <summary>One product of the shop: what it gives and costs, where it is shown, and to whom, when and how often it is sold.</summary>
public sealed partial class ShopItemTemplet : IZVMTempletEx
{
    public int m_ProductID;
    public string m_TabID = "";
    public int m_TabSubIndex;
    public int m_OrderList;

    /// <summary>Its step in a chain tab, 1 to 3; 0 elsewhere.</summary>
    public int m_ChainIndex;

    public bool m_bEnabled;
    public bool m_bVisible = true;
    public string? m_OpenTag;

    public ZVM_REWARD_TYPE m_ItemType;
    public int m_ItemID;
    public int m_FreeValue;
    public int m_PaidValue;

    /// <summary>A company buff that comes with it.</summary>
    public int m_BuffRewardID;

    /// <summary>0 for a product that is bought with money.</summary>
    public int m_PriceItemID;

    public int m_Price;
    public int m_PriceSteam;
    public int m_refundMedalCount;

    /// <summary>Percent.</summary>
    public float m_DiscountRate;

    /// <summary>Value for money in percent, as the card shows it.</summary>
    public int m_ProfitRate;

    public string? discountIntervalId;
    public string? eventIntervalId;
    public PURCHASE_EVENT_REWARD_TYPE m_PurchaseEventType = PURCHASE_EVENT_REWARD_TYPE.NONE;

    /// <summary>The quantity of a first purchase, or the id of a package, by the event's type.</summary>
    public int m_PurchaseEventValue;

    public SHOP_RESET_TYPE resetType;

    /// <summary>What one player may buy, in each period if the count starts again.</summary>
    public int m_QuantityLimit;

    /// <summary>Above 0 for limited items, the higher first.</summary>
    public int m_LimitShowIndex;

    public UnlockInfo m_UnlockInfo = new(STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED, 0);

    /// <summary>It is announced when it comes into stock.</summary>
    public bool m_bUnlockBanner;

    /// <summary>It is offered for so many days after the account was made.</summary>
    public int m_NewbieDate;

    /// <summary>It is offered for so many minutes after it was unlocked.</summary>
    public int m_InstantProductLimit;

    /// <summary>What the player must have spent before.</summary>
    public double m_paidAmountRequired;

    public ReturningUserType m_ReturningUserType;

    // Text keys and pictures; empty for none.
    public string m_ItemName = "";
    public string m_Item_Desc = "";
    public string m_Item_Desc_Popup = "";
    public string m_UnlockReqStrID = "";
    public string m_MailTitle = "";
    public string m_MailDesc = "";
    public string m_CardImage = "";
    public string m_CardPrefab = "";
    public ShopItemRibbon m_TagImage;

    public ShopReddotType m_Reddot;

    /// <summary>The countries in which the red dot is shown; empty for all.</summary>
    public HashSet<string> m_hsReddotAllow = [];

    public bool m_PointExchangeSpecial;

    public int Key => m_ProductID;

    /// <summary>Always open until the server has told its intervals.</summary>
    public ZVMIntervalTemplet EventIntervalTemplet { get; private set; } = ZVMIntervalTemplet.Invalid;

    /// <inheritdoc cref="EventIntervalTemplet"/>
    public ZVMIntervalTemplet DiscountIntervalTemplet { get; private set; } = ZVMIntervalTemplet.Invalid;

    /// <summary>What it gives, if that is an item.</summary>
    public ZVMItemMiscTemplet? MiscProductTemplet { get; private set; }

    public ZVMEmoticonTemplet? EmoticonProductTemplet { get; private set; }

    public ZVMItemMiscTemplet? PriceTemplet { get; private set; }

    /// <summary>The offers of the home screen may have none.</summary>
    public ShopTabTemplet? TabTemplet => field ??= ShopTabTemplet.Find(m_TabID, m_TabSubIndex);

    public static ShopItemTemplet? Find(int key) => ZVMTempletContainer<ShopItemTemplet>.Find(key);
}
