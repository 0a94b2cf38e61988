namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_ACCOUNT_UNLINK_REQ)]
public sealed partial class ZVMPacket_ACCOUNT_UNLINK_REQ : ISerializable;
