/*
 * Holds one command until its delay has run out. SetNewData fills the slot, Update counts the time
 * down, and CheckApplyTiming tells when the effect is due. The owner must then call Invalidate, or
 * the command stays due at every later check.
 */
namespace Veltrane.Model;

/// <summary>A command whose effect waits.</summary>
public sealed class ZVMReservedTacticalCommand
{
    /// <summary>Seconds left.</summary>
    float m_fReservedTime;
    ZVMTacticalCommandTemplet? m_cZVMTacticalCommandTemplet;
    ZVMTacticalCommandData? m_cZVMTacticalCommandData;
    ZVM_TEAM_TYPE m_ZVM_TEAM_TYPE;

    public ZVMTacticalCommandTemplet? GetZVMTacticalCommandTemplet() => m_cZVMTacticalCommandTemplet;

    public ZVMTacticalCommandData? GetZVMTacticalCommandData() => m_cZVMTacticalCommandData;

    public ZVM_TEAM_TYPE Get_ZVM_TEAM_TYPE() => m_ZVM_TEAM_TYPE;

    /// <summary>Ignored while another one waits.</summary>
    public void SetNewData(
        float fReservedTime,
        ZVMTacticalCommandTemplet templet,
        ZVMTacticalCommandData data,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE
    )
    {
        if (m_fReservedTime > 0)
        {
            return;
        }

        m_fReservedTime = fReservedTime;
        m_cZVMTacticalCommandTemplet = templet;
        m_cZVMTacticalCommandData = data;
        m_ZVM_TEAM_TYPE = eZVM_TEAM_TYPE;
    }

    /// <summary>
    /// Stops at 0, so an empty slot can be updated in every frame and still accepts new data.
    /// </summary>
    public void Update(float deltaTime) => m_fReservedTime = Math.Max(0, m_fReservedTime - deltaTime);

    /// <summary>
    /// An empty slot has no time left either, so the time alone does not show that something is
    /// due; the command and its team must be set as well.
    /// </summary>
    public bool CheckApplyTiming() =>
        m_cZVMTacticalCommandData is not null
        && m_cZVMTacticalCommandTemplet is not null
        && m_ZVM_TEAM_TYPE != ZVM_TEAM_TYPE.NTT_INVALID
        && m_fReservedTime <= 0;

    public void Invalidate()
    {
        m_fReservedTime = 0;
        m_cZVMTacticalCommandTemplet = null;
        m_cZVMTacticalCommandData = null;
        m_ZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_INVALID;
    }
}
