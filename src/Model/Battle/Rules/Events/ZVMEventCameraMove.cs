/*
 * Holds a camera move for a time window, with separate tracking times for movement and zoom. The
 * zoom starts at -1, so an unset one differs from 0.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventCameraMove : ZVMWindowEvent
{
    public bool m_bForce;
    public float m_fPosXOffset;
    public float m_fPosYOffset;
    public float m_fZoom = -1;
    public float m_fFocusBlur;
    public float m_fMoveTrackingTime;
    public float m_fZoomTrackingTime;
    public float m_fCameraRadius;
}
