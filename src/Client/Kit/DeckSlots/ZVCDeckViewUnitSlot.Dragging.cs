/*
 * Moves the card's body while the slot itself stays in its place. A drag runs through BeginDrag,
 * Drag and EndDrag; Drag makes the body jump to the pointer, while Swap, ResetPos and ReturnToOrg
 * mostly set a target that MoveBody nears with each frame. Both ways end in PlaceBody, which turns
 * the kept distance into a position.
 */
using System.Numerics;

namespace Veltrane.Client;

// The body's way is kept as its distance from the card, in world units: so it stays at home while the card is laid out or scaled.
public sealed partial class ZVCDeckViewUnitSlot
{
    const float SlideSeconds = 0.3f;
    const float SettleSeconds = 0.1f;

    readonly ZVMTrackingFloat m_PosX = new();
    readonly ZVMTrackingFloat m_PosY = new();
    ZVMWorldMapManager.WorldMapLeaderState m_eWorldmapState;
    bool m_bInDrag;
    bool m_bEnableDrag = true;
    /// <summary>
    /// Lets PlaceBody set the body back on its anchor once, and then leave it alone until it moves
    /// again.
    /// </summary>
    bool isAway;

    Vector3 Home => Object.ToWorld(new Vector3(Object.Rect.Center, 0));

    public void EnableDrag(bool bEnalbe) => m_bEnableDrag = bEnalbe;

    public bool GetInDrag() => m_bInDrag;

    public void InitTransform(float ExpPercent)
    {
        JumpTo(Vector3.Zero);
        m_GaugeScaleX.SetNowValue(0);
        // The gauge fills from 0 again with each call, so each SetData replays it.
        m_GaugeScaleX.SetTracking(ExpPercent, GaugeSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    public void ResetPos(bool bImmediate = false)
    {
        if (bImmediate)
        {
            JumpTo(Vector3.Zero);
        }
        else
        {
            SlideTo(Vector3.Zero, SettleSeconds);
        }
    }

    public void BeginDrag()
    {
        if (m_bEnableDrag)
        {
            // EndDrag brings the tag back from m_eWorldmapState, which hiding it here does not
            // touch.
            m_cityLeader?.Object.Hide();
            m_bInDrag = true;
            m_objMain.SetParent(ZVCUIManager.Get_NUF_DRAG);
        }
    }

    public void Drag(PointerEventData eventData)
    {
        if (m_bInDrag && ScreenPoints.TryToWorld(Object, eventData.Position, ZVCCamera.GetSubUICamera(), out var pointer))
        {
            JumpTo(pointer - Home);
        }
    }

    public void EndDrag()
    {
        SetCityLeaderTag(m_eWorldmapState);
        ReturnToParent();
        ReturnToOrg();
    }

    /// <summary>Ends the drag and leaves the body where it is.</summary>
    public void ReturnToParent()
    {
        if (m_bInDrag)
        {
            m_bInDrag = false;
            m_objMain.SetParent(Object);
            m_objMain.LocalScale = Vector3.One;
        }
    }

    public void ReturnToOrg() => SlideTo(Vector3.Zero, SlideSeconds);

    /// <summary>Only shows what an exchange would be like.</summary>
    public void Swap(ZVCDeckViewUnitSlot cZVCDeckViewUnitSlot) => SlideTo(cZVCDeckViewUnitSlot.Home - Home, SlideSeconds);

    /// <summary>
    /// Measured in the slot's own space, so its scale does not matter. With the centre at 0 and a
    /// width of 100, X from -50 to 50 is inside, both edges included.
    /// </summary>
    public bool IsEnter(Vector3 incomingSlotPosition)
    {
        var (point, area) = (Object.ToLocal(incomingSlotPosition), Object.Rect);
        return Math.Abs(point.X - area.Center.X) <= area.Width / 2 && Math.Abs(point.Y - area.Center.Y) <= area.Height / 2;
    }

    void JumpTo(Vector3 distance)
    {
        m_PosX.SetNowValue(distance.X);
        m_PosY.SetNowValue(distance.Y);
        PlaceBody();
    }

    void SlideTo(Vector3 distance, float seconds)
    {
        // Asked for with every move of the pointer: beginning anew each time, the body would never arrive.
        if (m_PosX.GetTargetValue() != distance.X || m_PosY.GetTargetValue() != distance.Y || !m_PosX.IsTracking())
        {
            // A new target on one axis restarts both, so that they arrive together.
            m_PosX.SetTracking(distance.X, seconds, TRACKING_DATA_TYPE.TDT_SLOWER);
            m_PosY.SetTracking(distance.Y, seconds, TRACKING_DATA_TYPE.TDT_SLOWER);
        }
    }

    void MoveBody()
    {
        m_PosX.Update(Time.Delta);
        m_PosY.Update(Time.Delta);
        PlaceBody();
    }

    void PlaceBody()
    {
        // With dragging disabled the distance counts as zero, so neither Swap nor a slide moves
        // the card.
        var distance = m_bEnableDrag ? new Vector3(m_PosX.GetNowValue(), m_PosY.GetNowValue(), 0) : Vector3.Zero;
        // During a drag even a distance of zero is set in world units, since the body then has
        // another parent and its anchor is not the slot's.
        if (distance != Vector3.Zero || m_bInDrag)
        {
            (m_objMain.Position, isAway) = (Home + distance, true);
        }
        else if (isAway)
        {
            (m_objMain.AnchoredPosition, isAway) = (Vector2.Zero, false);
        }
    }
}
