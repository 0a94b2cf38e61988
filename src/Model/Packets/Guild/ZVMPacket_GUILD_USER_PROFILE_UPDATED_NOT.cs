/*
 * Pushes a user's changed profile and last online time; the profile identifies the user.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_USER_PROFILE_UPDATED_NOT)]
public sealed partial class ZVMPacket_GUILD_USER_PROFILE_UPDATED_NOT : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public DateTime lastOnlineTime;
}
