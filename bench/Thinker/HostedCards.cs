using ClientPacket.Game;

namespace Veltrane.Bench;

/// <summary>Plays the left side of a battle where it is decided.</summary>
sealed class HostedCards(ZVMGameServerHost battle) : ICards
{
    const ZVM_TEAM_TYPE Side = ZVM_TEAM_TYPE.NTT_A1;

    /// <summary>On the screen everything waits for so many packs, so that the battle runs evenly.</summary>
    public float SecondsBehind => ZVMGameFollower.MinLatencyLevel * ZVMGame.m_SyncFlushTimeMax;

    public void SendOut(long unitUID, float x) =>
        battle.OnRecv(new ZVMPacket_GAME_RESPAWN_REQ { unitUID = unitUID, respawnPosX = x }, Side, out _);

    public void TakeBack(long unitUID) => battle.OnRecv(new ZVMPacket_GAME_UNIT_RETREAT_REQ { unitUID = unitUID }, Side);

    public void Strike(ZVMShipSkillTemplet skill, float x) =>
        battle.OnRecv(
            new ZVMPacket_GAME_SHIP_SKILL_REQ
            {
                gameUnitUID = battle.GetLiveBossUnit(Side)!.m_UnitDataGame.m_GameUnitUID,
                shipSkillID = skill.m_ShipSkillID,
                skillPosX = x,
            },
            Side
        );
}
