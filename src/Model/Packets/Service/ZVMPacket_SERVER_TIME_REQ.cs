namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_SERVER_TIME_REQ)]
public sealed partial class ZVMPacket_SERVER_TIME_REQ : ISerializable;
