namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_REFRESH_COMPANY_BUFF_REQ)]
public sealed partial class ZVMPacket_REFRESH_COMPANY_BUFF_REQ : ISerializable;
