using static Veltrane.Model.ZVM_CITY_BUILDING_STAT;

namespace Veltrane.Model;

/// <summary>What a city's buildings do for those who fight a raid near it. Others' raids are fought without a city.</summary>
public static class RaidSupport
{
    public static int LevelIn(ZVMWorldMapCityData? city) =>
        city is null ? 1 : Math.Clamp((int)city.CalcBuildStat(CBS_RAID_DEFENCE_LEVEL, 1), 1, ZVMConst.Raid.MAX_RAID_BUFF_LEVEL);

    public static int CostIn(ZVMWorldMapCityData? city, int cost) =>
        city is null ? cost : cost - Math.Min(cost, (int)city.CalcBuildStat(CBS_RAID_DEFENCE_COST_REDUCE_RATE, cost));
}
