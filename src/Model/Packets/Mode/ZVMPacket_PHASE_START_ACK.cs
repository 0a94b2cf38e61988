/*
 * Answers a phase start with a result code and the initial phase progress.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_PHASE_START_ACK)]
public sealed partial class ZVMPacket_PHASE_START_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public PhaseModeState state = new();
}
