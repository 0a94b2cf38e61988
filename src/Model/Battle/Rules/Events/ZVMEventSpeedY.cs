/*
 * Gives the speed on one axis: m_SpeedY at once, or eased over the window when m_bFade is set.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventSpeedY : ZVMAxisSpeedEvent
{
    public float m_SpeedY;

    public override float GetSpeed(float timeNow, float speedNow) => Ease(timeNow, speedNow, m_SpeedY);
}
