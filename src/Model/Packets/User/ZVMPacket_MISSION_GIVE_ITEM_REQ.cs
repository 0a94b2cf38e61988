/*
 * Asks to hand in a count of items for one mission.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_MISSION_GIVE_ITEM_REQ)]
public sealed partial class ZVMPacket_MISSION_GIVE_ITEM_REQ : ISerializable
{
    public int missionId;
    public int count;
}
