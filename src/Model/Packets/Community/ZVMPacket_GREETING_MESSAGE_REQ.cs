namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_GREETING_MESSAGE_REQ)]
public sealed partial class ZVMPacket_GREETING_MESSAGE_REQ : ISerializable;
