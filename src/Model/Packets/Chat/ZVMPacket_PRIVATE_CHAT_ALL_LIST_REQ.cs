namespace ClientPacket.Chat;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_CHAT_ALL_LIST_REQ)]
public sealed partial class ZVMPacket_PRIVATE_CHAT_ALL_LIST_REQ : ISerializable;
