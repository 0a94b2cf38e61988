namespace Veltrane.Model;

/// <summary>Whose unit it is, and who stands by it.</summary>
public partial class ZVMUnit
{
    public ZVMGameTeamData? GetTeamData() => throw new NotImplementedException();

    public bool IsSummonUnit() => m_UnitData?.m_bSummonUnit ?? false;

    public bool IsChangeUnit() => m_UnitDataGame.m_bChangeUnit;

    public short GetMasterUnitGameUID() => m_UnitDataGame.m_MasterGameUnitUID;

    /// <summary>The unit that summoned this one, if it is on the field.</summary>
    public ZVMUnit? GetMasterUnit() => throw new NotImplementedException();

    public ZVMUnit? GetMyBoss() => throw new NotImplementedException();

    public bool IsAlly(ZVMUnit other) => IsAlly(other.GetTeam());

    public bool IsAlly(short gameUnitUID) => throw new NotImplementedException();

    /// <summary>Teams outside the sides A and B are nobody's ally, not even their own.</summary>
    public bool IsAlly(ZVM_TEAM_TYPE otherTeam) =>
        (IsATeam() && ZVMGame.IsATeamStaticFunc(otherTeam)) || (IsBTeam() && ZVMGame.IsBTeamStaticFunc(otherTeam));
}
