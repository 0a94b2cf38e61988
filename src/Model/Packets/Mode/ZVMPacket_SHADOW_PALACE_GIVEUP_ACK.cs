/*
 * Answers a shadow palace give-up with a result code and the palace id.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_SHADOW_PALACE_GIVEUP_ACK)]
public sealed partial class ZVMPacket_SHADOW_PALACE_GIVEUP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int palaceId;
}
