namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_MENTOR_REWARD_NOT)]
public sealed partial class ZVMPacket_MENTORING_MENTOR_REWARD_NOT : ISerializable;
