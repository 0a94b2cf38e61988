using static Veltrane.Client.ZVCAdBase;

namespace Veltrane.Client;

/// <summary>Rewards for watching advertisements. Nothing is offered while the provider shows none.</summary>
public static partial class ZVCAdManager
{
    static List<ZVMADItemRewardInfo> itemRewardInfos = [];

    /// <summary>The expansions whose reward has been received.</summary>
    static List<ZVM_INVENTORY_EXPAND_TYPE> inventoryExpandRewardInfos = [];

    static bool IsOffered => IsOpenTagEnabled() && Instance.IsAdvertiseEnabled();

    public static void SetItemRewardInfo(List<ZVMADItemRewardInfo>? infos) => itemRewardInfos = infos ?? [];

    public static void SetInventoryExpandRewardInfo(List<ZVM_INVENTORY_EXPAND_TYPE>? types) => inventoryExpandRewardInfos = types ?? [];

    [DropsPlayer]
    public static void DoAfterLogout() => (itemRewardInfos, inventoryExpandRewardInfos) = ([], []);

    public static ZVMADItemRewardInfo? GetItemRewardInfo(int itemID) => itemRewardInfos.Find(info => info.adItemId == itemID);

    public static void UpdateItemRewardInfo(ZVMADItemRewardInfo info)
    {
        itemRewardInfos.RemoveAll(held => held.adItemId == info.adItemId);
        itemRewardInfos.Add(info);
    }

    public static void UpdateInventoryRewardInfo(ZVM_INVENTORY_EXPAND_TYPE type)
    {
        if (!InventoryRewardReceived(type))
        {
            inventoryExpandRewardInfos.Add(type);
        }
    }

    public static bool InventoryRewardReceived(ZVM_INVENTORY_EXPAND_TYPE type) => inventoryExpandRewardInfos.Contains(type);

    public static bool IsOpenTagEnabled() => ZVMADTemplet.EnableByTag;

    public static bool IsAdRewardItem(int itemID) =>
        ZVMADTemplet.Find(itemID) is { } row && ZVMOpenTagManager.IsOpened(row.OpenTag) && IsOffered;

    public static bool IsAdRewardInventory(ZVM_INVENTORY_EXPAND_TYPE type) => ZVMInventoryManager.GetAdExpandCount(type) > 0 && IsOffered;

    public static int GetAdItemRewardMaxDailyCount(int itemID) => ZVMADTemplet.Find(itemID)?.DayLimit ?? 0;

    public static int GetAdItemRewardRemainDailyCount(int itemID) =>
        GetItemRewardInfo(itemID)?.remainDailyLimit ?? GetAdItemRewardMaxDailyCount(itemID);

    public static bool AdItemRewardCoolTimeFinished(int itemID) =>
        GetItemRewardInfo(itemID) is not { } info || (info.remainDailyLimit > 0 && GetAdItemRewardCoolTime(itemID) == TimeSpan.Zero);

    public static TimeSpan GetAdItemRewardCoolTime(int itemID) =>
        GetItemRewardInfo(itemID) is not { } info ? TimeSpan.Zero
        : ZVMADTemplet.Find(itemID) is not { } row ? TimeSpan.MaxValue
        : ServerClock.TimeLeft(ServiceTime.ToUtcTime(info.latestRewardTime.AddSeconds(row.WatchCoolTime + 1)));

    public static void WatchItemRewardAd(int itemID) =>
        Watch(
            itemID switch
            {
                ZVMMain.IMI_CREDIT => AD_TYPE.CREDIT,
                ZVMMain.IMI_ZERODUZE => AD_TYPE.ZERODUZE,
                _ => null,
            },
            () => ZVCPacketSender.Send_ZVMPacket_AD_ITEM_REWARD_REQ(itemID)
        );

    public static void WatchInventoryRewardAd(ZVM_INVENTORY_EXPAND_TYPE type) =>
        Watch(
            type switch
            {
                ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP => AD_TYPE.EQUIP_INV,
                ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT => AD_TYPE.UNIT_INV,
                ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP => AD_TYPE.SHIP_INV,
                ZVM_INVENTORY_EXPAND_TYPE.NIET_OPERATOR => AD_TYPE.OPERATOR_INV,
                _ => null,
            },
            () => ZVCPacketSender.Send_ZVMPacket_AD_INVENTORY_EXPAND_REQ(type)
        );

    public static void OnAdFailedToShow(ZVC_ADMOB_ERROR_CODE resultCode, string message)
    {
        var text = ZVCStringTable.GetString(
            resultCode switch
            {
                ZVC_ADMOB_ERROR_CODE.NARC_FAILED_TO_SHOW => "SI_DP_AD_FAILED_TO_SHOW",
                ZVC_ADMOB_ERROR_CODE.NARC_FAILED_TO_LOAD => "SI_DP_AD_FAILED_TO_LOAD",
                _ => "SI_DP_ERROR",
            }
        );
        var showsCause = ZVCDefineManager.DEFINE_USE_CHEAT && Enum.IsDefined(resultCode) && !string.IsNullOrEmpty(message);
        Prompts.FailText(showsCause ? $"{text}\n{message}" : text);
    }

    static void Watch(AD_TYPE? ad, OnUserEarnedReward claim)
    {
        if (ad is { } type)
        {
            Instance.WatchRewardedAd(type, claim, OnAdFailedToShow);
        }
        else
        {
            Prompts.Tell("SI_DP_ERROR");
        }
    }
}
