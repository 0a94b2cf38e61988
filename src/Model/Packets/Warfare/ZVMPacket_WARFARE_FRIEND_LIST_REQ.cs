namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_FRIEND_LIST_REQ)]
public sealed partial class ZVMPacket_WARFARE_FRIEND_LIST_REQ : ISerializable;
