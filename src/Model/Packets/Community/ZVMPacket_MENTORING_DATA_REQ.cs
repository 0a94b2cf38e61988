namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_DATA_REQ)]
public sealed partial class ZVMPacket_MENTORING_DATA_REQ : ISerializable;
