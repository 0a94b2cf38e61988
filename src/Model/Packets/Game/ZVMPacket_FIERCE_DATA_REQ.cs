namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_DATA_REQ)]
public sealed partial class ZVMPacket_FIERCE_DATA_REQ : ISerializable;
