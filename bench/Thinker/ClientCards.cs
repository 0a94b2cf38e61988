namespace Veltrane.Bench;

/// <summary>Plays the battle that the real client shows, as its buttons do.</summary>
sealed class ClientCards(ZVCGameClient battle) : ICards
{
    /// <summary>This battle itself is behind.</summary>
    public float SecondsBehind => 0;

    public void SendOut(long unitUID, float x) => battle.Send_Packet_GAME_RESPAWN_REQ(unitUID, bAssist: false, x);

    public void TakeBack(long unitUID) => battle.Send_Packet_GAME_UNIT_RETREAT_REQ(unitUID);

    public void Strike(ZVMShipSkillTemplet skill, float x) => battle.Send_Packet_SHIP_SKILL_REQ(skill.m_ShipSkillID, x);
}
