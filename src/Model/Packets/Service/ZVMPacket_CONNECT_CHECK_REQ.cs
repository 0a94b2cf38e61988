namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_CONNECT_CHECK_REQ)]
public sealed partial class ZVMPacket_CONNECT_CHECK_REQ : ISerializable;
