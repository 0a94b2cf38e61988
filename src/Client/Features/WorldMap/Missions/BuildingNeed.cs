/*
 * Turns the conditions in a building's level row into sentences, each with a flag for whether the
 * city meets it. A zero in the row means that the condition is not asked, so a row without
 * conditions yields nothing. The order is fixed: city level, required building, dive, excluded
 * building. The sequence is lazy, so the city is examined when the caller enumerates it, not when
 * Of is called.
 */
using LevelTemplet = Veltrane.Model.ZVMWorldMapBuildingTemplet.LevelTemplet;

namespace Veltrane.Client;

/// <summary>Something that a building asks of its city, in words. Prices are told elsewhere.</summary>
/// <param name="Text">Empty where the tables lack what is asked for.</param>
readonly record struct BuildingNeed(string Text, bool IsMet)
{
    /// <param name="isBrief">For a list of many buildings.</param>
    public static IEnumerable<BuildingNeed> Of(ZVMWorldMapCityData city, LevelTemplet row, bool isBrief)
    {
        if (row.reqCityLevel > 0)
        {
            yield return new(
                ZVCStringTable.GetString("SI_DP_WORLDMAP_BUILDING_REQ_CITY_LEVEL_ONE_PARAM", row.reqCityLevel),
                city.level >= row.reqCityLevel
            );
        }

        if (row.reqBuildingID != 0)
        {
            // A building that does not stand gives null, and comparing null with a number is
            // false. If level 3 is required, a missing building and one at level 2 both fail,
            // while level 3 passes.
            var isThere = city.GetBuildingData(row.reqBuildingID)?.level >= row.reqBuildingLevel;
            // In a brief list the level is left out when it is 1 or less, since a building that
            // stands at level 1 already meets it.
            yield return new(NameOfRequired(row, isBrief && row.reqBuildingLevel <= 1), isThere);
        }

        if (row.reqClearDiveId != 0)
        {
            // A dive that the tables lack yields an empty text and counts as unmet, so callers
            // have to filter out the empty text themselves.
            var dive = ZVMDiveTemplet.Find(row.reqClearDiveId);
            yield return new(
                dive is null ? "" : ZVCStringTable.GetString("SI_DP_WORLDMAP_BUILDING_REQ_BUILD_DIVE_CLEAR_ONE_PARAM", dive.IndexID),
                dive is not null && ZVCScenManager.CurrentUserData()?.CheckDiveHistory(row.reqClearDiveId) == true
            );
        }

        if (row.notBuildingTogether != 0)
        {
            // The rival is looked up at level 1 only for its name. The need is met as long as the
            // city has no such building, at whatever level.
            var rival = ZVMWorldMapManager.GetCityBuildingTemplet(row.notBuildingTogether, 1)?.GetName() ?? "";
            yield return new(
                isBrief
                    ? ZVCStringTable.GetString("SI_DP_WORLDMAP_NOT_BUILDING_TOGETHER", rival)
                    : ZVCStringTable.GetString("SI_DP_WORLDMAP_BUILDING_NOT_BUILDING_ONE_PARAM", rival),
                city.GetBuildingData(row.notBuildingTogether) is null
            );
        }
    }

    static string NameOfRequired(LevelTemplet row, bool withoutLevel)
    {
        if (ZVMWorldMapManager.GetCityBuildingTemplet(row.reqBuildingID, row.reqBuildingLevel) is not { } required)
        {
            // The empty text gives the player no hint of the gap, so the log entry is the only
            // trace of it.
            Log.Error("Required Building Not Found!!");
            return "";
        }

        return withoutLevel
            ? ZVCStringTable.GetString("SI_DP_WORLDMAP_BUILDING_REQ_BUILDING_ONE_PARAM", required.GetName())
            : ZVCStringTable.GetString("SI_DP_WORLDMAP_BUILDING_REQ_BUILD_TWO_PARAM", required.GetName(), required.level);
    }
}
