namespace Veltrane.Model;

public sealed partial class ZVMGameRecord
{
    public Dictionary<short, ZVMGameRecordUnitData> UnitRecordList => unitRecords;

    public float ToTalDamageA => totalDamageA;

    public float TotalDamageB => totalDamageB;

    public int TotalDieCountA => totalDieCountA;

    public int TotalDieCountB => totalDieCountB;

    public float TotalFiercePoint => totalFiercePoint;

    public float FiercePenaltyPoint => fiercePenaltyPoint;

    public float TotalTrimPoint => totalTrimPoint;

    public float GetTotalDamage(ZVM_TEAM_TYPE teamType) => throw new NotImplementedException();

    public int GetTotalDieCount(ZVM_TEAM_TYPE teamType) => throw new NotImplementedException();

    /// <summary>What the other side has lost.</summary>
    public int GetTotalKillCount(ZVM_TEAM_TYPE teamType) => throw new NotImplementedException();

    public int GetSummonCount(short gameUnitUID) => throw new NotImplementedException();

    public int GetPlayTime(short gameUnitUID) => throw new NotImplementedException();

    public ZVMGameRecordUnitData? GetUnitHp2(short gameUnitUID) => throw new NotImplementedException();

    public float GetShipTakeDamage(short gameUnitUID) => throw new NotImplementedException();
}
