/*
 * Answers a speed change with a speed type, so more than on and off can be told.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_SPEED_2X_ACK)]
public sealed partial class ZVMPacket_GAME_SPEED_2X_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVM_GAME_SPEED_TYPE gameSpeedType;
}
