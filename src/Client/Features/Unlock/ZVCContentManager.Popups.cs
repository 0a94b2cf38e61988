namespace Veltrane.Client;

// The popups of what has opened come one after the other, when a screen has time for them.
public static partial class ZVCContentManager
{
    public delegate void OnClose();

    /// <summary>Contents that have opened, and of which the player has not been told yet.</summary>
    static readonly Dictionary<int, ZVCUnlockableContent> m_dicUnlockedContent = [];
    static readonly Queue<ZVCUnlockableContent> m_qUnlockedContent = new();
    static OnClose? dOnClose;
    static bool m_bPopupOpened;

    public static bool HasUnlockedContent(params STAGE_UNLOCK_REQ_TYPE[] aUnlockReq) =>
        m_dicUnlockedContent.Values.Any(content => IsOneOf(content, aUnlockReq));

    /// <summary>Tells of all that waits, or of what waited for one of these. While a row of popups runs, nothing more is added to it.</summary>
    public static void ShowContentUnlockPopup(OnClose? onClose, params STAGE_UNLOCK_REQ_TYPE[] aReqType)
    {
        if (m_bPopupOpened || m_dicUnlockedContent.Count == 0)
        {
            onClose?.Invoke();
            return;
        }

        (dOnClose, m_bPopupOpened) = (onClose, true);
        var told = m_dicUnlockedContent
            .Values.Where(content => IsOneOf(content, aReqType))
            .OrderBy(static content => content.m_eContentsType)
            .ThenBy(static content => content.m_ContentsValue)
            .ToList();
        foreach (var content in told)
        {
            m_dicUnlockedContent.Remove(content.m_Code);
            m_qUnlockedContent.Enqueue(content);
        }

        OnCloseContentUnlockPopup();
    }

    public static void OnCloseContentUnlockPopup()
    {
        if (m_qUnlockedContent.TryDequeue(out var content))
        {
            ContentUnlockPopupProcess(content);
            return;
        }

        m_bPopupOpened = false;
        var onClose = dOnClose;
        dOnClose = null;
        onClose?.Invoke();
    }

    static void ContentUnlockPopupProcess(ZVCUnlockableContent content)
    {
        RemoveUnlockedContent(content.m_eContentsType, content.m_ContentsValue, bRemoveKey: false);
        if (content.m_eContentsType == ContentsType.MARKET_REVIEW_REQUEST)
        {
            AskForReview(content);
            return;
        }

        if (content.m_eContentsType == ContentsType.SHOP_ITEM_POPUP)
        {
            ZVCPopupShopBannerNotice.Open(content.m_ContentsValue, OnCloseContentUnlockPopup);
            return;
        }

        ZVCPopupContentUnlock.Instance?.Open(content, OnCloseContentUnlockPopup);
    }

    static void AskForReview(ZVCUnlockableContent content)
    {
        if (ZVCPublisherModule.Marketing.MarketReviewEnabled())
        {
            Log.Info("MarketReview Enabled. Try review popup...");
            ZVCPublisherModule.Marketing.OpenMarketReviewPopup(MakeReviewDescription(content), OnCloseContentUnlockPopup);
        }
        else
        {
            Log.Info("MarketReview Disabled!");
            OnCloseContentUnlockPopup();
        }
    }

    /// <summary>For the store's statistics: the platform's letter and the condition, such as A12@30.</summary>
    static string MakeReviewDescription(ZVCUnlockableContent content)
    {
        var (type, value, text, _) = content.m_UnlockInfo;
        var platform =
            OperatingSystem.IsAndroid() ? "A"
            : OperatingSystem.IsMacOS() || OperatingSystem.IsIOS() || OperatingSystem.IsTvOS() ? "I"
            : "";
        return $"{platform}{(int)type}{(text.Length > 0 ? $"@{text}" : "")}{(value != 0 ? $"@{value}" : "")}";
    }

    /// <summary>The server's list of products has changed, whether the banner is shown or not.</summary>
    static bool IsAnnounced(ShopItemTemplet? product)
    {
        ZVCShopManager.SetReserveRefreshShop();
        return product is { m_bUnlockBanner: true } && ZVCShopManager.CanBuy(product);
    }

    static bool UnlockPopupProcessRequired(ZVCUnlockableContent content) =>
        content.m_eContentsType == ContentsType.MARKET_REVIEW_REQUEST
        || (content.m_eContentsType == ContentsType.SHOP_ITEM_POPUP && IsAnnounced(ShopItemTemplet.Find(content.m_ContentsValue)))
        || content.m_PopupImageName.Length > 0;

    static bool IsOneOf(ZVCUnlockableContent content, STAGE_UNLOCK_REQ_TYPE[] types) =>
        types.Length == 0 || types.Contains(content.m_UnlockInfo.eReqType);
}
