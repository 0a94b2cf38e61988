/*
 * Asks to enhance one unit during a game, by its long uid.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_UNIT_ENHANCE_REQ)]
public sealed partial class ZVMPacket_GAME_UNIT_ENHANCE_REQ : ISerializable
{
    public long unitUID;
}
