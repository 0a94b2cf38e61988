using ClientPacket.Event;

namespace Veltrane.LocalServer;

/// <summary>Pays players for advertisements that they have watched, as often as the table allows. Who watched is the client's word.</summary>
sealed class Advertisements : Feature
{
    public Advertisements(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_AD_ITEM_REWARD_REQ>(Pay);
        Change<ZVMPacket_AD_INVENTORY_EXPAND_REQ>(Enlarge);
    }

    public override void OnNewDay(Player player, DateTime lastDay)
    {
        if (player.Peek<Watched>() is { Items.Count: > 0 })
        {
            player.State<Watched>().Items.Clear();
            Inform(player);
        }
    }

    public override void OnJoined(Player player)
    {
        if (player.Peek<Watched>() is { } watched && watched.Items.Count + watched.Rooms.Count > 0)
        {
            Inform(player);
        }
    }

    static void Inform(Player player)
    {
        var watched = player.State<Watched>();
        player.Send(new ZVMPacket_AD_INFO_NOT { itemRewardInfos = [.. watched.Items], inventoryExpandRewardInfos = [.. watched.Rooms] });
    }

    static ZVMPacket_AD_ITEM_REWARD_ACK Pay(Player player, ZVMPacket_AD_ITEM_REWARD_REQ request)
    {
        var row = ZVMADTemplet.Find(request.aditemId) ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_AD_REWARD_NOT_EXIST_TEMPLET);
        CheckOpen(player);
        RefusedException.Unless(ZVMOpenTagManager.IsOpened(row.OpenTag), ZVM_ERROR_CODE.NEC_FAIL_AD_REWARD_NOT_OPEN);
        var items = player.State<Watched>().Items;
        var info = items.Find(one => one.adItemId == row.AdItemId);
        if (info is null)
        {
            items.Add(info = new() { adItemId = row.AdItemId, remainDailyLimit = row.DayLimit });
        }

        var now = ServiceTime.Now;
        RefusedException.Unless(info.remainDailyLimit > 0, ZVM_ERROR_CODE.NEC_FAIL_AD_REWARD_NOT_EXIST_DAILY_LIMIT);
        RefusedException.Unless(
            now >= info.latestRewardTime.AddSeconds(row.WatchCoolTime),
            ZVM_ERROR_CODE.NEC_FAIL_AD_REWARD_REMAIN_WATCH_TIME
        );
        info.remainDailyLimit--;
        info.latestRewardTime = info.latestDailyTime = now;
        return new() { itemRewardInfo = info, rewardData = player.Grant(row.RewardItemType, row.RewardItemId, row.RewarditemValue) };
    }

    /// <summary>Enlarges one kind of room. An advertisement can do this only once for each kind.</summary>
    static ZVMPacket_AD_INVENTORY_EXPAND_ACK Enlarge(Player player, ZVMPacket_AD_INVENTORY_EXPAND_REQ request)
    {
        CheckOpen(player);
        var (kind, rooms) = (request.inventoryExpandType, player.State<Watched>().Rooms);
        RefusedException.Unless(!rooms.Contains(kind), ZVM_ERROR_CODE.NEC_FAIL_AD_REWARD_NOT_EXIST_DAILY_LIMIT);
        var room = InventoryRoom.Enlarge(player, kind, ZVMInventoryManager.GetAdExpandCount(kind));
        rooms.Add(kind);
        return new() { inventoryExpandType = kind, expandedCount = room };
    }

    /// <summary>Only publishers show any: whoever has signed in without one cannot have watched it.</summary>
    static void CheckOpen(Player player) =>
        RefusedException.Unless(
            ZVMADTemplet.EnableByTag && player.Peek<AccountOrigin>().Publisher != ZVM_PUBLISHER_TYPE.NPT_DEV,
            ZVM_ERROR_CODE.NEC_FAIL_AD_REWARD_NOT_OPEN
        );

    /// <summary>What advertisements have given the player: today's items, and the rooms that were enlarged for good.</summary>
    public sealed class Watched
    {
        public List<ZVMADItemRewardInfo> Items { get; set; } = [];

        public List<ZVM_INVENTORY_EXPAND_TYPE> Rooms { get; set; } = [];
    }
}
