/*
 * Answers a ranking request with simple profiles, repeating the rank type the list is for.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_RANK_LIST_ACK)]
public sealed partial class ZVMPacket_PVP_RANK_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public RANK_TYPE rankType;
    public List<ZVMUserSimpleProfileData> userProfileDataList = [];
}
