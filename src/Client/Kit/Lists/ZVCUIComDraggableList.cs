using System.Numerics;

namespace Veltrane.Client;

/// <summary>A row of slots that the player reorders by dragging. The slots stay where they are: the screen hears of a swap and refills them.</summary>
public sealed class ZVCUIComDraggableList : Component
{
    SceneObject? m_trCurrentDragging;
    Canvas? m_myCanvas;
    ZVCUIComDraggableListSlot? m_currentSwapTarget;
    bool m_bInit;

    public List<ZVCUIComDraggableListSlot> m_lstDraggableSlot = [];

    [NotInLayout]
    public OnSlotSwapped? dOnSlotSwapped;

    /// <summary>Lies above all slots.</summary>
    public SceneObject m_rtRootDragging = null!;

    /// <summary>The slot under the pointer shows where it would go.</summary>
    public bool m_bUseSwapAnimation;

    public bool m_bResetIndexOnAwake = true;

    public delegate void OnSlotSwapped(int oldIndex, int newIndex);

    public void Init(bool bResetIndex)
    {
        if (m_bInit)
        {
            return;
        }

        m_bInit = true;
        foreach (var (i, slot) in m_lstDraggableSlot.Index())
        {
            slot.Index = bResetIndex ? i : slot.Index;
            (slot.dOnBeginDrag, slot.dOnDrag, slot.dOnEndDrag) = (OnBeginDragSlot, OnDragSlot, OnEndDragSlot);
        }
    }

    public void ResetPosition(bool bAnim) => m_lstDraggableSlot.ForEach(slot => slot.ReturnToPos(bAnim));

    public void Swap(int oldIndex, int newIndex)
    {
        Log.Info($"Swap {oldIndex} {newIndex}");
        dOnSlotSwapped?.Invoke(oldIndex, newIndex);
    }

    protected override void OnCreated() => Init(m_bResetIndexOnAwake);

    protected override void OnDeactivated() => ResetPosition(bAnim: false);

    void OnBeginDragSlot(ZVCUIComDraggableListSlot slot, PointerEventData eventData)
    {
        m_myCanvas = ZVCUIUtility.FindCanvas(Object);
        m_trCurrentDragging = slot.MovePartTo(m_rtRootDragging);
    }

    void OnDragSlot(ZVCUIComDraggableListSlot slot, PointerEventData eventData)
    {
        if (m_trCurrentDragging is null)
        {
            return;
        }

        if (ScreenPoints.TryToLocal(m_rtRootDragging, eventData.Position, m_myCanvas?.Camera, out var point))
        {
            m_trCurrentDragging.LocalPosition = new Vector3(point, 0);
        }

        var candidate = OtherSlotAt(slot, eventData);
        if (m_bUseSwapAnimation && candidate != m_currentSwapTarget)
        {
            m_currentSwapTarget?.ReturnToPos(bAnim: true);
            m_currentSwapTarget = candidate;
            candidate
                ?.MovePartTo(m_rtRootDragging)
                .TweenWorld(slot.Object.Position, ZVCUIComDraggableListSlot.FlightTime)
                .Eased(Ease.OutCubic);
            m_trCurrentDragging.MakeLast();
        }
    }

    void OnEndDragSlot(ZVCUIComDraggableListSlot slot, PointerEventData eventData)
    {
        var target = OtherSlotAt(slot, eventData);
        m_currentSwapTarget?.ReturnToPos(bAnim: target is null);
        slot.ReturnToPos(bAnim: target is null);
        (m_currentSwapTarget, m_trCurrentDragging) = (null, null);
        if (target is not null)
        {
            Swap(slot.Index, target.Index);
        }
    }

    ZVCUIComDraggableListSlot? OtherSlotAt(ZVCUIComDraggableListSlot dragged, PointerEventData eventData) =>
        GetSlotFromPoint(eventData) is { } found && found != dragged ? found : null;

    ZVCUIComDraggableListSlot? GetSlotFromPoint(PointerEventData eventData) =>
        eventData.HitObject?.GetComponent<ZVCUIComDraggableListSlot>()
        ?? m_lstDraggableSlot.Find(slot => ScreenPoints.Contains(slot.Object, eventData.Position, m_myCanvas?.Camera));
}
