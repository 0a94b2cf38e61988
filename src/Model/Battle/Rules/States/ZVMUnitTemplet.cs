namespace Veltrane.Model;

/// <summary>How a unit fights.</summary>
public sealed partial class ZVMUnitTemplet
{
    public ZVMUnitTempletBase? m_UnitTempletBase;
    public ZVMUnitStatTemplet? m_StatTemplet;

    public bool LoadFromLUA(ZVMLua cZVMLua, ZVMUnitTempletBase cZVMUnitTempletBase)
    {
        m_UnitTempletBase = cZVMUnitTempletBase;
        m_StatTemplet = ZVMUnitManager.GetUnitStatTemplet(cZVMUnitTempletBase.m_UnitID);
        return true;
    }

    public void DeepCopyFromSource(ZVMUnitTemplet source)
    {
    }

    public void SetCoolTimeLink()
    {
    }
}
