/*
 * Answers an auto-dive change with a result code and the auto flag.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_AUTO_ACK)]
public sealed partial class ZVMPacket_DIVE_AUTO_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool isAuto;
}
