namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_SEASON_ID_REQ)]
public sealed partial class ZVMPacket_MENTORING_SEASON_ID_REQ : ISerializable;
