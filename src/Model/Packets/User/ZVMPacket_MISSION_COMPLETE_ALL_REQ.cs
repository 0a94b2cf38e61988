/*
 * Asks to complete the missions of a tab without naming them.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_MISSION_COMPLETE_ALL_REQ)]
public sealed partial class ZVMPacket_MISSION_COMPLETE_ALL_REQ : ISerializable
{
    public int tabId;
}
