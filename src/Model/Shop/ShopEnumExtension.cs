namespace Veltrane.Model;

public static class ShopEnumExtension
{
    /// <summary>0 for what is no subscription.</summary>
    public static int ToSucscriptionDays(this PURCHASE_EVENT_REWARD_TYPE type) =>
        type switch
        {
            PURCHASE_EVENT_REWARD_TYPE.SUBSCRIBE_7_DAYS => 7,
            PURCHASE_EVENT_REWARD_TYPE.SUBSCRIBE_10_DAYS => 10,
            PURCHASE_EVENT_REWARD_TYPE.SUBSCRIBE_15_DAYS => 15,
            PURCHASE_EVENT_REWARD_TYPE.SUBSCRIBE_18_DAYS => 18,
            PURCHASE_EVENT_REWARD_TYPE.SUBSCRIBE_30_DAYS => 30,
            _ => 0,
        };

    /// <summary>False for a reset that names no day of the week.</summary>
    public static bool ToDayOfWeek(this SHOP_RESET_TYPE type, out DayOfWeek dayOfWeek)
    {
        var namesDay = type is >= SHOP_RESET_TYPE.WEEK_SUN and <= SHOP_RESET_TYPE.WEEK_SAT;
        dayOfWeek = namesDay ? (DayOfWeek)(type - SHOP_RESET_TYPE.WEEK_SUN) : DayOfWeek.Sunday;
        return namesDay;
    }

    /// <summary>Only two currencies keep what was paid for apart from what was free.</summary>
    internal static bool CanBePaid(this ZVM_REWARD_TYPE type, int id) =>
        type != ZVM_REWARD_TYPE.RT_MISC || id is ZVMMain.IMI_QUARTZ or ZVMMain.IMI_PACKAGE_MEDAL;
}
