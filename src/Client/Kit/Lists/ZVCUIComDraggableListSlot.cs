using System.Numerics;

namespace Veltrane.Client;

/// <summary>A place in a <see cref="ZVCUIComDraggableList"/>.</summary>
public sealed class ZVCUIComDraggableListSlot : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Seconds.</summary>
    internal const float FlightTime = 0.4f;

    internal OnDragEvent? dOnBeginDrag;
    internal OnDragEvent? dOnDrag;
    internal OnDragEvent? dOnEndDrag;

    public int Index;

    /// <summary>What is seen of the slot, and follows the pointer.</summary>
    public SceneObject m_trDragMovePart = null!;

    public delegate void OnDragEvent(ZVCUIComDraggableListSlot slot, PointerEventData eventData);

    public void OnBeginDrag(PointerEventData eventData) => dOnBeginDrag?.Invoke(this, eventData);

    public void OnDrag(PointerEventData eventData) => dOnDrag?.Invoke(this, eventData);

    public void OnEndDrag(PointerEventData eventData) => dOnEndDrag?.Invoke(this, eventData);

    public void ReturnToPos(bool bAnim)
    {
        var part = MovePartTo(Object);
        if (bAnim)
        {
            part.TweenLocal(Vector3.Zero, FlightTime).Eased(Ease.OutCubic);
        }
        else
        {
            part.LocalPosition = Vector3.Zero;
        }
    }

    internal SceneObject MovePartTo(SceneObject parent)
    {
        Tweens.Stop(m_trDragMovePart);
        m_trDragMovePart.SetParent(parent);
        m_trDragMovePart.LocalScale = Vector3.One;
        return m_trDragMovePart;
    }
}
