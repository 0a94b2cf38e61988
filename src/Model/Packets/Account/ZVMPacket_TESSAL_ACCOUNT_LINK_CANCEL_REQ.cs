namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_REQ)]
public sealed partial class ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_REQ : ISerializable;
