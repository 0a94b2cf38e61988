/*
 * Answers a profile query with the common profile, guild data and a list of fierce profiles; those
 * start blank or empty, while friendIntro may be null.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_PROFILE_ACK)]
public sealed partial class ZVMPacket_FIERCE_PROFILE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMCommonProfile commonProfile = new();
    public ZVMGuildSimpleData guildData = new();
    public string? friendIntro;
    public List<ZVMFierceProfileData> profileDatas = [];
}
