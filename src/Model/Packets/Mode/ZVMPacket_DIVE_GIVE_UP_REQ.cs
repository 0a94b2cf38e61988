namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_GIVE_UP_REQ)]
public sealed partial class ZVMPacket_DIVE_GIVE_UP_REQ : ISerializable;
