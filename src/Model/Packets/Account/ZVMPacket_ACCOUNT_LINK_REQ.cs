namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_ACCOUNT_LINK_REQ)]
public sealed partial class ZVMPacket_ACCOUNT_LINK_REQ : ISerializable;
