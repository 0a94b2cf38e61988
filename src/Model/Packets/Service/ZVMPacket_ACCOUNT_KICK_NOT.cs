namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_ACCOUNT_KICK_NOT)]
public sealed partial class ZVMPacket_ACCOUNT_KICK_NOT : ISerializable;
