/*
 * Pairs a game speed, 1 until set, with a tracking time.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventGameSpeed : ZVMOneTimeEvent
{
    public float m_fGameSpeed = 1;
    public float m_fTrackingTime;
}
