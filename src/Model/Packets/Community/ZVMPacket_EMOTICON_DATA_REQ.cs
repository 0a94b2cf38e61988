namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_EMOTICON_DATA_REQ)]
public sealed partial class ZVMPacket_EMOTICON_DATA_REQ : ISerializable;
