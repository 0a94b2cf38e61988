namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_CONNECT_CHECK_ACK)]
public sealed partial class ZVMPacket_CONNECT_CHECK_ACK : ISerializable;
