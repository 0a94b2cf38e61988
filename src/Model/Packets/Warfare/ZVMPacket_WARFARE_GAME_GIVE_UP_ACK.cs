/*
 * Answers giving up the warfare game with just an error code.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_GIVE_UP_ACK)]
public sealed partial class ZVMPacket_WARFARE_GAME_GIVE_UP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
