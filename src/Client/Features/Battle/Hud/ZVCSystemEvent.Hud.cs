namespace Veltrane.Client;

public static partial class ZVCSystemEvent
{
    static ZVCGameClient? Game => BattleStage.Game;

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
