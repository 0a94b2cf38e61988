/*
 * Asks for one fierce point reward, picked by its id.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_COMPLETE_POINT_REWARD_REQ)]
public sealed partial class ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_REQ : ISerializable
{
    public int fiercePointRewardId;
}
