/*
 * Applies the current state's speed and move events. Each method does nothing without a state,
 * with an empty list or while IsFixed is true, for which m_bNoMove on either the state or the
 * templet is enough. The speed methods pass fields of m_UnitFrameData by ref, so ApplySpeeds works
 * directly on the speeds that Move turns into a change of position; ProcessEventMove hands over
 * its events one by one instead.
 */
namespace Veltrane.Model;

// Events that move the unit.
public partial class ZVMUnit
{
    protected void ProcessEventSpeed(bool bStateEnd = false)
    {
        if (m_UnitStateNow is { m_listZVMEventSpeed: { Count: > 0 } events } && !IsFixed)
        {
            ApplySpeeds(events, ref m_UnitFrameData.m_fSpeedX, ref m_UnitFrameData.m_fSpeedY, bStateEnd);
        }
    }

    protected void ProcessEventSpeedX(bool bStateEnd = false)
    {
        if (m_UnitStateNow is { m_listZVMEventSpeedX: { Count: > 0 } events } && !IsFixed)
        {
            ApplySpeeds(events, ref m_UnitFrameData.m_fSpeedX, bStateEnd);
        }
    }

    protected void ProcessEventSpeedY(bool bStateEnd = false)
    {
        if (m_UnitStateNow is { m_listZVMEventSpeedY: { Count: > 0 } events } && !IsFixed)
        {
            ApplySpeeds(events, ref m_UnitFrameData.m_fSpeedY, bStateEnd);
        }
    }

    protected void ProcessEventMove(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { m_listZVMEventMove: { Count: > 0 } events } || IsFixed)
        {
            return;
        }

        foreach (var move in events)
        {
            ApplyEventMove(move, bUseEventTimer: true, bStateEnd);
        }
    }

    /// <summary>Neither the unit nor its state lets it move.</summary>
    bool IsFixed => m_UnitStateNow?.m_bNoMove == true || m_UnitTemplet?.m_bNoMove == true;
}
