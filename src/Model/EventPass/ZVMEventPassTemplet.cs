namespace Veltrane.Model;

/// <summary>A season pass. The player's levels in it count for as long as its interval lasts.</summary>
public sealed partial class ZVMEventPassTemplet : IZVMTempletEx
{
    public int EventPassId;
    public string EventPassTitleStrId = "";

    /// <summary>The reward that the season is shown with.</summary>
    public ZVM_REWARD_TYPE EventPassMainRewardType;

    public int EventPassMainReward;
    public ZVMEventPassCoreProductTemplet CorePassProduct = new();
    public ZVMEventPassCorePlusProductTemplet CorePassPlusPrdouct = new();
    public int PassMaxLevel;

    /// <summary>The experience that each level takes.</summary>
    public int PassLevelUpExp;

    public int PassRewardGroupId;
    public int DailyMissionGroupId;
    public int DailyMissionMaxSlot;
    public int DailyMissionClearCount;
    public int DailyMissionClearRewardExp;
    public int WeeklyMissionGroupId;
    public int WeeklyMissionMaxSlot;
    public int WeeklyMissionClearCount;
    public int WeeklyMissionClearRewardExp;

    /// <summary>The price of one level.</summary>
    public int PassLevelUpMiscId;

    public int PassLevelUpMiscCount;

    /// <summary>A factor, whatever its name says: 0.5 takes half the worth of the included levels off the price.</summary>
    public float CorePassDiscountPercent;

    public ZVM_SHORTCUT_TYPE m_ShortCutType;
    public string m_ShortCut = "";
    public string m_OpenTag = "";
    string dateStrId = "";

    public int Key => EventPassId;

    public int PassMaxExp => PassLevelUpExp * (PassMaxLevel - 1);

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    /// <summary>Looked up each time: a client has the intervals only from its sign-in on.</summary>
    public ZVMIntervalTemplet IntervalTemplet => ZVMIntervalTemplet.Find(dateStrId) ?? ZVMIntervalTemplet.Unuseable;

    /// <summary>Both in service time.</summary>
    public DateTime EventPassStartDate => IntervalTemplet.GetStartDate();

    public DateTime EventPassEndDate => IntervalTemplet.GetEndDate();

    public static ZVMEventPassTemplet? Find(int key) => ZVMTempletContainer<ZVMEventPassTemplet>.Find(key);

    /// <summary>The first that has not ended, even if it is still to come. Times are service times here and below.</summary>
    public static ZVMEventPassTemplet? GetCurrentTemplet(DateTime current) =>
        ZVMTempletContainer<ZVMEventPassTemplet>.Find(pass => pass.EventPassEndDate > current);

    public static ZVMEventPassTemplet? GetPervTemplet(int eventPassId) =>
        ZVMTempletContainer<ZVMEventPassTemplet>.Values.LastOrDefault(pass => pass.EventPassId < eventPassId);

    public bool IsSeasonOut(DateTime current) => !EnableByTag || current < EventPassStartDate || current > EventPassEndDate;

    /// <summary>From 1. Weeks turn on Mondays, with the daily reset.</summary>
    public int GetWeekSinceEventStart(DateTime current) =>
        current <= EventPassStartDate ? 1 : ((MondayOf(current) - MondayOf(EventPassStartDate)).Days / 7) + 1;

    public int GetCorePassPriceDiscounted(int priceCount)
    {
        if (CorePassDiscountPercent <= 0 || PassLevelUpExp <= 0)
        {
            return priceCount;
        }

        var worthOfLevels = PassLevelUpMiscCount * (CorePassPlusPrdouct.PassExp / PassLevelUpExp);
        return Math.Max(0, priceCount - (int)(CorePassDiscountPercent * worthOfLevels));
    }

    /// <summary>Goes beyond the last level, unlike <see cref="GetLevel"/>.</summary>
    public int ConvertLevel(int totalExp) => PassLevelUpExp <= 0 ? 1 : (totalExp / PassLevelUpExp) + 1;

    /// <summary>The first level needs no experience.</summary>
    public int GetLevel(int totalExp) => Math.Min(PassMaxLevel, ConvertLevel(totalExp));

    /// <summary>How far the player is to the next level, from 0 to 1; full at the last one.</summary>
    public float GetLevelProgress(int totalExp) =>
        PassLevelUpExp <= 0 || GetLevel(totalExp) >= PassMaxLevel ? 1 : (float)(totalExp % PassLevelUpExp) / PassLevelUpExp;

    static DateTime MondayOf(DateTime time)
    {
        var day = DailyReset.GetDateExpression(time);
        return day.AddDays(-(((int)day.DayOfWeek + 6) % 7));
    }
}
