/*
 * Answers an artifact choice with a result code and a nullable dive state update.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_SELECT_ARTIFACT_ACK)]
public sealed partial class ZVMPacket_DIVE_SELECT_ARTIFACT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDiveSyncData? diveSyncData;
}
