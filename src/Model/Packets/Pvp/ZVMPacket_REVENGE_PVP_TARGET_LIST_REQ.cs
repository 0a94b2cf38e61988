namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_REVENGE_PVP_TARGET_LIST_REQ)]
public sealed partial class ZVMPacket_REVENGE_PVP_TARGET_LIST_REQ : ISerializable;
