/*
 * Answers a unit skill use with the in-game unit and a skillStateID that the request does not
 * carry.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_USE_UNIT_SKILL_ACK)]
public sealed partial class ZVMPacket_GAME_USE_UNIT_SKILL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public short gameUnitUID;
    public sbyte skillStateID;
}
