namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_RESET_REQ)]
public sealed partial class ZVMPacket_DIVE_RESET_REQ : ISerializable;
