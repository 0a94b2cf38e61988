namespace Veltrane.Model;

/// <summary>Shakes the camera: up or down with speed and acceleration, or to and fro with size and time.</summary>
[TableRecord]
public sealed partial class ZVMEventCameraCrash : ZVMOneTimeEvent
{
    public ZVM_CAMERA_CRASH_TYPE m_CameraCrashType = ZVM_CAMERA_CRASH_TYPE.NCCT_DOWN;
    public float m_fCameraCrashSpeed;
    public float m_fCameraCrashAccel;
    public float m_fCameraCrashGap;
    public float m_fCameraCrashTime;

    /// <summary>Only while the camera is this near to the unit; 0: always.</summary>
    public float m_fCrashRadius;
}
