using System.Numerics;

namespace Veltrane.Client;

/// <summary>Turns what the pointer does to the field, the cards and the scenes' backgrounds into calls of those who decide.</summary>
public static class ZVCSystemEvent
{
    /// <summary>The camera moves so many units for a pixel of the drag, and so far from the middle.</summary>
    const float BackgroundDragPace = 10;
    const float BackgroundDragReach = 100;

    static ZVCGameClient? Game => BattleStage.Game;

    public static void UI_BACK_TO_SCEN_HOME() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, false);

    public static void UI_UNIT_INFO_CLOSE() => ZVCUIUnitInfo.CheckInstanceAndClose();

    public static void UI_BASE_HANGER_CLOSE() => UI_UNIT_INFO_CLOSE();

    public static void UI_BASE_FORGE_OPEN() => ZVCScenManager.GetScenManager()?.Get_SCEN_BASE()?.OpenFactory();

    public static void UI_TEAM_SHIP_CLICK() => ZVCUIDeckViewer.OpenedInstance?.DeckViewShipClick();

    public static void UI_SCEN_BG_DRAG(PointerEventData e)
    {
        var wanted = new Vector2(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY()) - (e.Delta * BackgroundDragPace);
        var target = Vector2.Clamp(wanted, new(-BackgroundDragReach), new(BackgroundDragReach));
        ZVCCamera.TrackingPos(fTrackingTime: 1, target.X, target.Y, fZ: -1);
    }

    public static void UI_GAME_CAMERA_DRAG_BEGIN(PointerEventData e) => Game?.UI_GAME_CAMERA_DRAG_BEGIN(e.Position);

    public static void UI_GAME_CAMERA_DRAG(PointerEventData e) => Game?.UI_GAME_CAMERA_DRAG(e.Delta, e.Position);

    public static void UI_GAME_CAMERA_DRAG_END(PointerEventData e) => Game?.UI_GAME_CAMERA_DRAG_END(e.Delta, e.Position);

    public static void UI_HUD_DECK_DOWN(int index) => Game?.UI_HUD_DECK_DOWN(index);

    public static void UI_HUD_DECK_UP(int index) => Game?.UI_HUD_DECK_UP(index);

    public static void UI_HUD_DECK_DRAG_BEGIN(PointerEventData e) => Game?.UI_HUD_DECK_DRAG_BEGIN(e.DragObject!, e.Position);

    public static void UI_HUD_DECK_DRAG(PointerEventData e) => Game?.UI_HUD_DECK_DRAG(e.DragObject!, e.Position, e.Position);

    public static void UI_HUD_DECK_DRAG_END(PointerEventData e) => Game?.UI_HUD_DECK_DRAG_END(e.DragObject!, e.Position);

    public static void UI_HUD_SHIP_SKILL_DECK_DOWN(int index, PointerEventData e) => Game?.UI_HUD_SHIP_SKILL_DECK_DOWN(index, e.Position);

    public static void UI_HUD_SHIP_SKILL_DECK_UP(int index) => Game?.UI_HUD_SHIP_SKILL_DECK_UP(index);

    public static void UI_HUD_SHIP_SKILL_DECK_DRAG_BEGIN(PointerEventData e) =>
        Game?.UI_HUD_SHIP_SKILL_DECK_DRAG_BEGIN(e.DragObject!, e.Position);

    public static void UI_HUD_SHIP_SKILL_DECK_DRAG(PointerEventData e) => Game?.UI_HUD_SHIP_SKILL_DECK_DRAG(e.DragObject!, e.Position);

    public static void UI_HUD_SHIP_SKILL_DECK_DRAG_END(PointerEventData e) =>
        Game?.UI_HUD_SHIP_SKILL_DECK_DRAG_END(e.DragObject!, e.Position);

    public static void UI_HUD_AUTO_RESPAWN() => Game?.UI_HUD_AUTO_RESPAWN_TOGGLE();

    public static void UI_HUD_ACTION_CAMERA() => Game?.UI_HUD_ACTION_CAMERA_TOGGLE();

    public static void UI_HUD_TRACK_CAMERA() => Game?.UI_HUD_TRACK_CAMERA_TOGGLE();

    public static void UI_GAME_PAUSE() => Game?.UI_GAME_PAUSE();
}
