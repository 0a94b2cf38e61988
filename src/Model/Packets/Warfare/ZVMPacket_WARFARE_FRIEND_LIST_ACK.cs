/*
 * Answers the request for supporters with friends and guests in separate lists, both empty until
 * filled.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_FRIEND_LIST_ACK)]
public sealed partial class ZVMPacket_WARFARE_FRIEND_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<WarfareSupporterListData> friends = [];
    public List<WarfareSupporterListData> guests = [];
}
