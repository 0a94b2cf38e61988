/*
 * Asks to change the profile's main character and its skin in one request.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_REQ)]
public sealed partial class ZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_REQ : ISerializable
{
    public int mainCharId;
    public int mainCharSkinId;
}
