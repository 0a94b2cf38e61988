/*
 * Pushes the raid season state to the client without carrying an error code.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_SEASON_NOT)]
public sealed partial class ZVMPacket_RAID_SEASON_NOT : ISerializable
{
    public ZVMRaidSeason raidSeason = new();
}
