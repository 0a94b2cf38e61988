namespace Veltrane.Model;

public sealed partial class ZVMBuffSyncData
{
    public ZVMBuffSyncData Copy() => (ZVMBuffSyncData)MemberwiseClone();

    public void Init()
    {
        m_BuffID = 0;
        m_BuffStatLevel = 0;
        m_BuffTimeLevel = 0;
        m_bNew = false;
        m_bAffect = false;
        m_OverlapCount = 1;
        m_bRangeSon = false;
        m_MasterGameUnitUID = 0;
        m_bUseMasterStat = true;
    }
}
