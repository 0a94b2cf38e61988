using ClientPacket.Shop;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>A shelf of its own for each player, drawn anew every few hours or for a fee.</summary>
sealed class SupplyShop : Feature
{
    static readonly TimeSpan ShelfLife = TimeSpan.FromHours(6);
    static readonly int[] Discounts = [0, 0, 0, 0, 10, 10, 20, 30, 50];

    public SupplyShop(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_SHOP_REFRESH_REQ>(Refresh);
        Change<ZVMPacket_SHOP_RANDOM_SHOP_BUY_REQ>(Buy);
    }

    static long UtcTicks(DateTime serviceTime) => ServiceTime.ToUtcTime(serviceTime).Ticks;

    static ZVMShopRandomData ShelfOf(Player player) => player.User.m_ShopData.randomShop ??= new();

    static ZVMPacket_SHOP_REFRESH_ACK Refresh(Player player, ZVMPacket_SHOP_REFRESH_REQ request)
    {
        // A client whose clock is a moment ahead gets its new shelf a moment early.
        var (shelf, soon) = (ShelfOf(player), ServiceTime.Now.AddSeconds(10));
        // No shelf outlasts its day. So the client always asks on a new day, and hears of that day's refreshes in the reply.
        if (shelf.nextRefreshDate <= UtcTicks(DailyReset.CalcLastReset(soon)))
        {
            shelf.refreshCount = ZVMConst.RandomShop.RefreshMaxCountPerDay;
        }

        RefusedException.Unless(!request.isUseCash || shelf.refreshCount-- > 0, NEC_FAIL_LIMITED_SHOP_COUNT_FAIL);
        var left = request.isUseCash ? player.Pay(ZVMMain.IMI_QUARTZ, ZVMConst.RandomShop.RefreshCost) : null;

        if (request.isUseCash || shelf.nextRefreshDate <= UtcTicks(soon))
        {
            var drawn = ShopSupplyTemplet
                .Values.OrderBy(static _ => ZVMRandom.Range(0, int.MaxValue))
                .Take(ZVMConst.RandomShop.MaxSlotCount);
            shelf.datas = drawn
                .Index()
                .ToDictionary(static one => one.Index + 1, static one => one.Item.ToEntry(Discounts[ZVMRandom.Range(0, Discounts.Length)]));
            shelf.nextRefreshDate = Math.Min(UtcTicks(ServiceTime.Now + ShelfLife), UtcTicks(DailyReset.CalcNextReset(soon)));
        }

        return new() { randomShopData = shelf, costItemData = left };
    }

    static ZVMPacket_SHOP_RANDOM_SHOP_BUY_ACK Buy(Player player, ZVMPacket_SHOP_RANDOM_SHOP_BUY_REQ request)
    {
        var shelf = ShelfOf(player);
        var entry = shelf.datas.GetValueOrDefault(request.slotIndex) ?? throw new RefusedException(NEC_FAIL_INVALID_SHOP_ID);
        RefusedException.Unless(!entry.isBuy, NEC_FAIL_LIMITED_SHOP_COUNT_FAIL);
        RefusedException.Unless(shelf.nextRefreshDate > ServiceTime.UtcNow.Ticks, ZVE_FAIL_SHOP_NOT_EVENT_TIME);
        List<ZVMRewardInfo> goods = [Grants.Of(entry.itemType, entry.itemId, entry.itemCount)];
        Grants.CheckRoom(player.User, goods);
        player.Pay(entry.priceItemId, entry.GetPrice());
        entry.isBuy = true;
        player.Report(ZVM_MISSION_COND.SHOP_BUY);
        return new()
        {
            slotIndex = request.slotIndex,
            rewardData = player.Grant(goods),
            costItemData = player.User.m_InventoryData.GetItemMisc(entry.priceItemId) ?? new(entry.priceItemId, 0, 0),
        };
    }
}
