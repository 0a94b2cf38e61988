namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_COLLECT_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_COLLECT_REQ : ISerializable;
