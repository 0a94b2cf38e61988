using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Mixes drinks of what the player brings, and has one of them asked for each day.</summary>
sealed class Bar : Feature
{
    const int MostAtOnce = 999;

    public Bar(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_REQ>(Mix);
        Change<ZVMPacket_EVENT_BAR_GET_REWARD_REQ>(Deliver);
    }

    static DateTime Today => TimeReset.CalcLastReset(TimeResetType.Day);

    /// <summary>The veteran has some of each drink, and of the one that is asked for on a Monday too few. The hoarder is done for today.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie || Running(player) is not { } bar)
        {
            return;
        }

        if (sample == SamplePlayer.Hoarder)
        {
            DayOf(player, bar).Deliveries = Asked(bar)?.DeliveryLimitValue ?? 0;
            return;
        }

        var inventory = player.User.m_InventoryData;
        foreach (var (index, drink) in Menu(bar).Index())
        {
            int[] left = [3, 1, 5, 2, 0, 4];
            inventory.RemoveItemMisc(drink.RewardItemId, inventory.GetCountMiscItem(drink.RewardItemId) - left[index % left.Length]);
        }
    }

    public override void OnNewDay(Player player, DateTime lastDay) => TellDay(player);

    public override void OnJoined(Player player) => TellDay(player);

    static ZVMEventTabTemplet? Running(Player player) => player.Events(ZVM_EVENT_TYPE.BAR).FirstOrDefault();

    static List<ZVMEventBarTemplet> Menu(ZVMEventTabTemplet bar) =>
        [.. ZVMEventBarTemplet.Values.Where(drink => drink.EventID == bar.m_EventID)];

    /// <summary>By the weekday, for regulars. Saturday takes one from the middle of a menu that is too short for the week.</summary>
    static ZVMEventBarTemplet? Asked(ZVMEventTabTemplet bar)
    {
        var (menu, weekday) = (Menu(bar), Today.DayOfWeek);
        return menu.Count == 0 ? null
            : weekday == DayOfWeek.Saturday ? menu[menu.Count / 2]
            : menu[(int)weekday % menu.Count];
    }

    static BarDay DayOf(Player player, ZVMEventTabTemplet bar)
    {
        var day = player.State<BarBook>().Of(bar);
        if (day.Start < Today)
        {
            (day.Start, day.Deliveries) = (Today, 0);
        }

        return day;
    }

    static void TellDay(Player player)
    {
        if (Running(player) is { } bar && Asked(bar) is { } drink)
        {
            player.Send(
                new ZVMPacket_EVENT_BAR_DAILY_INFO_NOT
                {
                    dailyCocktailItemId = drink.RewardItemId,
                    remainDeliveryLimitValue = drink.DeliveryLimitValue - DayOf(player, bar).Deliveries,
                }
            );
        }
    }

    static (ZVMEventBarTemplet Drink, ZVMEventTabTemplet Bar) Ordered(Player player, int itemId)
    {
        var drink = ZVMEventBarTemplet.Find(itemId) ?? throw new RefusedException(NEC_FAIL_EVENT_BAR_TEMPLET_NOT_EXIST);
        return (drink, player.RunningEvent(drink.EventID, ZVM_EVENT_TYPE.BAR));
    }

    static ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_ACK Mix(Player player, ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_REQ request)
    {
        var (drink, _) = Ordered(player, request.cocktailItemId);
        RefusedException.Unless(request.count is > 0 and <= MostAtOnce, NEC_FAIL_INVALID_REQUEST);
        return new()
        {
            costItems = player.Pay([
                (drink.MaterialItemId01, (long)drink.MaterialItemValue01 * request.count),
                (drink.MaterialItemId02, (long)drink.MaterialItemValue02 * request.count),
            ]),
            rewardData = player.Grant(ZVM_REWARD_TYPE.RT_MISC, drink.RewardItemId, request.count),
        };
    }

    static ZVMPacket_EVENT_BAR_GET_REWARD_ACK Deliver(Player player, ZVMPacket_EVENT_BAR_GET_REWARD_REQ request)
    {
        var (drink, bar) = Ordered(player, request.cocktailItemId);
        RefusedException.Unless(drink == Asked(bar), NEC_FAIL_EVENT_BAR_NO_DAILY_COCKTAIL);
        var day = DayOf(player, bar);
        RefusedException.Unless(day.Deliveries < drink.DeliveryLimitValue, NEC_FAIL_EVENT_BAR_DAILY_REWARD_END);
        var left = player.Pay(drink.RewardItemId, drink.DeliveryValue);
        day.Deliveries++;
        return new()
        {
            costItems = [left],
            rewardData = player.Grant(ZVM_REWARD_TYPE.RT_MISC, drink.DeliveryRewardItemId, drink.DeliveryRewardValue),
            remainDeliveryLimitValue = drink.DeliveryLimitValue - day.Deliveries,
        };
    }
}
