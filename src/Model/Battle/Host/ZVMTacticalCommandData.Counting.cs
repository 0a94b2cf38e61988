/*
 * Counts down a command's two timers, copies its state and walks its combo goals, with
 * m_ComboCount as the index of the next goal in the templet's list.
 */
namespace Veltrane.Model;

public sealed partial class ZVMTacticalCommandData
{
    public void Update(float deltaTime)
    {
        // Stops at 0: 0.1 left and a step of 0.3 give 0, not -0.2.
        m_fCoolTimeNow = Math.Max(0, m_fCoolTimeNow - deltaTime);
        m_fComboResetCoolTimeNow = Math.Max(0, m_fComboResetCoolTimeNow - deltaTime);
    }

    public void AddComboCount() => m_ComboCount++;

    /// <summary>Null when all goals are met.</summary>
    public ZVMTacticalCombo? GetZVMTacticalComboGoal() =>
        ZVMTacticalCommandManager.GetTacticalCommandTempletByID(m_TCID)?.m_listComboType.ElementAtOrDefault(m_ComboCount);

    public void DeepCopyFromSource(ZVMTacticalCommandData source)
    {
        // A field added to the class must be copied here too.
        m_TCID = source.m_TCID;
        m_Level = source.m_Level;
        m_fCoolTimeNow = source.m_fCoolTimeNow;
        m_UseCount = source.m_UseCount;
        m_ComboCount = source.m_ComboCount;
        m_fComboResetCoolTimeNow = source.m_fComboResetCoolTimeNow;
        m_bCoolTimeOn = source.m_bCoolTimeOn;
    }
}
