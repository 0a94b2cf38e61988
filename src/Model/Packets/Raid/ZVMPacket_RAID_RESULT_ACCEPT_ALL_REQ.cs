namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_RESULT_ACCEPT_ALL_REQ)]
public sealed partial class ZVMPacket_RAID_RESULT_ACCEPT_ALL_REQ : ISerializable;
