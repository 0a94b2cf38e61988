/*
 * Announces the event point total, not the gain, with an extra reward that may be null.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_POINT_NOT)]
public sealed partial class ZVMPacket_EVENT_POINT_NOT : ISerializable
{
    public long totalEventPoint;
    public ZVMRewardData? additionalReward;
}
