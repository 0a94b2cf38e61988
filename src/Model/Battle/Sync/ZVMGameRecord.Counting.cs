namespace Veltrane.Model;

public sealed partial class ZVMGameRecord
{
    /// <summary>Every unit has an entry from its first spawn on.</summary>
    public void AddSummonCount(ZVMUnit unit) => throw new NotImplementedException();

    public void AddDamage(short attackerGameUnitUID, ZVM_TEAM_TYPE teamType, ZVMUnit target, float damage) => throw new NotImplementedException();

    public void AddHeal(short leaderGameUnitUID, float value) => throw new NotImplementedException();

    public void AddDieCount(ZVMUnit unit) => throw new NotImplementedException();

    public void AddKillCount(short gameUnitUID) => throw new NotImplementedException();

    public void AddPlayTime(ZVMUnit unit, float seconds) => throw new NotImplementedException();

    public void SetTotalFiercePoint(float value, float penalty) => throw new NotImplementedException();

    public void SetTotalTrimPoint(float value) => throw new NotImplementedException();
}
