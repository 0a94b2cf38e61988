namespace Veltrane.Client;

/// <summary>The field as a surface: a drag moves the camera, or the selected card.</summary>
public sealed class BattleFieldTouch : Component, IPointerDown, IPointerUp, IPointerClick, IBeginDrag, IDrag, IEndDrag
{
    static ZVCGameClient? Game => BattleStage.Game;

    void IPointerDown.OnPointerDown(PointerEventData eventData) => Game?.UI_GAME_CAMERA_TOUCH_DOWN();

    void IPointerUp.OnPointerUp(PointerEventData eventData) => Game?.UI_GAME_CAMERA_TOUCH_UP();

    /// <summary>With a mouse one picks a card and clicks the place: that is a drag without a way.</summary>
    void IPointerClick.OnPointerClick(PointerEventData eventData)
    {
        if (
            !eventData.IsDragging
            && Game?.GetGameHud() is { } hud
            && (hud.GetSelectUnitDeckIndex() >= 0 || hud.GetSelectShipSkillDeckIndex() >= 0)
        )
        {
            ZVCSystemEvent.UI_GAME_CAMERA_DRAG_BEGIN(eventData);
            ZVCSystemEvent.UI_GAME_CAMERA_DRAG(eventData);
            ZVCSystemEvent.UI_GAME_CAMERA_DRAG_END(eventData);
        }
    }

    void IBeginDrag.OnBeginDrag(PointerEventData eventData) => ZVCSystemEvent.UI_GAME_CAMERA_DRAG_BEGIN(eventData);

    void IDrag.OnDrag(PointerEventData eventData) => ZVCSystemEvent.UI_GAME_CAMERA_DRAG(eventData);

    void IEndDrag.OnEndDrag(PointerEventData eventData) => ZVCSystemEvent.UI_GAME_CAMERA_DRAG_END(eventData);
}
