namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_EXIT_REQ)]
public sealed partial class ZVMPacket_PRIVATE_PVP_EXIT_REQ : ISerializable;
