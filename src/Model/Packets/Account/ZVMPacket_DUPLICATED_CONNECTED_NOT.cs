namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_DUPLICATED_CONNECTED_NOT)]
public sealed partial class ZVMPacket_DUPLICATED_CONNECTED_NOT : ISerializable;
