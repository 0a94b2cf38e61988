/*
 * Copies the travelling part of a buff and resets it for reuse. Both methods name the fields one
 * by one, so a new field has to be added to each.
 */
namespace Veltrane.Model;

public sealed partial class ZVMBuffSyncData
{
    public ZVMBuffSyncData Copy()
    {
        var copy = ZVCPacketObjectPool.OpenObject<ZVMBuffSyncData>();
        copy.m_BuffID = m_BuffID;
        copy.m_BuffStatLevel = m_BuffStatLevel;
        copy.m_BuffTimeLevel = m_BuffTimeLevel;
        copy.m_bNew = m_bNew;
        copy.m_bAffect = m_bAffect;
        copy.m_OverlapCount = m_OverlapCount;
        copy.m_bRangeSon = m_bRangeSon;
        copy.m_MasterGameUnitUID = m_MasterGameUnitUID;
        copy.m_bUseMasterStat = m_bUseMasterStat;
        return copy;
    }

    public void Init()
    {
        m_BuffID = 0;
        m_BuffStatLevel = 0;
        m_BuffTimeLevel = 0;
        m_bNew = false;
        m_bAffect = false;
        // One stack, and the giver's stats below, match the field initializers; zeroing them would
        // change a reused buff.
        m_OverlapCount = 1;
        m_bRangeSon = false;
        m_MasterGameUnitUID = 0;
        m_bUseMasterStat = true;
    }
}
