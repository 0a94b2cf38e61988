/*
 * Answers a weekly-ranker request with a list of profiles, despite the singular field name.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_ACK)]
public sealed partial class ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMUserProfileData> userProfileData = [];
}
