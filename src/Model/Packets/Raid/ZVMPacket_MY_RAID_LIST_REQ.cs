namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_MY_RAID_LIST_REQ)]
public sealed partial class ZVMPacket_MY_RAID_LIST_REQ : ISerializable;
