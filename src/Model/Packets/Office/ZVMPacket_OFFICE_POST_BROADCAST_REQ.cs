namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_POST_BROADCAST_REQ)]
public sealed partial class ZVMPacket_OFFICE_POST_BROADCAST_REQ : ISerializable;
