/*
 * Claims one raid point reward, identified by the int in raidPointReward.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_POINT_REWARD_REQ)]
public sealed partial class ZVMPacket_RAID_POINT_REWARD_REQ : ISerializable
{
    public int raidPointReward;
}
