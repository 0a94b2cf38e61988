namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MY_USER_PROFILE_INFO_REQ)]
public sealed partial class ZVMPacket_MY_USER_PROFILE_INFO_REQ : ISerializable;
