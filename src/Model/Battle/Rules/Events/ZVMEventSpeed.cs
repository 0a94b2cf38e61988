/*
 * Gives a unit's new speed on two axes. Both getters pass their own target to the inherited Ease
 * and do not test for -1, so a caller checks the field first.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventSpeed : ZVMSpeedEvent
{
    /// <summary>Wins over multiplying.</summary>
    public bool m_bAdd;
    public bool m_bMultiply;

    /// <summary>-1 leaves the axis alone.</summary>
    public float m_SpeedX = -1;
    public float m_SpeedY = -1;

    public float GetSpeedX(float timeNow, float speedNow) => Ease(timeNow, speedNow, m_SpeedX);

    public float GetSpeedY(float timeNow, float speedNow) => Ease(timeNow, speedNow, m_SpeedY);
}
