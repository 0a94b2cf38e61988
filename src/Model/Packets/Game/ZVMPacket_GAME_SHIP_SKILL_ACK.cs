/*
 * Answers a ship skill use, repeating the unit, skill and X position; gameUnitUID is a short,
 * unlike the long unitUID elsewhere.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_SHIP_SKILL_ACK)]
public sealed partial class ZVMPacket_GAME_SHIP_SKILL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public short gameUnitUID;
    public int shipSkillID;
    public float skillPosX;
}
