namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_COOP_LIST_REQ)]
public sealed partial class ZVMPacket_RAID_COOP_LIST_REQ : ISerializable;
