/*
 * Claims one step of a server-wide kill count reward, keyed by templet and step.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_KILL_COUNT_SERVER_REWARD_REQ)]
public sealed partial class ZVMPacket_KILL_COUNT_SERVER_REWARD_REQ : ISerializable
{
    public int templetId;
    public int stepId;
}
