/*
 * Answers a dive suicide with a result code and a nullable dive state update.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_SUICIDE_ACK)]
public sealed partial class ZVMPacket_DIVE_SUICIDE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDiveSyncData? diveSyncData;
}
