namespace Veltrane.Model;

public partial class ZVMUnit
{
    public short AddBuffByStrID(
        string buffStrID,
        byte buffLevel,
        byte buffTimeLevel,
        short masterGameUnitUID,
        bool bUseMasterStat,
        bool bRangeSon,
        bool bStateEndRemove,
        byte overlapCount) =>
        ZVMBuffManager.GetBuffTempletByStrID(buffStrID) is { } buff
            ? AddBuffByID(buff.m_BuffID, buffLevel, buffTimeLevel, masterGameUnitUID, bUseMasterStat, bRangeSon, bStateEndRemove, overlapCount)
            : (short)0;

    /// <summary>The id under which the buff now stands; 0 when nothing was added.</summary>
    public virtual short AddBuffByID(
        short buffID,
        byte buffLevel,
        byte buffTimeLevel,
        short masterGameUnitUID,
        bool bUseMasterStat,
        bool bRangeSon,
        bool bStateEndRemove,
        byte overlapCount) => 0;

    public bool IsBuffAllowed(ZVMBuffData cZVMBuffData, bool bRangeSon) => throw new NotImplementedException();

    public bool WillAffectedByBuff(ZVMBuffData cZVMBuffData) => throw new NotImplementedException();

    public bool WillAffectedByBuff(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData) => throw new NotImplementedException();

    public bool ExistDispelBuff(bool bDebuff) => throw new NotImplementedException();
}
