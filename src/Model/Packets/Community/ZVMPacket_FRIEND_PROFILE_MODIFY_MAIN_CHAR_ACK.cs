/*
 * Answers a main character change with an error code and the character and skin ids.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_ACK)]
public sealed partial class ZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int mainCharId;
    public int mainCharSkinId;
}
