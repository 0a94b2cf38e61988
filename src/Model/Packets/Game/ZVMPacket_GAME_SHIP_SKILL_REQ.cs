/*
 * Asks to use a ship skill at an X position, naming the ship by its in-game short uid.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_SHIP_SKILL_REQ)]
public sealed partial class ZVMPacket_GAME_SHIP_SKILL_REQ : ISerializable
{
    public short gameUnitUID;
    public int shipSkillID;
    public float skillPosX;
}
