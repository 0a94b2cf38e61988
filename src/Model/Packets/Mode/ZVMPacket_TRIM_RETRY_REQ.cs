namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_TRIM_RETRY_REQ)]
public sealed partial class ZVMPacket_TRIM_RETRY_REQ : ISerializable;
