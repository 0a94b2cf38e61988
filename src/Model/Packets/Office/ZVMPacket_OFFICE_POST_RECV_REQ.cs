namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_POST_RECV_REQ)]
public sealed partial class ZVMPacket_OFFICE_POST_RECV_REQ : ISerializable;
