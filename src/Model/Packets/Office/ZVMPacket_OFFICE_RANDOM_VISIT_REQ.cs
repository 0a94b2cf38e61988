namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_RANDOM_VISIT_REQ)]
public sealed partial class ZVMPacket_OFFICE_RANDOM_VISIT_REQ : ISerializable;
