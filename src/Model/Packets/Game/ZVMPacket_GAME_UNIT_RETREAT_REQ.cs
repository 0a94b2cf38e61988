/*
 * Asks to withdraw one unit from a game, by its long uid.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_UNIT_RETREAT_REQ)]
public sealed partial class ZVMPacket_GAME_UNIT_RETREAT_REQ : ISerializable
{
    public long unitUID;
}
