/*
 * Holds, for each kind of source, the largest number of entries to show when an item's drop
 * information is listed. The limits are static fields that start at 10, and two loaders overwrite
 * them from two tables of the constants script. One covers shops, raids, dives and similar
 * sources, the other the episode categories. Each loader returns whether its reads succeeded, so
 * the limits should be read after loading.
 */
namespace Veltrane.Model;

// How many entries the drop information of an item shows for each kind of source.
public static partial class ZVMCommonConst
{
    public static int DropInfoShopLimit = 10;
    public static int DropInfoWorldMapMissionLimit = 10;
    public static int DropInfoRaidLimit = 10;
    public static int DropInfoShadowPalace = 10;
    public static int DropInfoDiveLimit = 10;
    public static int DropInfoFiercePointReward = 10;
    public static int DropInfoRandomMoldBox = 10;
    public static int DropInfoUnitDismiss = 10;
    public static int DropInfoUnitExtract = 10;
    public static int DropInfoTrimDungeon = 10;
    /// <summary>
    /// From here on the limits belong to episode categories and come from the second table, through
    /// LoadEpisodeDropInfo.
    /// </summary>
    public static int DropInfoMainStreamLimit = 10;
    public static int DropInfoSupplyLimit = 10;
    public static int DropInfoDailyLimit = 10;
    public static int DropInfoSideStoryLimit = 10;
    public static int DropInfoChallengeLimit = 10;
    public static int DropInfoVeltraneCase = 10;
    public static int DropInfoFieldLimit = 10;
    public static int DropInfoEventLimit = 10;

    static bool LoadDropInfo(ZVMLua lua)
    {
        // The table stays open until the method returns. The reads in the return expression run
        // before it is closed.
        using var table = lua.OpenTable("ITEM_DROP_INFO_MAX_COUNT", "[CommonConst] loading Item Drop Info Max Count table failed.");
        // With & a failed read does not stop the ones after it, so one missing entry makes the
        // result false but the other limits are still loaded. With && they would keep their
        // defaults.
        return lua.GetData("SHOP_CASH_TEMPLET", ref DropInfoShopLimit)
            & lua.GetData("WORLDMAP_MISSION_TEMPLET", ref DropInfoWorldMapMissionLimit)
            & lua.GetData("RAID_TEMPLET", ref DropInfoRaidLimit)
            & lua.GetData("SHADOW_PALACE", ref DropInfoShadowPalace)
            & lua.GetData("DIVE_TEMPLET", ref DropInfoDiveLimit)
            & lua.GetData("FIERCE_POINT_REWARD", ref DropInfoFiercePointReward)
            & lua.GetData("RANDOM_MOLD_BOX", ref DropInfoRandomMoldBox)
            & lua.GetData("UNIT_DISMISS", ref DropInfoUnitDismiss)
            & lua.GetData("UNIT_EXTRACT", ref DropInfoUnitExtract)
            & lua.GetData("TRIM_DUNGEON", ref DropInfoTrimDungeon);
    }

    static bool LoadEpisodeDropInfo(ZVMLua lua)
    {
        using var table = lua.OpenTable(
            "ITEM_DROP_INFO_EPISODE_MAX_COUNT",
            "[CommonConst] loading Item Drop Info Episode Max Count table failed."
        );
        // The keys name episode categories and not fields, so a new category needs a field, a key
        // in the script's table and a line here.
        return lua.GetData("EC_MAINSTREAM", ref DropInfoMainStreamLimit)
            & lua.GetData("EC_SUPPLY", ref DropInfoSupplyLimit)
            & lua.GetData("EC_DAILY", ref DropInfoDailyLimit)
            & lua.GetData("EC_SIDESTORY", ref DropInfoSideStoryLimit)
            & lua.GetData("EC_CHALLENGE", ref DropInfoChallengeLimit)
            & lua.GetData("EC_VELTRANECASE", ref DropInfoVeltraneCase)
            & lua.GetData("EC_FIELD", ref DropInfoFieldLimit)
            & lua.GetData("EC_EVENT", ref DropInfoEventLimit);
    }
}
