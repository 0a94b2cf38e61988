/*
 * Acknowledges the start of game setting with a result code only.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_START_GAME_SETTING_ACK)]
public sealed partial class ZVMPacket_PVP_ROOM_START_GAME_SETTING_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
