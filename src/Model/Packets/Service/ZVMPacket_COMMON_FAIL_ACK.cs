namespace ClientPacket.Service;

/// <summary>A bare refusal, which answers no request of its own name.</summary>
[PacketId(ClientPacketId.kZVMPacket_COMMON_FAIL_ACK)]
public sealed partial class ZVMPacket_COMMON_FAIL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
