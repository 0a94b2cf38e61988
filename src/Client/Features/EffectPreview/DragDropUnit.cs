/*
 * Moves its object by the pointer's drag events, and looks at the wheel in every frame, whether a
 * drag is under way or not.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Lets the pointer drag its object, and the wheel scale it.</summary>
public sealed class DragDropUnit : Component, IBeginDrag, IDrag, IEndDrag
{
    public float MinScale = 0.3f;
    public float MaxScale = 2;
    public float WheelFactor = 0.05f;

    /// <summary>What lies below can take the drop meanwhile.</summary>
    public void OnBeginDrag(PointerEventData eventData) => GetComponent<OpacityGroup>()?.CatchesHits = false;

    public void OnDrag(PointerEventData eventData)
    {
        // The pointer's delta is divided by the canvas scale: at a scale of 2, a delta of 10 moves
        // the object by 5. Without a canvas the delta counts as it is.
        var canvas = World.Find("ZVM_SCEN_UI_MID_Canvas")?.GetComponent<Canvas>() ?? Canvas.Of(Object);
        Object.AnchoredPosition += eventData.Delta / (canvas?.ScaleFactor ?? 1);
    }

    public void OnEndDrag(PointerEventData eventData) => GetComponent<OpacityGroup>()?.CatchesHits = true;

    protected override void OnFrame()
    {
        var scaleFactor = Object.LocalScale.Y + (Input.Wheel.Y * WheelFactor);
        // Both limits are exclusive, and a step beyond them is dropped, not clamped: 1.98 + 0.05
        // is refused, and the scale stays 1.98.
        if (scaleFactor > MinScale && scaleFactor < MaxScale)
        {
            Object.LocalScale = new Vector3(scaleFactor, scaleFactor, 1);
        }
    }
}
