using System.Numerics;

namespace Veltrane.Client;

// Moving and sizing the chosen character.
public sealed partial class ZVCUIChangeLobby : IDrag
{
    const float MIN_ZOOM_SCALE = 0.1f;
    const float MAX_ZOOM_SCALE = 3;
    const float m_MouseWheelSensibility = 0.1f;
    const float m_SelectScale = 1.1f;
    const float m_SelectTime = 0.4f;

    public Color m_SelectStartColor = Color.White;

    public void OnDrag(PointerEventData eventData) => OnDragUnit(eventData);

    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        ZoomKeys.ShowHints(hotkey, Object);
        return false;
    }

    public override void OnHotkeyHold(HotkeyEventType hotkey) => ZoomKeys.Hold(hotkey, OnPinch);

    void OnDragUnit(PointerEventData eventData)
    {
        if (ZVCScenManager.GetScenManager() is { } scenes && scenes.GetHasPinch())
        {
            OnPinch(scenes.GetPinchDeltaMagnitude());
        }

        if (Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift))
        {
            OnPinch((eventData.Delta.X + eventData.Delta.Y) / Screen.Size.X);
        }
        else if (
            ScreenPoints.TryToLocal(View.Object, eventData.Position - eventData.Delta, ZVCCamera.GetCamera(), out var before)
            && ScreenPoints.TryToLocal(View.Object, eventData.Position, ZVCCamera.GetCamera(), out var now)
        )
        {
            var offset = View.GetOffset() + now - before;
            View.SetOffset(offset);
            (Entry.unitPosX, Entry.unitPosY) = (offset.X, offset.Y);
        }
    }

    void OnPinch(float magnitude)
    {
        Tweens.Complete(View);
        View.SetScale(Entry.unitSize = Math.Clamp(View.GetScale() * MathF.Pow(5, magnitude), MIN_ZOOM_SCALE, MAX_ZOOM_SCALE));
    }

    void Flash(ZVCUICharacterView view, float size)
    {
        var swollen = size > 1 ? m_SelectScale * size : size + (m_SelectScale - 1);
        Tweens.Complete(view);
        Tweens
            .Run(
                view,
                0,
                1,
                m_SelectTime,
                part =>
                {
                    view.SetColor(Color.Lerp(m_SelectStartColor, Color.White, part));
                    view.SetScale(float.Lerp(swollen, size, part));
                }
            )
            .Eased(Ease.OutCubic);
    }

    void OnSwap(int oldIndex, int newIndex)
    {
        if (Math.Min(oldIndex, newIndex) < 0 || Math.Max(oldIndex, newIndex) >= Places || oldIndex == newIndex)
        {
            return;
        }

        CalculateNewPosition(oldIndex, newIndex);
        CalculateNewPosition(newIndex, oldIndex);
        (Entries[oldIndex], Entries[newIndex]) = (Entries[newIndex], Entries[oldIndex]);
        UpdateUnitIllust(oldIndex);
        UpdateUnitIllust(newIndex);
        UpdateUnitList();
        SelectUnit(m_currentUnitIndex, flash: false);
    }

    /// <summary>A character that goes to a place at another depth is seen where he was, and as large.</summary>
    void CalculateNewPosition(int from, int to)
    {
        var entry = Entries[from];
        var point = m_lstCvUnit[from].OffsetToWorldPos(new(entry.unitPosX, entry.unitPosY));
        var camera = ZVCCamera.GetPosNowZ();
        var ratio = (camera - m_lstCvUnit[to].OffsetToWorldPos(Vector2.Zero).Z) / (camera - point.Z);
        var offset = m_lstCvUnit[to].WorldPosToOffset(point * ratio);
        (entry.unitPosX, entry.unitPosY, entry.unitSize) = (offset.X, offset.Y, entry.unitSize * ratio);
    }
}
