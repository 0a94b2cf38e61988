/*
 * Claims one step of a user's own kill count reward, keyed as the server claim is.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_KILL_COUNT_USER_REWARD_REQ)]
public sealed partial class ZVMPacket_KILL_COUNT_USER_REWARD_REQ : ISerializable
{
    public int templetId;
    public int stepId;
}
