namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_ASYNC_PVP_TARGET_LIST_REQ)]
public sealed partial class ZVMPacket_ASYNC_PVP_TARGET_LIST_REQ : ISerializable;
