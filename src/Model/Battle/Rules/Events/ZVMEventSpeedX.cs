/*
 * Gives the speed on one axis: m_SpeedX at once, or eased over the window when m_bFade is set.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventSpeedX : ZVMAxisSpeedEvent
{
    public float m_SpeedX;

    public override float GetSpeed(float timeNow, float speedNow) => Ease(timeNow, speedNow, m_SpeedX);
}
