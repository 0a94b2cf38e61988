/*
 * Answers with players suggested for invitation, in the entry type friend lists use.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_RECOMMEND_INVITE_LIST_ACK)]
public sealed partial class ZVMPacket_GUILD_RECOMMEND_INVITE_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<FriendListData> list = [];
}
