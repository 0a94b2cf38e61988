namespace Veltrane.Model;

/// <summary>Buffs that a unit has by nature, and those of league battles.</summary>
public partial class ZVMUnit
{
    readonly List<ZVMStaticBuffDataRuntime> m_listZVMStaticBuffDataRuntime = [];

    public void AddStaticBuffUnit() => throw new NotImplementedException();

    public void AddStaticBuffUnit(ZVMStaticBuffData cZVMStaticBuffData) => throw new NotImplementedException();

    protected void ProcessStaticBuff() => throw new NotImplementedException();

    protected void ProcessLeaguePvpRageBuff() => throw new NotImplementedException();

    protected void ProcessLeaguePvpDeadlineBuff() => throw new NotImplementedException();
}
