/*
 * Turns the text keys and asset names held in the templets of cities, missions and buildings into
 * text and sprites, as extension methods. The text methods pass the key to the string table on
 * every call, so no text is stored here. The picture methods can give null, and the caller decides
 * what to show then. GetCreditCost adds up a building's credit entries and passes over other
 * items: 300 and 200 credits give 500, and no credit entry gives 0.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

public static class WorldMapTexts
{
    public static string GetName(this ZVMWorldMapCityTemplet city) => GetString(city.m_Name);

    public static string GetNameEng(this ZVMWorldMapCityTemplet city) => GetString(city.m_NameEng);

    public static string GetTitle(this ZVMWorldMapCityTemplet city) => GetString(city.m_Title);

    public static string GetDesc(this ZVMWorldMapCityTemplet city) => GetString(city.m_Description);

    /// <summary>
    /// The sprite is named after the city's m_StrID, so a new city needs a picture of that name in
    /// this bundle.
    /// </summary>
    public static Sprite? GetPicture(this ZVMWorldMapCityTemplet city) =>
        ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_ui_zvm_ui_world_map_renewal_texture", city.m_StrID);

    public static string GetMissionName(this ZVMWorldMapMissionTemplet mission) => GetString(mission.m_MissionName);

    public static Sprite? GetPicture(this ZVMWorldMapMissionTemplet mission) =>
        ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            "AB_UI_ZVM_UI_WORLD_MAP_RENEWAL_MISSION_THUMBNAIL",
            mission.m_WorldMapMissionThumbnailFile
        );

    public static string GetName(this ZVMWorldMapBuildingTemplet.LevelTemplet building) => GetString(building.name);

    public static string GetDesc(this ZVMWorldMapBuildingTemplet.LevelTemplet building) => GetString(building.description);

    public static string GetInfo(this ZVMWorldMapBuildingTemplet.LevelTemplet building) => GetString(building.information);

    public static Sprite? GetPicture(this ZVMWorldMapBuildingTemplet.LevelTemplet building) =>
        ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_ui_zvm_ui_world_map_renewal_building_icon", building.iconPath ?? "");

    /// <summary>The only thing besides a city's points that buildings are paid with.</summary>
    public static int GetCreditCost(this ZVMWorldMapBuildingTemplet.LevelTemplet building) =>
        building.BuildCostItems.Where(static cost => cost.ItemID == ZVMMain.IMI_CREDIT).Sum(static cost => cost.Count);
}
