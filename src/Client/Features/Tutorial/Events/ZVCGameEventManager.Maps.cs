/*
 * Plays the steps that point at or act on something in the warfare map, the world map, the shadow
 * palace or the office. PlayMapStep chooses by event type: most steps get their object from
 * FindOnMap and pass it on to be captured or highlighted, while a few act on the screen directly.
 * Its null means that the type belongs elsewhere, which differs from false, the answer of a step
 * that could not be set up. Screens are looked up through their open instance whenever they are
 * needed, so a closed one yields null.
 */
using static Veltrane.Client.GameEventType;
using static Veltrane.Client.ZVCUIOverlayTutorialGuide;

namespace Veltrane.Client;

// The steps of the warfare map, the world map, the shadow palace and the office.
public static partial class ZVCGameEventManager
{
    /// <summary>
    /// Alpha of the guide's backdrop while the minimap moves, against 0.85 as the default for
    /// guides, so that the movement can be seen.
    /// </summary>
    const float BarelyDark = 0.01f;

    /// <summary>Null for a step of another kind.</summary>
    static bool? PlayMapStep(ZVCGameEventTemplet step) =>
        step.EventType switch
        {
            TUTORIAL_CLICK_WARFARE_UNIT => ZVMUtil.TryParse(step.StringValue, out ZVM_WARFARE_MAP_TILE_TYPE ground)
                && SetButtonClickSteal(
                    SquadsOn(ground)
                        .Select(squad => FindOnMap(step, squad.warfareGameUnitUID))
                        .FirstOrDefault(static one => one is not null),
                    step
                ),
            TUTORIAL_CLICK_WARFARE_TILE => Capture(FindOnMap(step, step.Value), step, () => TouchTile(step)),
            TUTORIAL_WARFARE_AUTO => AtOnce(() => SetWarfareAuto(step.StringValue)),
            TUTORIAL_WORLDMAP_FIND_CITY => ZVMWorldMapManager.GetCityTemplet(step.StringValue) is { } city
                && SetButtonClickSteal(FindOnMap(step, city.Key), step),
            TUTORIAL_WORLDMAP_FIND_CITY_LEVEL => CityOfLevel(step.Value) is { } city
                && SetButtonClickSteal(FindOnMap(step, city.cityID), step),
            RESET_WORLDMAP => AtOnce(ZVC_SCEN_WORLDMAP.CloseCityManageUI),
            TUTORIAL_TOUCH_WORLDMAP_BUILDING_EMPLTY or OFFICE_UNITLIST_UNIT or OFFICE_ITEMLIST_FURNITURE => SetButtonClickSteal(
                FindOnMap(step, step.Value),
                step
            ),
            TUTORIAL_HIGHLIGHT_WARFARE_TILE
            or TUTORIAL_HIGHLIGHT_WORLDMAP_BUILD_SLOT
            or TUTORIAL_HIGHLIGHT_SHAODW_PALACE_SLOT
            or OFFICE_HIGHLIGHT => Highlight(FindOnMap(step, step.Value), step),
            // The press reaches the room, and ends the step besides.
            OFFICE_TOUCH => OpenTutorialGuideBySettedFace(FindOnMap(step, step.Value), ClickGuideType.Touch, step, Completion()),
            MOVE_MINIMAP => MoveMinimap(step),
            OFFICE_FURNITURE_HIGHLIGHT => Highlight(LookAtFurniture(step), step),
            OFFICE_FURNITURE_TOUCH => Capture(LookAtFurniture(step), step, () => FurnitureOf(step)?.InvokeTouchEvent()),
            _ => null,
        };

    /// <summary>By the number of the squad, tile, city, slot, room, unit or item; null while its screen is not open.</summary>
    static SceneObject? FindOnMap(ZVCGameEventTemplet step, long number) =>
        step.EventType switch
        {
            TUTORIAL_CLICK_WARFARE_UNIT => ZVCWarfareGame.OpenedInstance?.GetUnitObject((int)number),
            TUTORIAL_CLICK_WARFARE_TILE or TUTORIAL_HIGHLIGHT_WARFARE_TILE => ZVCWarfareGame.OpenedInstance?.GetTileObject((int)number),
            TUTORIAL_WORLDMAP_FIND_CITY or TUTORIAL_WORLDMAP_FIND_CITY_LEVEL => ZVC_SCEN_WORLDMAP.GetCityRect((int)number),
            TUTORIAL_TOUCH_WORLDMAP_BUILDING_EMPLTY => ZVCUIWorldMap.OpenedInstance?.m_UICityManagement.m_UICityBuilding.GetEmptySlot(),
            TUTORIAL_HIGHLIGHT_WORLDMAP_BUILD_SLOT => ZVCPopupWorldMapNewBuildingList.OpenedInstance?.GetBuildingSlot((int)number),
            TUTORIAL_HIGHLIGHT_SHAODW_PALACE_SLOT => ZVCUIShadowPalace.OpenedInstance?.GetPalaceSlot((int)number),
            OFFICE_HIGHLIGHT or OFFICE_TOUCH => Minimap?.GetTileRectTransform((int)number),
            OFFICE_UNITLIST_UNIT => FindNewcomer((int)number),
            OFFICE_ITEMLIST_FURNITURE => ZVCUIPopupOfficeInteriorSelect.OpenedInstance?.GetTutorialItemSlot((int)number),
            OFFICE_FURNITURE_HIGHLIGHT or OFFICE_FURNITURE_TOUCH => FurnitureOf(step)?.MakeHighlightRect(),
            _ => null,
        };

    /// <summary>
    /// Asked for again at each use, so it follows whichever minimap is current and is null while
    /// the office map is closed.
    /// </summary>
    static IOfficeMinimap? Minimap => ZVCUIOfficeMapFront.OpenedInstance?.GetCurrentMinimap();

    /// <summary>
    /// Has a side effect: the member list is reordered before the slot is returned.
    /// </summary>
    static SceneObject? FindNewcomer(int unitID)
    {
        // The sort has to come first, so that the slot fetched next is the one in the reordered
        // list.
        ZVCUIPopupOfficeMemberEdit.OpenedInstance?.SortSpecifitUnitFirst(unitID);
        return ZVCUIPopupOfficeMemberEdit.OpenedInstance?.GetRectTransformUnitSlot(unitID);
    }

    /// <summary>
    /// Yields the squads of team A that have hp left and whose tileIndex belongs to a tile of the
    /// wanted type. The sequence is lazy, and its caller stops at the first squad that has an
    /// object on the map. Without a warfare game it is empty.
    /// </summary>
    static IEnumerable<WarfareUnitData> SquadsOn(ZVM_WARFARE_MAP_TILE_TYPE ground) =>
        Scenes?.WarfareGameData is { } game
            ? game.warfareTeamDataA.warfareUnitDataByUIDMap.Values.Where(squad =>
                squad.hp > 0 && game.warfareTileDataList.Exists(tile => tile.index == squad.tileIndex && tile.tileType == ground)
            )
            : [];

    /// <summary>
    /// Takes the first city that reaches the level, not the closest match: with 3 wanted and cities
    /// of level 2, 5 and 3 in that order, the one of level 5 is returned.
    /// </summary>
    static ZVMWorldMapCityData? CityOfLevel(int least) =>
        User?.m_WorldmapData.worldMapCityDataMap.Values.FirstOrDefault(city => city.level >= least);

    /// <summary>
    /// Runs when the tile is pressed, and looks up the warfare screen at that moment. If it has
    /// been closed since, nothing happens.
    /// </summary>
    static void TouchTile(ZVCGameEventTemplet step) => ZVCWarfareGame.OpenedInstance?.ProcessTutorialTileTouchEvent(step);

    static void SetWarfareAuto(string wanted)
    {
        // Only "true" and "false" are understood, in upper or lower case. Other text, such as "1"
        // or an empty string, leaves the auto setting as it is.
        if (bool.TryParse(wanted, out var isAuto))
        {
            ZVCWarfareGame.OpenedInstance?.SetAutoForTutorial(isAuto);
        }
    }

    /// <summary>The guide keeps clicks away while the map moves.</summary>
    static bool MoveMinimap(ZVCGameEventTemplet step)
    {
        // The map is checked first, so no guide is opened when there is nothing to move.
        if (ZVCUIOfficeMapFront.OpenedInstance is not { } map || !OpenTutorialGuide(null, ClickGuideType.None, "", null))
        {
            return false;
        }

        Guide?.SetBGScreenAlpha(BarelyDark);
        // The step gives the position in hundredths: 50 becomes 0.5. The divisor must stay a
        // float, since integer division would turn 50 into 0. The step ends when the map calls
        // back, and a call that comes after another step has begun is ignored.
        map.MoveMiniMap(step.Value / 100f, Completion());
        return true;
    }

    /// <summary>
    /// Moves the camera to the piece before returning it, so the guide is set up with the furniture
    /// in view. If the piece is not found, the camera stays where it is.
    /// </summary>
    static SceneObject? LookAtFurniture(ZVCGameEventTemplet step)
    {
        // The 0 is only a filler: for the furniture types FindOnMap ignores the number and goes by
        // the name in StringValue.
        var piece = FindOnMap(step, 0);
        if (piece is not null)
        {
            ZVCCamera.SetPos(piece.Position.X, piece.Position.Y, -1, bTrackingStop: true, bForce: false);
        }

        return piece;
    }

    /// <summary>
    /// Searches by name at every call. A touch step therefore searches once to point at the piece
    /// and again when it is pressed. Null if no object has that name or the object lacks the
    /// component.
    /// </summary>
    static ZVCOfficeFuniture? FurnitureOf(ZVCGameEventTemplet step) => FindObject(step.StringValue)?.GetComponent<ZVCOfficeFuniture>();
}
