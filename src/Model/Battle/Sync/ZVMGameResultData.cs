namespace Veltrane.Model;

/// <summary>How a battle has ended.</summary>
public sealed partial class ZVMGameResultData : ISerializable
{
    /// <summary>By game unit id.</summary>
    public Dictionary<short, ZVMShipResultData> m_dicShipResult = [];

    public ZVM_TEAM_TYPE m_WinTeam;
    public float m_GamePlayTime;
    public float m_TotalDamage;
    public float m_BossRemainHp;
    public float m_BossInitHp;

    /// <summary>Over all bodies of the team's main ship.</summary>
    public float GetShipResultHpByTeamData(ZVMGameTeamData cZVMGameTeamData) =>
        cZVMGameTeamData.m_MainShip?.m_listGameUnitUID.Sum(uid => m_dicShipResult.GetValueOrDefault(uid)?.m_fHP ?? 0) ?? 0;
}
