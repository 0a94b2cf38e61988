using static Veltrane.Client.GameEventType;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// The steps of the warfare map, the world map, the shadow palace and the office.
public static partial class ZVCGameEventManager
{
    /// <summary>Null for a step of another kind.</summary>
    static bool? PlayMapStep(ZVCGameEventTemplet step) =>
        step.EventType switch
        {
            >= TUTORIAL_CLICK_WARFARE_UNIT and <= TUTORIAL_WARFARE_AUTO => IsIn(NSI_WARFARE_GAME) && PlayWarfareStep(step),
            >= TUTORIAL_WORLDMAP_FIND_CITY and <= RESET_WORLDMAP => IsIn(NSI_WORLDMAP) && PlayWorldMapStep(step),
            // TODO(ZVCUIShadowPalace): in its scene, highlight GetPalaceSlot of the step's number
            TUTORIAL_HIGHLIGHT_SHAODW_PALACE_SLOT => false,
            // TODO(ZVCUIOfficeMapFront): a guide without words and nearly without darkness, then MoveMiniMap to the number / 100
            MOVE_MINIMAP => false,
            // TODO(IOfficeMinimap): GetTileRectTransform of the room, highlighted, or under a touch guide that leaves the press to the tile
            OFFICE_HIGHLIGHT or OFFICE_TOUCH => false,
            // TODO(ZVCUIPopupOfficeMemberEdit): SortSpecifitUnitFirst, then SetButtonClickSteal on GetRectTransformUnitSlot
            OFFICE_UNITLIST_UNIT => false,
            // TODO(ZVCUIPopupOfficeInteriorSelect): SetButtonClickSteal on GetTutorialItemSlot
            OFFICE_ITEMLIST_FURNITURE => false,
            // TODO(ZVCOfficeFuniture): the camera to MakeHighlightRect of the named piece; highlight it, or capture with InvokeTouchEvent
            OFFICE_FURNITURE_HIGHLIGHT or OFFICE_FURNITURE_TOUCH => false,
            _ => null,
        };

    static bool PlayWarfareStep(ZVCGameEventTemplet step) =>
        step.EventType switch
        {
            TUTORIAL_CLICK_WARFARE_UNIT => ZVMUtil.TryParse(step.StringValue, out ZVM_WARFARE_MAP_TILE_TYPE ground)
                && SetButtonClickSteal(SquadsOn(ground).Select(FigureOf).FirstOrDefault(static figure => figure is not null), step),
            // TODO(ZVCWarfareGame): the press goes to ProcessTutorialTileTouchEvent
            TUTORIAL_CLICK_WARFARE_TILE => Capture(TileOf(step.Value), step, static () => { }),
            TUTORIAL_HIGHLIGHT_WARFARE_TILE => Highlight(TileOf(step.Value), step),
            // TODO(ZVCWarfareGame): SetAutoForTutorial, where the step's "True" or "False" differs from the option m_bAutoWarfare
            _ => false,
        };

    static IEnumerable<WarfareUnitData> SquadsOn(ZVM_WARFARE_MAP_TILE_TYPE ground) =>
        Scenes?.WarfareGameData is { } game
            ? game.warfareTeamDataA.warfareUnitDataByUIDMap.Values.Where(squad =>
                squad.hp > 0 && game.warfareTileDataList.Exists(tile => tile.index == squad.tileIndex && tile.tileType == ground)
            )
            : [];

    // TODO(ZVCWarfareGame): GetUnitObject
    static SceneObject? FigureOf(WarfareUnitData squad) => null;

    // TODO(ZVCWarfareGame): GetTileObject
    static SceneObject? TileOf(int index) => null;

    static bool PlayWorldMapStep(ZVCGameEventTemplet step) =>
        step.EventType switch
        {
            TUTORIAL_WORLDMAP_FIND_CITY => ZVMWorldMapManager.GetCityTemplet(step.StringValue) is { } city
                && SetButtonClickSteal(CityOf(city.Key), step),
            TUTORIAL_WORLDMAP_FIND_CITY_LEVEL => User?.m_WorldmapData.worldMapCityDataMap.Values.FirstOrDefault(city =>
                city.level >= step.Value
            )
                is { } grown
                && SetButtonClickSteal(CityOf(grown.cityID), step),
            // TODO(ZVCUIWorldmapCityBuildPanel): while it is active, SetButtonClickSteal on GetEmptySlot
            TUTORIAL_TOUCH_WORLDMAP_BUILDING_EMPLTY => false,
            // TODO(ZVCPopupWorldMapNewBuildingList): while it is open, highlight GetBuildingSlot of the step's number
            TUTORIAL_HIGHLIGHT_WORLDMAP_BUILD_SLOT => false,
            // TODO(ZVCUIWorldMap): CloseCityManagementUI
            _ => false,
        };

    // TODO(ZVCUIWorldMap): the scene's GetCityRect
    static SceneObject? CityOf(int cityID) => null;
}
