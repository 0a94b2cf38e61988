/*
 * Asks for the details of one raid, picked by its raidUID.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_DETAIL_INFO_REQ)]
public sealed partial class ZVMPacket_RAID_DETAIL_INFO_REQ : ISerializable
{
    public long raidUID;
}
