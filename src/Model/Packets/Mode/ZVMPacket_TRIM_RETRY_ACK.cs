/*
 * Answers a trim retry with a result code and no run state.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_TRIM_RETRY_ACK)]
public sealed partial class ZVMPacket_TRIM_RETRY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
