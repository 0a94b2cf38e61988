/*
 * Asks to open one raid to co-op; there is no flag for turning it off.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_SET_COOP_REQ)]
public sealed partial class ZVMPacket_RAID_SET_COOP_REQ : ISerializable
{
    public long raidUID;
}
