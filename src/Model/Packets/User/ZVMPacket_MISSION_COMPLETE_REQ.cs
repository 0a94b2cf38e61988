/*
 * Asks to complete one mission, named by tab, group and mission ID.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_MISSION_COMPLETE_REQ)]
public sealed partial class ZVMPacket_MISSION_COMPLETE_REQ : ISerializable
{
    public int tabId;
    public int groupId;
    public int missionID;
}
