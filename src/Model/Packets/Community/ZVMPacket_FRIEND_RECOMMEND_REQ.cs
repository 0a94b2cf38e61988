namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_RECOMMEND_REQ)]
public sealed partial class ZVMPacket_FRIEND_RECOMMEND_REQ : ISerializable;
