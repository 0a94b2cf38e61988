/*
 * Asks for a given game speed type, rather than toggling the current one.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_SPEED_2X_REQ)]
public sealed partial class ZVMPacket_GAME_SPEED_2X_REQ : ISerializable
{
    public ZVM_GAME_SPEED_TYPE gameSpeedType;
}
