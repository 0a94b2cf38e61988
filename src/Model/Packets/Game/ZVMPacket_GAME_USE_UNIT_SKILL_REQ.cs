/*
 * Asks a unit to use its skill; only the in-game short uid is sent.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_USE_UNIT_SKILL_REQ)]
public sealed partial class ZVMPacket_GAME_USE_UNIT_SKILL_REQ : ISerializable
{
    public short gameUnitUID;
}
