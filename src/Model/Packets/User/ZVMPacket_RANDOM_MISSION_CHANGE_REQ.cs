/*
 * Asks to replace one random mission, named by tab and ID.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_RANDOM_MISSION_CHANGE_REQ)]
public sealed partial class ZVMPacket_RANDOM_MISSION_CHANGE_REQ : ISerializable
{
    public int tabId;
    public int missionId;
}
