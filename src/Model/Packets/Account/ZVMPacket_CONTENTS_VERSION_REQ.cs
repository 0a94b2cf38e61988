namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_CONTENTS_VERSION_REQ)]
public sealed partial class ZVMPacket_CONTENTS_VERSION_REQ : ISerializable;
