/*
 * Answers the handing in of items for a mission with the items taken.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_MISSION_GIVE_ITEM_ACK)]
public sealed partial class ZVMPacket_MISSION_GIVE_ITEM_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMItemMiscData> costItems = [];
}
