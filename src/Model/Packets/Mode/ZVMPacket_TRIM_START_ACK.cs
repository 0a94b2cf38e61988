/*
 * Answers a trim start with a result code and the run's opening state.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_TRIM_START_ACK)]
public sealed partial class ZVMPacket_TRIM_START_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public TrimModeState trimModeState = new();
}
