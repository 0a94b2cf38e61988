/*
 * Asks for a move from tile to tile; the unit itself is not named.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_MOVE_REQ)]
public sealed partial class ZVMPacket_WARFARE_GAME_MOVE_REQ : ISerializable
{
    public byte tileIndexFrom;
    public byte tileIndexTo;
}
