namespace Veltrane.Model;

/// <summary>What buffs do in every frame.</summary>
public partial class ZVMUnit
{
    /// <summary>Whether that damage kills the unit outright.</summary>
    public bool WillInstaKilled(ZVMDamageTemplet damageTemplet) => throw new NotImplementedException();

    public bool IsUnitAffectedByBuffRange(ZVMUnit cZVMUnit, bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData) =>
        throw new NotImplementedException();

    protected virtual void ProcessBuff() => throw new NotImplementedException();

    protected void ProcessBuffRange(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData) => throw new NotImplementedException();

    protected void ProcessBuffRangeOverlap(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData) => throw new NotImplementedException();

    protected void ProcessBuffAffect(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData, bool bBuffDamageOK) =>
        throw new NotImplementedException();

    protected void ProcessBuffDelete(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData) => throw new NotImplementedException();

    protected void CheckAndCalculateBuffStat() => throw new NotImplementedException();

    /// <summary>The client shows the buff from here.</summary>
    protected virtual void BuffAffectEffect(ZVMBuffData cZVMBuffData)
    {
    }
}
