namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_NOT)]
public sealed partial class ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_NOT : ISerializable;
