/*
 * Describes one friend-list entry; profile and guild data start as empty objects, not null.
 */
namespace ClientPacket.Common;

public sealed partial class FriendListData : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public DateTime lastLoginDate;
    public ZVMGuildSimpleData guildData = new();
    public bool hasOffice;
}
