/*
 * Acknowledges a ready request with a result code, without the deck index.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_READY_ACK)]
public sealed partial class ZVMPacket_PRIVATE_PVP_READY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
