namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_INVITE_REWARD_LIST_REQ)]
public sealed partial class ZVMPacket_MENTORING_INVITE_REWARD_LIST_REQ : ISerializable;
