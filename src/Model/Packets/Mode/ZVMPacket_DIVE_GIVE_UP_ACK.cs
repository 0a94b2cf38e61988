/*
 * Answers a dive give-up with nothing but a result code.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_GIVE_UP_ACK)]
public sealed partial class ZVMPacket_DIVE_GIVE_UP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
