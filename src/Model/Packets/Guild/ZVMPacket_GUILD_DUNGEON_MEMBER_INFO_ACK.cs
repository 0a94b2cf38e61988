/*
 * Answers with the dungeon records of members, one GuildDungeonMemberInfo for each listed member.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_MEMBER_INFO_ACK)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<GuildDungeonMemberInfo> memberInfoList = [];
}
