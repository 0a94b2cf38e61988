namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_INFO_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_INFO_REQ : ISerializable;
