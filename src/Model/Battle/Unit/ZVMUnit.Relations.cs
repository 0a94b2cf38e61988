namespace Veltrane.Model;

// Whose unit it is, and who stands by it.
public partial class ZVMUnit
{
    public ZVMGameTeamData? GetTeamData() => m_ZVMGame?.GetGameData()?.GetTeamData(GetTeam());

    public bool IsSummonUnit() => m_UnitData?.m_bSummonUnit ?? false;

    public bool IsChangeUnit() => m_UnitDataGame.m_bChangeUnit;

    public short GetMasterUnitGameUID() => m_UnitDataGame.m_MasterGameUnitUID;

    /// <summary>The unit that summoned this one, if it is on the field.</summary>
    public ZVMUnit? GetMasterUnit() => m_UnitDataGame.m_MasterGameUnitUID == 0 ? null : FindOnField(m_UnitDataGame.m_MasterGameUnitUID);

    public ZVMUnit? GetMyBoss() => m_ZVMGame.GetLiveMyBossUnit(GetTeam());

    public bool IsEnemy(ZVMUnit other) => m_ZVMGame.IsEnemy(GetTeam(), other.GetTeam());

    public bool IsAlly(ZVMUnit other) => IsAlly(other.GetTeam());

    public bool IsAlly(short gameUnitUID) => m_ZVMGame.GetUnit(gameUnitUID, bChain: true, bPool: true) is { } unit && IsAlly(unit);

    /// <summary>Teams outside the sides A and B are nobody's ally, not even their own.</summary>
    public bool IsAlly(ZVM_TEAM_TYPE otherTeam) =>
        (IsATeam() && ZVMGame.IsATeamStaticFunc(otherTeam)) || (IsBTeam() && ZVMGame.IsBTeamStaticFunc(otherTeam));

    ZVMUnit? FindOnField(short gameUnitUID) => m_ZVMGame.GetUnit(gameUnitUID, bChain: true, bPool: false);

    /// <summary>The side's part of what changes during the battle; null outside the sides A and B.</summary>
    ZVMGameRuntimeTeamData? GetRuntimeTeamData() => m_ZVMGame.GetGameRuntimeData().GetMyRuntimeTeamData(GetTeam());
}
